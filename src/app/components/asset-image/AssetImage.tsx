import { Drawing } from '@zq-bc/design-system';
import { memo } from 'react';
import { Animated, type ImageStyle, type StyleProp, StyleSheet, View, type ViewProps } from 'react-native';
import { type AppTheme, useTheme } from '~/app/core/theme';
import { assetsOf, findPicture } from '~/assets';
import { themeColor } from '../typography';
import { paint } from './paint';

/** The height of each size. */
export const ASSET_POINTS = {
  xxsmall: 16,
  xsmall: 24,
  small: 32,
  semiSmall: 40,
  medium: 56,
  large: 96,
  xlarge: 160,
  xxlarge: 200,
};

export type AssetSize = keyof typeof ASSET_POINTS;

export interface AssetImageProps extends Omit<ViewProps, 'style'> {
  /** The picture's path, such as "icon.atomic.close". */
  value: string;
  /** Draws the picture of this brand instead of the running one's. */
  theme?: AppTheme;
  size?: AssetSize;
  /** One colour for the whole picture: a role, a path in the theme's colours, or a colour. */
  type?: string;
  height?: number;
  /** As wide as high, whatever the picture's shape. */
  fixedWidth?: boolean;
  /** Covers the parent behind its content. */
  background?: boolean;
  resizeMode?: 'contain' | 'cover';
  style?: StyleProp<ImageStyle>;
}

/** The size that the picture takes unless its style says another. */
function frameOf(
  { size, height, fixedWidth, background }: AssetImageProps,
  [boxWidth, boxHeight]: readonly [number, number],
  style: ImageStyle,
): ImageStyle {
  if (background) return StyleSheet.absoluteFill as ImageStyle;
  if (style.width !== undefined || style.height !== undefined) return { aspectRatio: boxWidth / boxHeight };
  const points = height ?? (size ? ASSET_POINTS[size] : boxHeight);
  return { height: points, width: fixedWidth ? points : (points * boxWidth) / boxHeight };
}

function createAssetImage(Frame: typeof View) {
  return memo(function AssetImage(props: AssetImageProps) {
    const around = useTheme();
    const {
      value,
      theme = around,
      size,
      type,
      height,
      fixedWidth,
      background,
      resizeMode,
      style,
      ...view
    } = props;
    const picture = findPicture(assetsOf(theme.theme), value);
    if (!picture) {
      console.warn(`Missing default asset: ${value}`);
      return null;
    }
    const { tintColor, ...given } = StyleSheet.flatten(style) ?? {};
    const tint = (tintColor as string | undefined) ?? (type && themeColor(theme, type));
    return (
      <Frame
        accessible={Boolean(props.accessibilityLabel)}
        accessibilityRole={props.accessibilityLabel ? 'image' : undefined}
        {...view}
        style={[frameOf(props, picture.box, given), given as object]}
      >
        <Drawing
          box={picture.box}
          shapes={paint(picture, theme, tint)}
          cover={background || resizeMode === 'cover'}
        />
      </Frame>
    );
  });
}

/** The brand's picture at a dotted path, in the theme's colours. */
export const AssetImage = createAssetImage(View);
/** The same with a style that may hold animated values. */
export const AnimatedAssetImage = createAssetImage(Animated.View as unknown as typeof View);
