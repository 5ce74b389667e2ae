import { BRAND_TOKENS } from '@zq-bc/design-system';
import { ActivityIndicator, Platform, TextInput, View } from 'react-native';
import { type AppTheme, styled } from '~/app/core/theme';
import { type FrameLook, frameLine } from '../field-label';
import { inputValueCss } from '../typography';

export interface FrameStyle extends FrameLook {
  /** With rounder corners. */
  slim?: boolean;
  borderRadius?: number;
  /** The frame's colour until the field has a state to show. */
  initialBorderColor?: string;
}

const isAtRest = ({ hasError, editable, success, focus }: FrameLook) =>
  !hasError && editable !== false && !success && !focus;

export const TextFieldWrapperStyled = styled(View)<FrameStyle>((theme, look) => ({
  ...frameLine(theme, look),
  ...(isAtRest(look) && look.initialBorderColor && { borderColor: look.initialBorderColor }),
  flexDirection: 'row',
  alignItems: 'center',
  marginBottom: theme.spacing.xSmall,
  backgroundColor: theme.color.white,
  borderRadius: look.borderRadius ?? (look.slim ? theme.border.radiusLarge : theme.border.radius),
  opacity: look.editable === false ? 0.6 : 1,
}));

interface InputLook {
  hasRightButton?: boolean;
  center?: boolean;
  alignTop?: boolean;
  multiline?: boolean;
  editable?: boolean;
  height?: number;
}

/** The frame shows the focus; the browser's own outline would stand beside it. */
const noOutline = Platform.select({ web: { outlineStyle: 'none' as 'solid' } });

const inputStyle = (theme: AppTheme, look: InputLook) => ({
  ...inputValueCss(theme),
  // The frame fades what can't be edited; it must still be read.
  ...(look.editable === false && { color: BRAND_TOKENS.colorBackgroundDarker }),
  ...noOutline,
  flexGrow: 1,
  flexShrink: 1,
  minWidth: 0,
  width: look.hasRightButton ? ('90%' as const) : undefined,
  height: look.multiline ? Math.max(theme.fieldHeight, look.height ?? 0) : undefined,
  minHeight: Math.max(theme.fieldHeight, look.height ?? 0),
  paddingHorizontal: theme.spacing.medium,
  // Keeps large texts clear of the label on the frame.
  paddingVertical: theme.spacing.regular,
  textAlign: look.center ? ('center' as const) : undefined,
  textAlignVertical: look.alignTop ? ('top' as const) : undefined,
  lineHeight: look.multiline ? 24 : undefined,
});

export const TextFieldStyled = styled(TextInput)<InputLook>((theme, look) => inputStyle(theme, look));

export const TextFieldLoadingWrapperStyled = styled(View)(({ spacing }) => ({
  position: 'absolute',
  top: 0,
  bottom: 0,
  right: spacing.medium,
  justifyContent: 'center',
}));

export const TextFieldLoadingStyled = styled(ActivityIndicator)(({ spacing }) => ({
  marginLeft: spacing.medium,
}));

export const IconContainer = styled(View)({ marginLeft: 10, marginTop: 12 });
