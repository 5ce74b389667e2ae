/*
 * Lets the member pick a partner from a row of cards, each with its logo, seller and lowest price.
 * A tap is logged, marks the card here and passes the partner to the caller, which owns the real
 * choice. The mark is local state that starts from the place given on mount.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { formatToThousand } from '../../../core/formats';
import { Carousel } from '../../../kit/Carousel';
import { ImageCustom } from '../../../kit/ImageCustom';
import { KitIcon } from '../../../kit/KitIcon';
import { ModalView, type ModalViewProps } from '../../../kit/ModalView';
import { Text } from '../../../kit/Text';
import { Touchable } from '../../../kit/Touchable';
import { useThemeContext } from '../../../kit/theme';
import { useAnalytics } from '../../../providers/AnalyticsProvider';
import type { PartnerGroup } from '../../../providers/groupByPartner';
import { lowestPrice } from './skuChoice';

/**
 * Whatever else the window takes, such as visible and onClose, passes straight through to
 * ModalView.
 */
interface ModalPartnerProps extends ModalViewProps {
  partners?: readonly PartnerGroup[];
  /** The place of the one that counts when the window is made */
  active?: number;
  onChange: (partner: PartnerGroup) => void;
}

/** Chooses who hands over the reward. */
export function ModalPartner({ partners = [], active = 0, onChange, ...modal }: ModalPartnerProps) {
  const { trackLogEvent } = useAnalytics();
  // Read on mount only: a later change of active doesn't move the mark. A caller that wants it to
  // follow must mount the window anew, for instance with another key. When no place is given the
  // first card is marked; a place of -1 marks none.
  const [activeCard, setActiveCard] = useState(active);

  // Marks the card before the caller has answered, so the tap shows at once. It doesn't close the
  // window, which leaves the member free to compare partners.
  const choose = (partner: PartnerGroup, place: number) => {
    void trackLogEvent('alterar-parceiro', 'clique:card', partner.partnerName);
    setActiveCard(place);
    onChange(partner);
  };

  return (
    <ModalView closeOutsideModal titleHeader="Alterar parceiro" {...modal}>
      <Text>Selecione o parceiro para retirar o produto.</Text>
      <Text type="cap1" colorName="grey5">
        Preço, características, prazos e disponibilidade podem mudar conforme cada parceiro.
      </Text>
      <Carousel
        data={partners}
        style={{ marginTop: 16 }}
        renderItem={(partner, place) => (
          <PartnerCard
            partner={partner}
            isActive={place === activeCard}
            onPress={() => choose(partner, place)}
          />
        )}
      />
    </ModalView>
  );
}

interface PartnerCardProps {
  partner: PartnerGroup;
  isActive: boolean;
  onPress: () => void;
}

function PartnerCard({ partner, isActive, onPress }: PartnerCardProps) {
  const { greys, status } = useThemeContext().theme.colorsZolt;
  // The seller is read from the group's first sku and stands for the whole group; an empty group
  // has none, and the spoken label then falls back to the partner's name.
  const seller = partner.childSkus[0]?.seller;
  const price = lowestPrice(partner);
  // Only undefined means that nothing can be had here, and the same test disables the card and
  // greys its text. A price of 0 would still count as a price.
  const priceText = price === undefined ? 'Indisponível' : `${formatToThousand(price)} zolt`;

  return (
    <View style={{ width: 120, marginRight: 12 }}>
      <Touchable
        role="radio"
        aria-checked={isActive}
        accessibilityLabel={`${seller ?? partner.partnerName}, ${priceText}`}
        disabled={price === undefined}
        onPress={onPress}
        style={{
          height: 120,
          alignItems: 'center',
          justifyContent: 'center',
          borderWidth: 2,
          borderRadius: 8,
          borderColor: isActive ? status.success : greys.grey2,
        }}
      >
        <ImageCustom
          imagePartner
          contentFit="contain"
          source={{ uri: partner.partnerImgUrl }}
          style={{ width: 80, height: 80 }}
        />
        {isActive && (
          <KitIcon
            source="check-circle"
            size={24}
            color={status.success}
            style={{ position: 'absolute', top: 4, right: 4 }}
          />
        )}
      </Touchable>
      <Text type="body2" align="center" style={{ marginTop: 8 }}>
        {seller}
      </Text>
      <Text type="body2" bold align="center" colorName={price === undefined ? 'grey5' : 'secondary'}>
        {priceText}
      </Text>
    </View>
  );
}
