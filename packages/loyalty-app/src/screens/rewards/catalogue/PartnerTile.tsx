/*
 * Draws one partner as a square, bordered tile with its logo inside and its label beneath. A press
 * hands the whole refinement back to the caller, who decides where it leads. The logo's address is
 * put together from the configured `productsUrl` and the partner's image path.
 */
import { View } from 'react-native';
import { getImageUrl } from '../../../core/formats';
import { ImageCustom } from '../../../kit/ImageCustom';
import { Text } from '../../../kit/Text';
import { Touchable } from '../../../kit/Touchable';
import { useThemeContext } from '../../../kit/theme';
import { useApiConfig } from '../../../providers/ApiConfigProvider';
import type { Refinement } from '../../../providers/CatalogProvider';

interface PartnerTileProps {
  partner: Refinement;
  size?: number;
  onPress: (partner: Refinement) => void;
}

/** Leads to the rewards of one partner. */
export function PartnerTile({ partner, size = 156, onPress }: PartnerTileProps) {
  const { greys } = useThemeContext().theme.colorsZolt;
  const { productsUrl } = useApiConfig().config;
  // The logo keeps the same share of the tile at every size: 156 gives 90, and a `size` of 78
  // gives 45.
  const side = (size * 90) / 156;
  // The touchable already carries the label for screen readers, so the text below is hidden from
  // them and isn't read twice.
  return (
    <View style={{ width: size, gap: 8 }}>
      <Touchable
        accessibilityLabel={partner.label}
        onPress={() => onPress(partner)}
        style={{
          width: size,
          height: size,
          alignItems: 'center',
          justifyContent: 'center',
          borderWidth: 2,
          borderRadius: 8,
          borderColor: greys.grey2,
        }}
      >
        <ImageCustom
          imagePartner
          contentFit="contain"
          source={{ uri: getImageUrl(productsUrl, partner.partnerImgUrl) }}
          style={{ width: side, height: side }}
        />
      </Touchable>
      <Text type="body2" align="center" colorName="grey5" aria-hidden>
        {partner.label}
      </Text>
    </View>
  );
}
