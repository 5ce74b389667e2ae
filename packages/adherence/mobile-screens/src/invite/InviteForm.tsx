import { masks } from '@zq-bc/design-system';
import { BrandText } from '@zq-bc/ports';
import { FieldTextInput } from '../components/FieldTextInput';

interface InviteFormProps {
  caregiverName: string;
  phone: string;
  handleChangeCaregiverName: (text: string) => void;
  handleChangePhone: (text: string) => void;
}

/** Whether it is a mobile number, which alone can get a code. */
export const isMobile = (phone: string): boolean => /^\([1-9]{2}\) 9\d{4}-\d{4}$/.test(phone);

const withoutSigns = (name: string) => name.replace(/[^\p{L}\p{M} ]/gu, '');

/** Asks who is invited. */
export const InviteForm = (props: InviteFormProps) => (
  <>
    <BrandText isHeading size={20}>
      Quem vai cuidar de você?
    </BrandText>
    <BrandText isQuiet>Enviamos o convite com um código por SMS para o celular desta pessoa.</BrandText>
    <FieldTextInput
      label="Nome do cuidador"
      start="zqicon-person"
      autoComplete="off"
      accessibilityLabel={`O nome do cuidador é ${props.caregiverName}.`}
      testID="rot_name"
      value={props.caregiverName}
      onChangeText={text => props.handleChangeCaregiverName(withoutSigns(text))}
    />
    <FieldTextInput
      label="Celular do cuidador"
      start="zqicon-call"
      keyboardType="number-pad"
      autoComplete="off"
      accessibilityLabel={`O contato do cuidador é ${props.phone}.`}
      testID="rot_name"
      mask={masks.mobile}
      value={props.phone}
      onChangeText={props.handleChangePhone}
    />
  </>
);
