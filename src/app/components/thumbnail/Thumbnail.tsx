import { memo, useState } from 'react';
import { View, type ViewStyle } from 'react-native';
import { NetworkStatusProvider } from '~/app/core/graphql';
import { useContainer } from '~/app/core/StateContainer';
import { styled } from '~/app/core/theme';
import { AssetImage } from '../asset-image';
import { Image } from '../image';

/** Edge length of each size, in points. */
export const THUMBNAIL_SIZE = {
  xsmall: 24,
  small: 48,
  xmedium: 64,
  medium: 80,
  semiLarge: 96,
  large: 120,
  xlarge: 160,
  xxlarge: 240,
};

export interface ThumbnailProps {
  /** A picture's address, or the path of one of the app's own pictures. */
  img?: { uri?: string | null } | string | null;
  size?: keyof typeof THUMBNAIL_SIZE;
  /** Keeps the width also where the row is too narrow for it. */
  fixedWidth?: boolean;
  resizeMode?: 'contain' | 'cover';
  circle?: boolean;
  tintColor?: string;
  accessibilityLabel?: string;
  testID?: string;
  style?: Pick<ViewStyle, 'alignSelf'>;
}

const Frame = styled(View)({ alignItems: 'center', justifyContent: 'center', overflow: 'hidden' });

/** A picture of one of the fixed sizes; a sign stands where there is none, or where it doesn't come. */
export const Thumbnail = memo(function Thumbnail({ img, size = 'medium', ...props }: ThumbnailProps) {
  const { fixedWidth, circle, resizeMode = 'contain', tintColor, style, accessibilityLabel, testID } = props;
  const uri = typeof img === 'string' ? undefined : img?.uri;
  const isOnline = useContainer(NetworkStatusProvider, state => state.hasInternetConnection);
  const [failed, setFailed] = useState<string>();
  // What didn't come without a connection is asked for again when there is one.
  const attempt = `${uri} ${isOnline}`;
  const edge = THUMBNAIL_SIZE[size];
  const own = typeof img === 'string' ? img : 'icon.custom.box';
  const frame = {
    width: edge,
    height: edge,
    flexShrink: fixedWidth ? 0 : 1,
    borderRadius: circle ? edge / 2 : 0,
    ...style,
  };
  if (uri && failed !== attempt) {
    return (
      <Image
        source={uri}
        recyclingKey={uri}
        contentFit={resizeMode}
        tintColor={tintColor}
        accessibilityLabel={accessibilityLabel}
        onError={() => setFailed(attempt)}
        testID={testID}
        style={frame}
      />
    );
  }
  return (
    <Frame testID={testID} style={frame}>
      <AssetImage
        value={own}
        type={tintColor ?? (typeof img === 'string' ? undefined : 'disabled')}
        accessibilityLabel={accessibilityLabel}
        style={{ width: typeof img === 'string' ? '100%' : '50%' }}
      />
    </Frame>
  );
});
