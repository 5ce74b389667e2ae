import { Button, TitleFocus } from '@zq-bc/design-system';
import dayjs from 'dayjs';
import { useState } from 'react';
import { View } from 'react-native';
import { InputLabelOverField } from '~/app/components/field-label';
import { Form, type FormSubmitResult, Validators } from '~/app/components/form';
import { Root } from '~/app/components/layout';
import { ModalComponent } from '~/app/components/modal';
import { RadioField } from '~/app/components/radio-field';
import { TextField } from '~/app/components/text-field';
import { Body, H1, H2 } from '~/app/components/typography';
import { Container } from '~/app/core/container';
import { Navigation } from '~/app/core/navigation';
import type { PageProps } from '~/app/core/page';
import { UserProvider } from '~/app/core/session';
import { Localized } from '~/app/core/texts';
import { isControlledMedicine } from '../controlledMedicine';
import { ControlledProvider, toDataUri } from '../state/ControlledProvider';
import { findWithoutPrescription } from '../state/findWithoutPrescription';
import { Uploader } from './Uploader';
import { usePrescriptionFile } from './usePrescriptionFile';

export interface ControlledUploadParams {
  /** Called when a prescription has been attached. */
  callbackAction: () => void;
  productsInCart: readonly { sku: number; name: string; codTarja?: number | null }[];
}

type PatientForm = { name: string; birthdate: string; gender: string };

const HOLDER = 'holder';
const OTHER = 'other';

const dateFormat = 'DD/MM/YYYY';
/** Its time of the day would make it another day in Brazil. */
const DAY = 'YYYY-MM-DD';

function OtherPatient() {
  const { name, birthdate } = Localized.strings.form;
  return (
    <>
      <Form.Field
        name="name"
        validators={[Validators.Required(name.required), Validators.HasTwoWords(name.required)]}
      >
        <InputLabelOverField label={Localized.strings.controlled.upload.patient_name}>
          <TextField type={TextField.Type.PersonName} placeholder=" " />
        </InputLabelOverField>
      </Form.Field>
      <Form.Field name="birthdate" validators={[Validators.Birthdate(birthdate.pattern)]}>
        <InputLabelOverField label={Localized.strings.controlled.upload.patient_birthdate}>
          <TextField type={TextField.Type.Date} placeholder={Localized.strings.form.date} />
        </InputLabelOverField>
      </Form.Field>
    </>
  );
}

interface UploadProps extends ControlledUploadParams {
  /** False when the page has gone already. */
  close: () => boolean;
}

function Upload({ callbackAction, productsInCart, close }: UploadProps) {
  const { user } = Container.get(UserProvider).state;
  const [patient, setPatient] = useState<string | number>(user?.birthdate ? HOLDER : OTHER);
  const picker = usePrescriptionFile();
  const { file } = picker;
  const texts = Localized.strings.controlled.upload;
  const [medicines] = useState(() => {
    const open = findWithoutPrescription(productsInCart);
    return open.length > 0 ? open : productsInCart.filter(isControlledMedicine);
  });

  function submit({ data, error }: FormSubmitResult<PatientForm>) {
    // A second tap while the page goes attaches nothing more.
    if (!file || Object.keys(error).length > 0 || !close()) return;
    const isHolder = patient === HOLDER && user;
    const { name, birthdate } = isHolder
      ? { name: user.name, birthdate: dayjs(user.birthdate?.slice(0, DAY.length)).format(dateFormat) }
      : data;
    const { fileName, base64 } = file;
    Container.get(ControlledProvider).addNewPrescription({
      id: Date.now(),
      name,
      birthdate,
      gender: data.gender,
      fileName,
      base64: toDataUri(fileName, base64),
      products: medicines.map(({ sku }) => sku),
    });
    callbackAction();
  }

  return (
    <Root>
      <Form<PatientForm> onSubmit={submit}>
        <Form.Scroll keyboardAware contentContainerStyle={{ gap: 16, padding: 16 }}>
          <H1>{texts.title}</H1>
          <Body>{texts.subtitle}</Body>
          {medicines.length > 0 && <Body>{medicines.map(medicine => medicine.name).join(', ')}</Body>}
          {user?.birthdate && (
            <Form.Field label={texts.patient} initialValue={HOLDER} onValueChange={setPatient}>
              <RadioField id={HOLDER}>{texts.patient_holder(user.name)}</RadioField>
              <RadioField id={OTHER}>{texts.patient_other}</RadioField>
            </Form.Field>
          )}
          {patient === OTHER && <OtherPatient />}
          <Form.Field
            name="gender"
            label={texts.gender}
            validators={[Validators.Required(texts.gender_required)]}
          >
            <RadioField id="F">{Localized.strings.form.gender.female}</RadioField>
            <RadioField id="M">{Localized.strings.form.gender.male}</RadioField>
          </Form.Field>
          <Uploader file={file} onPressAdd={picker.open} onRemove={picker.remove} />
        </Form.Scroll>
        <View style={{ padding: 16 }}>
          <Form.Submit>
            <SubmitButton disabled={!file} />
          </Form.Submit>
        </View>
      </Form>
      <ModalComponent isVisible={picker.isChoosing} onClose={picker.close}>
        <View style={{ gap: 16, padding: 16 }}>
          <TitleFocus>
            <H2>{texts.choose_source}</H2>
          </TitleFocus>
          <Button
            fullWidth
            styleType="secondary"
            label={texts.from_camera}
            onPress={() => picker.choose('camera')}
          />
          <Button
            fullWidth
            styleType="secondary"
            iconName="zqicon-attach"
            label={texts.from_library}
            onPress={() => picker.choose('library')}
          />
        </View>
      </ModalComponent>
    </Root>
  );
}

const SubmitButton = ({ disabled, onTap }: { disabled: boolean; onTap?: () => void }) => (
  <Button
    fullWidth
    styleType="conversion"
    label={Localized.strings.controlled.upload.send_prescription}
    disabled={disabled}
    onPress={onTap}
  />
);

/** Takes one prescription: whose it is, and its photo. */
export function ControlledUploadPage({ route }: PageProps<'ControlledUploadPage'>) {
  const { params, key } = route;
  return params ? <Upload {...params} close={() => Navigation.close(key)} /> : null;
}
