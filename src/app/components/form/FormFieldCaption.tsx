import { useAnnouncement } from '@zq-bc/design-system';
import { InputCaption, InputCaptionError } from '../typography';
import type { FieldError } from './formTypes';

export const FormFieldErrorCaptionStyled = InputCaptionError;
export const FormFieldHelperCaptionStyled = InputCaption;

interface CaptionTexts {
  errors: readonly FieldError[];
  /** Shown while there is no error. */
  validationPlaceholder?: string;
}

const findMessage = (errors: readonly FieldError[]) => errors.find(({ message }) => message)?.message;

/** An error without a text of its own leaves the line empty. */
export const captionText = ({ errors, validationPlaceholder }: CaptionTexts) =>
  errors.length > 0 ? findMessage(errors) : validationPlaceholder;

interface FormFieldCaptionProps extends CaptionTexts {
  id: string;
  /** Keeps its line free, so that an error that comes moves nothing. */
  keepsRoom?: boolean;
}

export function FormFieldCaption({ id, keepsRoom, ...texts }: FormFieldCaptionProps) {
  const text = captionText(texts);
  const error = findMessage(texts.errors);
  const announced = useAnnouncement(error);
  if (!text && !keepsRoom) return null;
  const style = { minHeight: keepsRoom ? 20 : undefined };
  if (!error) {
    return (
      <FormFieldHelperCaptionStyled id={id} style={style}>
        {text}
      </FormFieldHelperCaptionStyled>
    );
  }
  return (
    <FormFieldErrorCaptionStyled id={id} {...announced} style={style}>
      {text}
    </FormFieldErrorCaptionStyled>
  );
}
