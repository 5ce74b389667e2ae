import { memo } from 'react';
import { type StyleProp, Text, View, type ViewStyle } from 'react-native';
import { styled, useTheme } from '~/app/core/theme';
import { AssetImage } from '../asset-image';
import { Spinner } from '../spinner';
import { Touchable } from '../touchable';
import {
  type ButtonLook,
  getBackgroundColor,
  getBorderColor,
  getFontFamily,
  getTextColor,
} from './buttonColors';
import { useLeadingPress } from './useLeadingPress';

export interface ButtonProps extends ButtonLook {
  text?: string;
  onTap?: () => void;
  /** Stretches the button across its container. */
  expanded?: boolean;
  small?: boolean;
  noMinWidth?: boolean;
  /** Only the label, without ground and border. */
  onlyText?: boolean;
  /** Path of an icon before the label. */
  image?: string;
  smallImage?: string;
  /** Milliseconds in which further presses are dropped. */
  debounce?: number;
  allowFontScaling?: boolean;
  maxFontSizeMultiplier?: number;
  accessible?: boolean;
  accessibilityLabel?: string;
  accessibilityRole?: 'button' | 'link' | 'none';
  testID?: string;
  style?: StyleProp<ViewStyle>;
}

const Area = styled(Touchable)<Omit<ButtonProps, keyof ButtonLook> & { look: ButtonLook }>(
  (theme, props) => ({
    alignSelf: props.expanded ? 'stretch' : undefined,
    minWidth: props.noMinWidth || props.onlyText ? undefined : 120,
    minHeight: props.small ? theme.buttonHeight.small : theme.buttonHeight.default,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    paddingHorizontal: theme.spacing.medium,
    paddingVertical: theme.spacing.small,
    borderRadius: theme.border.radius,
    ...(!props.onlyText && {
      borderWidth: theme.buttonBorder.width,
      borderColor: getBorderColor(theme, props.look),
      backgroundColor: getBackgroundColor(theme, props.look),
    }),
  }),
);

/** Leaves of an outlined button's colour only the border. */
const Overlay = styled(View)<ButtonLook>((theme, { disabled }) => ({
  position: 'absolute',
  top: 0,
  right: 0,
  bottom: 0,
  left: 0,
  backgroundColor: disabled ? theme.color.grayXLight : theme.color.white,
}));

const Content = styled(View)<{ isHidden?: boolean }>((theme, { isHidden }) => ({
  flexDirection: 'row',
  alignItems: 'center',
  justifyContent: 'center',
  gap: theme.spacing.small,
  opacity: isHidden ? 0 : 1,
}));

const Label = styled(Text)<ButtonLook>((theme, look) => ({
  flexShrink: 1,
  textAlign: 'center',
  color: getTextColor(theme, look),
  fontFamily: getFontFamily(theme, look),
  fontSize: look.increaseFontSize ? theme.fontSize.xMedium : theme.fontSize.medium,
}));

/** The app's push button. Its `type` fixes colours and font in each brand. */
export const HostButton = memo(function HostButton(props: ButtonProps) {
  const { text, image, smallImage, onTap, debounce, allowFontScaling = true, maxFontSizeMultiplier } = props;
  const { type, outlined, disabled, loading, zivoIcon, increaseFontSize, accessibilityLabel, ...area } =
    props;
  const theme = useTheme();
  const look: ButtonLook = { type, outlined, disabled, loading, zivoIcon, increaseFontSize };
  const color = getTextColor(theme, look);
  const icon = smallImage && (
    <AssetImage value={smallImage} style={{ width: 16, height: 16, tintColor: color }} />
  );

  return (
    <Area
      {...area}
      look={look}
      accessibilityLabel={accessibilityLabel ?? text}
      accessibilityState={{ disabled: Boolean(loading || disabled), busy: loading }}
      disabled={loading || disabled}
      onPress={useLeadingPress(onTap, debounce)}
    >
      {outlined && !props.onlyText && <Overlay disabled={disabled} />}
      <Content isHidden={loading}>
        {image && <AssetImage value={image} style={{ width: 24, height: 24, tintColor: color }} />}
        {!zivoIcon && icon}
        <Label {...look} {...{ allowFontScaling, maxFontSizeMultiplier }}>
          {text}
        </Label>
        {zivoIcon && icon}
      </Content>
      {loading && <Spinner color={color} style={{ position: 'absolute' }} />}
    </Area>
  );
});
