import { useTask } from '@zq-bc/ports';
import { useState } from 'react';
import { InputLabelOverField } from '~/app/components/field-label';
import { Form, Validators } from '~/app/components/form';
import { photoTexts } from '~/app/components/image-picker';
import { DividerGray } from '~/app/components/layout';
import { LinkButton } from '~/app/components/link-button';
import { OverlayLoading } from '~/app/components/loading';
import { TextField } from '~/app/components/text-field';
import { Body, H1 } from '~/app/components/typography';
import { formatPhone } from '~/app/core/format';
import { captureException } from '~/app/core/logging';
import { FlashMessageService, FlashMessageType } from '~/app/core/messages';
import { type PhotoAnswer, pickPhoto } from '~/platform/photoPicker';
import { filePathToBase64, resizeImageTo } from './pictures';
import { Choice, Column, FormStep, RecipeField, Stepper } from './pieces';
import type { SetForm, UploadType } from './recipe';

interface RecipeUploadFormProps {
  setForm: SetForm;
  uploadRecipe: () => void;
  setUploadType: (type: UploadType) => void;
  /** The prescription is on its way. */
  isLoading: boolean;
  defaultPhone: string;
}

const LARGEST_PICTURE = 0.4;

/** The photo, which counts only once the form has its content. */
function usePicture(setForm: SetForm, onPicked: () => void) {
  const [isBusy, start] = useTask();
  const [name, setName] = useState('');

  async function attach(picture: PhotoAnswer) {
    setName('');
    setForm('recipeBase64Attach', '');
    const { path } = (await resizeImageTo(picture, LARGEST_PICTURE)) ?? { path: picture.uri ?? '' };
    setForm('recipeBase64Attach', await filePathToBase64(path));
    setName(picture.fileName || 'Receita.jpg');
  }

  async function pick() {
    try {
      const { actionSheet, permissionDeniedAlert } = photoTexts;
      const picture = await pickPhoto({ ...actionSheet, permissionDenied: permissionDeniedAlert });
      if (picture.error) throw new Error(picture.error);
      if (picture.uri) {
        onPicked();
        await attach(picture);
      }
    } catch (error) {
      captureException(error);
      const message = photoTexts.actionResponse.error;
      FlashMessageService.show({ type: FlashMessageType.Error, message });
    }
  }
  return { isBusy, name, pick: () => void start(pick) };
}

/** Step 3: how the prescription gets to the pharmacy. */
export function RecipeUploadForm(props: RecipeUploadFormProps) {
  const { setForm, uploadRecipe, setUploadType, isLoading, defaultPhone } = props;
  const [type, setType] = useState<UploadType>();
  const picture = usePicture(setForm, () => setType('upload'));
  const choose = (chosen: 'token' | 'phone') => () => {
    setType(chosen);
    setUploadType(chosen);
  };
  const attach = () => {
    picture.pick();
    setUploadType('upload');
  };
  const step = { onBack: () => setType(undefined), onNext: uploadRecipe, isDisabled: isLoading };

  if (type === 'token') {
    return (
      <FormStep title="Receita digital" {...step}>
        <Body>
          Esse é um serviço utilizado por médicos para envio de receita em formato digital. Você recebe um
          código (o TOKEN), via SMS ou e-mail, e pode usá-lo para enviar sua receita.
        </Body>
        <RecipeField
          name="recipeByToken"
          label="Token"
          setForm={setForm}
          validators={[Validators.Required('Informe o Token')]}
        />
      </FormStep>
    );
  }
  if (type === 'phone') {
    return (
      <FormStep title="Receber contato" {...step}>
        <RecipeField
          name="recipeByPhone"
          label="Digite aqui o número do celular"
          type={TextField.Type.CellPhone}
          initialValue={formatPhone(defaultPhone)}
          setForm={setForm}
          validators={[
            Validators.Required('Insira um telefone válido'),
            Validators.IsPhone('Insira um telefone válido'),
          ]}
        />
      </FormStep>
    );
  }
  if (type === 'upload') {
    return (
      <FormStep
        title="Enviar por anexo"
        nextText="Enviar"
        {...step}
        isDisabled={isLoading || picture.isBusy || !picture.name}
      >
        <Form.Field name="recipeAttach" initialValue={picture.name} editable={false}>
          <InputLabelOverField label="Arquivo anexado">
            <TextField loading={picture.isBusy} placeholder=" " />
          </InputLabelOverField>
        </Form.Field>
        <LinkButton text="Escolher outro arquivo" disabled={picture.isBusy} onTap={picture.pick} />
      </FormStep>
    );
  }
  return (
    <Column>
      <Stepper counter={3} />
      <H1>Como você vai enviar a receita?</H1>
      <Choice
        title="É receita digital"
        text="Recebeu uma receita digital? Insira o código TOKEN ao lado."
        onPress={choose('token')}
      />
      <DividerGray />
      <Choice
        title="Receber contato"
        text="Um dos nossos farmacêuticos entrará em contato com você."
        onPress={choose('phone')}
      />
      <DividerGray />
      <Choice
        title="Enviar por anexo"
        text="Envie o arquivo (ou a foto) da receita junto ao seu pedido."
        onPress={attach}
      />
      {picture.isBusy && <OverlayLoading />}
    </Column>
  );
}
