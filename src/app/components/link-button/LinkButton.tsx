import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { styled, useTheme } from '~/app/core/theme';
import { AssetImage } from '../asset-image';
import { Touchable } from '../touchable';
import { Link, type TextSize, type TextType } from '../typography';
import { OfferPill } from './OfferPill';

export interface LinkButtonProps {
  text?: string;
  /** Stands in place of the text. */
  children?: ReactNode;
  onTap?: () => void;
  disabled?: boolean;
  /** Path of an icon beside the text. */
  image?: string;
  imageOnRight?: boolean;
  iconSize?: number;
  alert?: boolean;
  white?: boolean;
  noBold?: boolean;
  type?: TextType;
  blackfriday?: boolean;
  disableUnderline?: boolean;
  /** Stretches the button across its container. */
  expanded?: boolean;
  /** Draws a soft pill in place of the link, without icon. */
  activeOffers?: boolean;
  isBonus?: boolean;
  accessible?: boolean;
  accessibilityLabel?: string;
  testID?: string;
  style?: StyleProp<ViewStyle>;
}

const Row = styled(View)<{ expanded?: boolean }>((_theme, { expanded }) => ({
  flexDirection: 'row',
  maxWidth: '100%',
  minHeight: 40,
  alignItems: 'center',
  justifyContent: 'center',
  alignSelf: expanded ? 'stretch' : 'flex-start',
}));

export function LinkButton(props: LinkButtonProps) {
  const { children, text, onTap, disabled, image, imageOnRight, expanded, disableUnderline, style, alert } =
    props;
  const { accessible, accessibilityLabel, testID, white, noBold, type, blackfriday } = props;
  const { color, iconSize, spacing } = useTheme();
  if (props.activeOffers) return <OfferPill {...props} />;

  const size = props.iconSize ?? iconSize.medium;
  const icon = image && (
    <AssetImage
      value={image}
      style={{
        width: size,
        height: size,
        tintColor: alert ? color.alert : color.secondary,
        [imageOnRight ? 'marginLeft' : 'marginRight']: spacing.small,
      }}
    />
  );
  return (
    <Touchable
      onPress={onTap}
      disabled={disabled}
      android_ripple={{ color: color.grayLight }}
      hitSlop={{ top: 2, bottom: 2 }}
      style={[expanded && { alignSelf: 'stretch' }, style]}
      {...{ accessible, accessibilityLabel, testID }}
    >
      <Row expanded={expanded} style={style}>
        {!imageOnRight && icon}
        <Link
          center
          decoration={disableUnderline ? 'none' : 'underline'}
          style={{ flexShrink: 1, minWidth: 0 }}
          {...{ alert, white, noBold, type, blackfriday }}
        >
          {children ?? text}
        </Link>
        {imageOnRight && icon}
      </Row>
    </Touchable>
  );
}

export interface LinkTextButtonProps {
  text?: string;
  onTap?: () => void;
  alert?: boolean;
  white?: boolean;
  size?: TextSize;
  blackfriday?: boolean;
  disableUnderline?: boolean;
  accessibilityLabel?: string;
  testID?: string;
}

/** The bare link text; not underlined unless `disableUnderline` is false. */
export function LinkTextButton({ text, onTap, disableUnderline = true, ...props }: LinkTextButtonProps) {
  return (
    <Link center role="link" onPress={onTap} decoration={disableUnderline ? 'none' : 'underline'} {...props}>
      {text}
    </Link>
  );
}
