import { TitleFocus } from '@zq-bc/design-system';
import { Button } from '~/app/components/button';
import { InputLabelOverField } from '~/app/components/field-label';
import { Form, type FormSubmitResult, Validators } from '~/app/components/form';
import { VSeparator } from '~/app/components/layout';
import { ModalComponent } from '~/app/components/modal';
import { TextField } from '~/app/components/text-field';
import { H3 } from '~/app/components/typography';
import { addTestId } from '~/app/core/format';
import { Localized } from '~/app/core/texts';

interface ModalOneFieldFormProps {
  visible: boolean;
  title: string;
  label: string;
  buttonText: string;
  /** The value is a postal code. */
  zipCodeInput?: boolean;
  onValueChange?: (value: string) => void;
  onSubmit: (value: string) => void;
  onClose?: () => void;
}

/** Asks for one value. */
export function ModalOneFieldForm(props: ModalOneFieldFormProps) {
  const { visible, title, label, buttonText, zipCodeInput, onValueChange, onSubmit, onClose } = props;
  const { pattern, required } = Localized.strings.form.address.zipCode;
  const { couponField, applyCoupon } = Localized.strings.automationTestId.checkoutPage.coupon;
  const validators = zipCodeInput
    ? [Validators.ZipCode(pattern), Validators.Required(required)]
    : [Validators.Required(Localized.strings.general.required)];

  const handleSubmit = ({ data, error }: FormSubmitResult) => {
    if (Object.keys(error).length) return;
    onSubmit(data.field);
    onClose?.();
  };
  return (
    <ModalComponent isVisible={visible} onClose={onClose}>
      <TitleFocus>
        <H3>{title}</H3>
      </TitleFocus>
      <VSeparator />
      <Form onSubmit={handleSubmit}>
        <Form.Field name="field" validators={validators} onValueChange={onValueChange}>
          <InputLabelOverField label={label}>
            <TextField
              type={zipCodeInput ? TextField.Type.ZipCode : undefined}
              autoCapitalize="none"
              placeholder=" "
              {...addTestId(couponField)}
            />
          </InputLabelOverField>
        </Form.Field>
        <VSeparator />
        <Form.Submit>
          <Button.Primary expanded text={buttonText} {...addTestId(applyCoupon)} />
        </Form.Submit>
      </Form>
    </ModalComponent>
  );
}
