import { useTask } from '@zq-bc/ports';
import { useState } from 'react';
import { InputLabelOverField } from '~/app/components/field-label';
import { Form, Validators } from '~/app/components/form';
import { DividerGray } from '~/app/components/layout';
import { LinkButton } from '~/app/components/link-button';
import { OverlayLoading } from '~/app/components/loading';
import { TextField } from '~/app/components/text-field';
import { Body } from '~/app/components/typography';
import { formatPhone } from '~/app/core/format';
import { captureException } from '~/app/core/logging';
import { Localized } from '~/app/core/texts';
import { type PhotoAnswer, pickPhoto } from '~/platform/photoPicker';
import { removeCopy } from '~/platform/pictureFiles';
import { filePathToBase64, resizeImageTo } from './pictures';
import { Choice, Column, Failure, FormStep, RecipeField, Stepper, StepTitle } from './pieces';
import type { SetForm, UploadType } from './recipe';

interface RecipeUploadFormProps {
  setForm: SetForm;
  uploadRecipe: () => void;
  setUploadType: (type: UploadType) => void;
  /** The prescription is on its way. */
  isLoading: boolean;
  failure?: string;
  defaultPhone: string;
}

const LARGEST_PICTURE = 0.4;

/** The photo, which counts only once the form has its content. */
function usePicture(setForm: SetForm, onPicked: () => void) {
  const [isBusy, start] = useTask();
  const [name, setName] = useState('');
  const [failure, setFailure] = useState<string>();

  async function attach(picture: PhotoAnswer) {
    setName('');
    setForm('recipeBase64Attach', '');
    const { uri = '', fileName } = picture;
    const { path } = (await resizeImageTo(picture, LARGEST_PICTURE)) ?? { path: uri };
    setForm('recipeBase64Attach', await filePathToBase64(path));
    for (const copy of new Set([path, uri])) removeCopy(copy);
    setName(fileName || 'Receita.jpg');
  }

  async function pick() {
    setFailure(undefined);
    try {
      const { actionSheet, permissionDeniedAlert } = Localized.strings.components.imagePicker;
      const picture = await pickPhoto({ ...actionSheet, permissionDenied: permissionDeniedAlert });
      if (picture.error) throw new Error(picture.error);
      if (picture.uri) {
        onPicked();
        await attach(picture);
      }
    } catch (error) {
      captureException(error);
      setFailure(Localized.strings.components.imagePicker.actionResponse.error);
    }
  }
  return { isBusy, name, failure, pick: () => void start(pick) };
}

/** Step 3: how the prescription gets to the pharmacy. */
export function RecipeUploadForm(props: RecipeUploadFormProps) {
  const { setForm, uploadRecipe, setUploadType, isLoading, defaultPhone } = props;
  const [type, setType] = useState<UploadType>();
  const picture = usePicture(setForm, () => setType('upload'));
  const failure = picture.failure ?? props.failure;
  const choose = (chosen: 'token' | 'phone') => () => {
    setType(chosen);
    setUploadType(chosen);
  };
  const attach = () => {
    picture.pick();
    setUploadType('upload');
  };
  const step = { onBack: () => setType(undefined), onNext: uploadRecipe, isDisabled: isLoading, failure };

  if (type === 'token') {
    return (
      <FormStep title={Localized.strings.prescription.upload.digital.title} {...step}>
        <Body>{Localized.strings.prescription.upload.digital.description}</Body>
        <RecipeField
          name="recipeByToken"
          label={Localized.strings.prescription.upload.digital.label}
          setForm={setForm}
          validators={[Validators.Required(Localized.strings.prescription.upload.digital.required)]}
        />
      </FormStep>
    );
  }
  if (type === 'phone') {
    return (
      <FormStep title={Localized.strings.prescription.upload.contact.title} {...step}>
        <RecipeField
          name="recipeByPhone"
          label={Localized.strings.prescription.upload.contact.label}
          type={TextField.Type.CellPhone}
          initialValue={formatPhone(defaultPhone)}
          setForm={setForm}
          validators={[
            Validators.Required(Localized.strings.prescription.upload.contact.invalid),
            Validators.IsPhone(Localized.strings.prescription.upload.contact.invalid),
          ]}
        />
      </FormStep>
    );
  }
  if (type === 'upload') {
    return (
      <FormStep
        title={Localized.strings.prescription.upload.attachment.title}
        nextText={Localized.strings.prescription.upload.attachment.send}
        {...step}
        isDisabled={isLoading || picture.isBusy || !picture.name}
      >
        <Form.Field name="recipeAttach" initialValue={picture.name} editable={false}>
          <InputLabelOverField label={Localized.strings.prescription.upload.attachment.label}>
            <TextField loading={picture.isBusy} placeholder=" " />
          </InputLabelOverField>
        </Form.Field>
        <LinkButton
          text={Localized.strings.prescription.upload.attachment.change}
          disabled={picture.isBusy}
          onTap={picture.pick}
        />
      </FormStep>
    );
  }
  return (
    <Column>
      <Stepper counter={3} />
      <StepTitle>{Localized.strings.prescription.upload.question}</StepTitle>
      <Choice
        title={Localized.strings.prescription.upload.digital.option}
        text={Localized.strings.prescription.upload.digital.optionText}
        onPress={choose('token')}
      />
      <DividerGray />
      <Choice
        title={Localized.strings.prescription.upload.contact.title}
        text={Localized.strings.prescription.upload.contact.optionText}
        onPress={choose('phone')}
      />
      <DividerGray />
      <Choice
        title={Localized.strings.prescription.upload.attachment.title}
        text={Localized.strings.prescription.upload.attachment.optionText}
        onPress={attach}
      />
      <Failure message={picture.failure} />
      {picture.isBusy && <OverlayLoading />}
    </Column>
  );
}
