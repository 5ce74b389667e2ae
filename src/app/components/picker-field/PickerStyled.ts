import { Platform, Text, View } from 'react-native';
import { styled } from '~/app/core/theme';
import { AssetImage } from '../asset-image';
import { frameLine } from '../field-label';
import { Touchable } from '../touchable';
import { inputValueCss } from '../typography';

interface PickerFrame {
  disabled?: boolean;
  hasError?: boolean;
  focus?: boolean;
  borderWidth?: number;
}

/** The field's frame. */
export const PickerViewStyled = styled(View)<PickerFrame>(
  (theme, { disabled, hasError, focus, borderWidth }) => ({
    ...frameLine(theme, { editable: !disabled, hasError: hasError && !disabled, focus, borderWidth }),
    alignSelf: 'stretch',
    justifyContent: 'center',
    borderRadius: theme.border.radius,
    opacity: disabled ? 0.6 : 1,
  }),
);

/** The part of the field that is pressed. */
export const PickerFieldStyled = styled(Touchable)(({ spacing, fieldHeight }) => ({
  alignSelf: 'stretch',
  justifyContent: 'center',
  minHeight: fieldHeight,
  paddingVertical: spacing.regular,
  paddingHorizontal: spacing.medium,
}));

export const PickerFieldValueStyled = styled(Text)<{ disabled?: boolean }>((theme, { disabled }) => ({
  ...inputValueCss(theme),
  paddingRight: theme.spacing.large,
  ...(disabled && { color: theme.color.disabled }),
}));

export const PickerFieldPlaceholderStyled = styled(PickerFieldValueStyled)(({ color }) => ({
  color: color.gray,
}));

export const PickerFieldChevronStyled = styled(AssetImage)(({ color, spacing }) => ({
  position: 'absolute',
  right: spacing.small,
  width: 24,
  height: 24,
  tintColor: color.secondary,
  pointerEvents: 'none',
}));

export const PickerIOSModalPositionStyled = styled(View)({ flex: 1, justifyContent: 'flex-end' });

export const PickerIOSModalMaskStyled = styled(View)(({ color }) => ({
  position: 'absolute',
  top: 0,
  right: 0,
  bottom: 0,
  left: 0,
  opacity: 0.6,
  backgroundColor: color.black,
}));

export const PickerIOSHeaderStyled = styled(View)(({ color, spacing }) => ({
  flexDirection: 'row',
  alignItems: 'center',
  justifyContent: 'flex-end',
  minHeight: 44,
  paddingRight: spacing.large,
  backgroundColor: color.grayXLight,
}));

export const DatePickerBackgroundStyled = styled(View)(({ color }) =>
  Platform.OS === 'ios' ? { paddingVertical: 80, backgroundColor: color.white } : {},
);
