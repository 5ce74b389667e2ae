import { InputCaption, InputCaptionError } from '../typography';
import type { FieldError } from './formTypes';

export const FormFieldErrorCaptionStyled = InputCaptionError;
export const FormFieldHelperCaptionStyled = InputCaption;

interface FormFieldCaptionProps {
  errors: readonly FieldError[];
  /** Shown while there is no error. */
  validationPlaceholder?: string;
  /** Keeps its line free, so that an error that comes moves nothing. */
  keepsRoom?: boolean;
}

export function FormFieldCaption({ errors, validationPlaceholder, keepsRoom }: FormFieldCaptionProps) {
  const error = errors.find(({ message }) => message);
  const style = { minHeight: keepsRoom ? 20 : undefined };
  if (error) {
    return (
      <FormFieldErrorCaptionStyled accessibilityLiveRegion="polite" style={style}>
        {error.message}
      </FormFieldErrorCaptionStyled>
    );
  }
  const hint = errors.length === 0 ? validationPlaceholder : undefined;
  if (!hint && !keepsRoom) return null;
  return <FormFieldHelperCaptionStyled style={style}>{hint}</FormFieldHelperCaptionStyled>;
}
