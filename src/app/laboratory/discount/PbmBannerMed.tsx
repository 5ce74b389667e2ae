import { TitleFocus } from '@zq-bc/design-system';
import { clock } from '@zq-bc/ports';
import { useState } from 'react';
import { Button } from '~/app/components/button';
import { InputLabelOverField } from '~/app/components/field-label';
import { Form, type FormSubmitResult, Validators } from '~/app/components/form';
import { HBox, VBox, VSeparator } from '~/app/components/layout';
import { ModalComponent } from '~/app/components/modal';
import { PickerField, type PickerItem } from '~/app/components/picker-field';
import { TextField } from '~/app/components/text-field';
import { Thumbnail } from '~/app/components/thumbnail';
import { Body, H5 } from '~/app/components/typography';
import { mapStates } from '~/app/core/format';
import { Localized } from '~/app/core/texts';

export interface PrescriptionData {
  doctorState: string;
  /** As it was typed, with leading zeros. */
  doctorRegister: string;
  /** "DD/MM/YYYY"; not asked for when only the doctor counts. */
  recipeDate?: string;
}

interface PbmBannerMedProps {
  isVisible: boolean;
  loading: boolean;
  isShowOnModalOnlyDoctorData: boolean;
  submitForm: (result: FormSubmitResult<PrescriptionData>) => void;
  dismissModal: () => void;
}

/** No date is fine, one to come isn't. */
const notInFuture = (message: string) => ({
  error: { name: 'maxDate', message },
  validationFn: (value: unknown) => !value || Validators.MaxDate(clock.now(), message).validationFn(value),
});

/** Asks for what a programme must know of the prescription, or only of the doctor. */
export function PbmBannerMed(props: PbmBannerMedProps) {
  const { isVisible, loading, isShowOnModalOnlyDoctorData, submitForm, dismissModal } = props;
  const texts = Localized.strings.components.recipeBannerPbm;
  const { doctorState, doctorRegister, recipeDate } = texts;
  /** For another try, after a failure has closed the dialog. */
  const [typed, setTyped] = useState<PrescriptionData>();
  const submit = (result: FormSubmitResult<PrescriptionData>) => {
    setTyped(result.data);
    submitForm(result);
  };
  return (
    <ModalComponent
      isVisible={isVisible}
      onClose={dismissModal}
      accessibilityLabel={texts.labNeedsSomeInformations}
    >
      <VBox noGutter hAlign="center">
        <Thumbnail img="image.custom.pbm.pbmLogo4" size="xlarge" />
      </VBox>
      <VSeparator small />
      <TitleFocus>
        <H5>{texts.labNeedsSomeInformations}</H5>
      </TitleFocus>
      <Body>{isShowOnModalOnlyDoctorData ? texts.doctorBannerTitle : texts.presciptionBannerTitle}</Body>
      <VSeparator />
      <Form onSubmit={submit}>
        <HBox alignItems="flex-start">
          <HBox.Item>
            <Form.Field
              name="doctorState"
              initialValue={typed?.doctorState}
              validators={[Validators.Required(doctorState.required)]}
            >
              <InputLabelOverField label={doctorState.label}>
                <PickerField
                  items={mapStates() as PickerItem[]}
                  placeholder=" "
                  accessibilityLabel={Localized.strings.components.recipeBannerPbm.accessibility.state}
                />
              </InputLabelOverField>
            </Form.Field>
          </HBox.Item>
          <HBox.Separator small />
          <HBox.Item>
            <Form.Field
              name="doctorRegister"
              initialValue={typed?.doctorRegister}
              validators={[Validators.Required(doctorRegister.required)]}
            >
              <InputLabelOverField label={doctorRegister.label}>
                <TextField
                  type={TextField.Type.Numeric}
                  placeholder={doctorRegister.placeholder}
                  accessibilityLabel={Localized.strings.components.recipeBannerPbm.accessibility.register}
                />
              </InputLabelOverField>
            </Form.Field>
          </HBox.Item>
        </HBox>
        {!isShowOnModalOnlyDoctorData && (
          <>
            <VSeparator small />
            <Form.Field
              name="recipeDate"
              initialValue={typed?.recipeDate}
              validators={[notInFuture(recipeDate.maxDate)]}
            >
              <InputLabelOverField label={recipeDate.label}>
                <TextField
                  type={TextField.Type.Date}
                  placeholder={recipeDate.placeholder}
                  accessibilityLabel={Localized.strings.components.recipeBannerPbm.accessibility.date}
                />
              </InputLabelOverField>
            </Form.Field>
          </>
        )}
        <VSeparator />
        <Form.Submit>
          <Button.Primary expanded text={texts.saveButton} loading={loading} />
        </Form.Submit>
      </Form>
    </ModalComponent>
  );
}
