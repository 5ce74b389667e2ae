import { Image, type ImageErrorEventData, type ImageProps } from 'expo-image';
import { useState } from 'react';
import { View, type ViewStyle } from 'react-native';
import { KitIcon } from './KitIcon';
import { useThemeContext } from './theme';

type Source = { uri?: string } | number | string;

export interface ImageCustomProps extends Omit<ImageProps, 'source' | 'onError'> {
  source?: Source;
  /** Shown in its place when it doesn't come. */
  sourceError?: Source;
  onError?: (event: ImageErrorEventData) => void;
  /** What it stands for, which sets the size of the sign that there is no picture. */
  explore?: boolean;
  banner?: boolean;
  imagePartner?: boolean;
}

const isMissing = (source?: Source) => !source || (typeof source === 'object' && !source.uri);

/** A picture that has to be fetched, or a sign that there is none. */
export function ImageCustom({
  source,
  sourceError,
  onError,
  explore,
  banner,
  imagePartner,
  accessibilityLabel = '',
  ...image
}: ImageCustomProps) {
  const { greys } = useThemeContext().theme.colorsZolt;
  const [failed, setFailed] = useState<Source>();
  const given = { ...image, accessibilityLabel };

  if (!isMissing(source) && failed !== source) {
    const fail = (event: ImageErrorEventData) => {
      setFailed(source);
      onError?.(event);
    };
    return <Image {...given} source={source} onError={fail} />;
  }
  if (sourceError) return <Image {...given} source={sourceError} />;
  return (
    <View
      testID={image.testID}
      style={[{ alignItems: 'center', justifyContent: 'center' }, image.style as ViewStyle]}
    >
      <KitIcon source="ban" size={explore ? 42 : banner ? 84 : imagePartner ? 40 : 56} color={greys.grey3} />
    </View>
  );
}
