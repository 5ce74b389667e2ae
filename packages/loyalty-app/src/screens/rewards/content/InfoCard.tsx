/*
 * Draws a small grey card with a picture above a bold title and a description, centred both ways.
 * It keeps no state: the texts come from the caller, the colour from the theme, and the base for
 * the picture's address from the configuration.
 */
import { View } from 'react-native';
import { getImageUrl } from '../../../core/formats';
import { ImageCustom } from '../../../kit/ImageCustom';
import { Text } from '../../../kit/Text';
import { useThemeContext } from '../../../kit/theme';
import { useApiConfig } from '../../../providers/ApiConfigProvider';

interface InfoCardProps {
  title: string;
  description: string;
  /** An address, or a path on the site of the programme's pictures */
  imgUrl: string;
}

export function InfoCard({ title, description, imgUrl }: InfoCardProps) {
  const { productsUrl } = useApiConfig().config;
  const { greys } = useThemeContext().theme.colorsZolt;
  // Only the height can grow: short texts leave a square of 162, longer ones stretch it downwards.
  // The padding of 12 on both sides leaves 138 for the text.
  return (
    <View
      style={{
        width: 162,
        minHeight: 162,
        alignItems: 'center',
        justifyContent: 'center',
        gap: 8,
        padding: 12,
        borderRadius: 4,
        backgroundColor: greys.grey2,
      }}
    >
      <ImageCustom
        contentFit="contain"
        source={{ uri: getImageUrl(productsUrl, imgUrl) }}
        style={{ width: 42, height: 48 }}
      />
      <Text type="cap1" bold align="center" colorName="secondary">
        {title}
      </Text>
      <Text type="cap1" align="center">
        {description}
      </Text>
    </View>
  );
}
