import { type ReactNode, use } from 'react';
import { useWindowDimensions, View } from 'react-native';
import { type AppTheme, styled, useTheme } from '~/app/core/theme';
import { type FieldFrame, FieldFrameContext, FieldLabelContext, FormFieldContext } from '../form';
import { InputLabel } from '../typography';

export interface InputLabelOverFieldProps extends FieldFrame {
  label?: string;
  children?: ReactNode;
  /** A second text, under the input. */
  fieldDescription?: string;
  labelColorOnError?: boolean;
}

interface LabelLook extends Pick<InputLabelOverFieldProps, 'infoValidation' | 'slim' | 'labelColorOnError'> {
  hasError: boolean;
}

const LABEL_HEIGHT = 16;

function labelColor({ color }: AppTheme, look: LabelLook): string {
  if (look.hasError) return look.labelColorOnError ? color.cepInput.error : color.global.feedback.negative500;
  if (look.infoValidation) return color.inputInfo;
  return look.slim ? color.store.darkGray : color.grayDark;
}

const Column = styled(View)(({ spacing }) => ({ marginTop: spacing.small }));

/** White, so that it interrupts the frame on whose upper edge it stands. */
const LabelText = styled(InputLabel)(({ color, spacing }) => ({
  alignSelf: 'flex-start',
  maxWidth: '90%',
  marginLeft: spacing.small,
  paddingHorizontal: spacing.xSmall,
  zIndex: 1,
  lineHeight: LABEL_HEIGHT,
  backgroundColor: color.white,
  pointerEvents: 'none',
}));

/** Draws a label on the upper edge of the frame of the input inside it, and names the input for screen readers. */
export function InputLabelOverField({
  label,
  children,
  fieldDescription,
  ...look
}: InputLabelOverFieldProps) {
  const theme = useTheme();
  const { fontScale } = useWindowDimensions();
  const hasError = Boolean(use(FormFieldContext)?.errors.length);
  return (
    <Column>
      {label && (
        <LabelText
          aria-hidden
          style={{
            marginBottom: (-LABEL_HEIGHT * fontScale) / 2,
            color: labelColor(theme, { ...look, hasError }),
          }}
        >
          {label}
        </LabelText>
      )}
      <FieldLabelContext value={label}>
        <FieldFrameContext value={look}>{children}</FieldFrameContext>
      </FieldLabelContext>
      {fieldDescription && (
        <InputLabel style={{ color: labelColor(theme, { ...look, hasError, labelColorOnError: false }) }}>
          {fieldDescription}
        </InputLabel>
      )}
    </Column>
  );
}
