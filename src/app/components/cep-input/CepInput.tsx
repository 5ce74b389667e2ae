import { useRef } from 'react';
import { AssetImage } from '~/app/components/asset-image';
import { InputLabelOverField } from '~/app/components/field-label';
import {
  type FieldStore,
  Form,
  type FormHandle,
  type FormSubmitResult,
  Validators,
} from '~/app/components/form';
import { LinkButton } from '~/app/components/link-button';
import { TextField, type TextFieldProps } from '~/app/components/text-field';
import { TouchableOpacityIcon } from '~/app/components/touchable';
import { addTestId, formatZipCode } from '~/app/core/format';
import { Localized } from '~/app/core/texts';
import { useTheme } from '~/app/core/theme';

/** What is wrong with a code. That there is none such, that nothing is delivered there and that nobody could be asked are three things. */
export type CepProblem = keyof typeof Localized.strings.form.address.zipCode.error;

/** By whether there is such a code; `undefined` is no answer. */
export const findCepProblem = (exists: boolean | undefined): CepProblem | undefined => {
  if (exists) return undefined;
  return exists === undefined ? 'failed' : 'verify';
};

interface CepInputProps
  extends Pick<
    TextFieldProps,
    | 'accessibilityLabel'
    | 'autoFocus'
    | 'borderRadius'
    | 'borderWidth'
    | 'initialBorderColor'
    | 'placeholder'
    | 'returnKeyType'
    | 'slim'
    | 'testID'
  > {
  zipCode?: string;
  /** Stands in the field at first, in place of `zipCode`. */
  initialValue?: string;
  label?: string;
  labelColorOnError?: boolean;
  cepProblem?: CepProblem;
  /** Asks once more for a code that could not be asked for. */
  onRetry?: () => void;
  /** The customer is typing: the sign beside the error waits. */
  isEditing?: boolean;
  showErrorIcon?: boolean;
  clearField?: () => void;
  onValueChange?: (zipCode: string) => void;
  /** Gets the code when the customer submits it or leaves the field. */
  handleCepSubmit?: (zipCode: string) => void;
  disabledOnBlur?: boolean;
}

/** Takes a postal code. */
export function CepInput(props: CepInputProps) {
  const { zipCode, initialValue, label, labelColorOnError, cepProblem, clearField, ...rest } = props;
  const { isEditing, showErrorIcon, onRetry, onValueChange, handleCepSubmit, disabledOnBlur, ...input } =
    rest;
  const form = useRef<FormHandle>(null);
  const field = useRef<FieldStore>(null);
  const { color } = useTheme();
  const { invalid, helper, error } = Localized.strings.form.address.zipCode;
  const { cartPage, informativeIcon } = Localized.strings.automationTestId;
  const canClear = Boolean(clearField && zipCode);

  const handleSubmit = ({ data, error: errors }: FormSubmitResult) => {
    if (!Object.keys(errors).length) handleCepSubmit?.(data.field);
  };
  const handleCleanCep = () => {
    field.current?.clear();
    field.current?.clearErrors();
    field.current?.input?.focus();
    clearField?.();
  };
  return (
    <Form ref={form} onSubmit={handleSubmit}>
      <Form.Field
        fieldRef={field}
        name="field"
        initialValue={initialValue ?? formatZipCode(zipCode)}
        validators={[Validators.Required(helper), Validators.ZipCode(invalid)]}
        validationPlaceholder={helper}
        externalErrors={cepProblem ? [{ name: 'CepNotFound', message: error[cepProblem] }] : []}
        onValueChange={onValueChange}
        onBlur={disabledOnBlur ? undefined : handleCepSubmit}
      >
        <InputLabelOverField label={label} slim={input.slim} labelColorOnError={labelColorOnError}>
          <TextField
            {...input}
            type={TextField.Type.ZipCode}
            autoCapitalize="none"
            placeholder={input.placeholder ?? ' '}
            hasRightButton={canClear}
            // The keyboard's key also leaves the field, which is enough where that counts.
            onSubmitEditing={disabledOnBlur ? () => form.current?.submit() : undefined}
            {...addTestId(input.testID ?? cartPage.inputCep)}
          >
            {cepProblem && !showErrorIcon && !isEditing && (
              <AssetImage value="icon.atomic.roundedInfo" style={{ marginRight: 12 }} />
            )}
            {canClear && (
              <TouchableOpacityIcon
                accessibilityLabel={Localized.strings.components.clearZipCode}
                onPress={handleCleanCep}
              >
                <AssetImage value="icon.atomic.clearBg" />
              </TouchableOpacityIcon>
            )}
            {cepProblem && showErrorIcon && (
              <AssetImage
                value="icon.custom.iconInformative"
                type={color.global.feedback.negative500}
                style={{ marginBottom: 5, marginRight: 2 }}
                {...addTestId(informativeIcon)}
              />
            )}
          </TextField>
        </InputLabelOverField>
      </Form.Field>
      {cepProblem === 'failed' && onRetry && (
        <LinkButton text={Localized.strings.components.delivery.freight.tryAgain} onTap={onRetry} />
      )}
    </Form>
  );
}
