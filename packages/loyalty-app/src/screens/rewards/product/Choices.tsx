/*
 * Draws the name, partner, price and variant lists of a reward from the choice that its parent
 * holds. Taps go back through that choice's own functions, and the new partner, selection and
 * price come down again with the next render. The state kept here concerns just the partner
 * window: whether it is open and how often it has been opened.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { formatToThousand } from '../../../core/formats';
import { Link } from '../../../kit/Link';
import { Select } from '../../../kit/Select';
import { Tag } from '../../../kit/Tag';
import { Text } from '../../../kit/Text';
import { usePromotion } from '../../../kit/usePromotion';
import type { PartnerGroup, ProductDetail } from '../../../providers/groupByPartner';
import { pointsOf } from '../../../providers/VoucherProvider';
import { ModalPartner } from './ModalPartner';
import { isChosen, isSkuAvailable, lowestPrice } from './skuChoice';
import type { useSkuChoice } from './useSkuChoice';

/**
 * Taken from the hook itself, so a change to what it returns shows up here as a type error.
 */
type Choice = ReturnType<typeof useSkuChoice>;

/** The points for what is chosen, or the least that it can be had for */
function Price({ partner, sku }: Choice) {
  // Until the variant is settled there is no single price, so the partner's lowest stands in with
  // "A partir de". With no partner or no price the line is left out.
  if (!isChosen(sku)) {
    const least = sku && partner && lowestPrice(partner);
    return least ? <Text type="h2" bold>{`A partir de ${formatToThousand(least)} zolt`}</Text> : null;
  }
  if (!isSkuAvailable(sku)) return null;
  const price = pointsOf(sku);
  // The struck price shows only when it is higher: a list price of 12000 against a price of 9000
  // shows both, while 9000 against 9000 shows one.
  const listPrice = sku.listPrices?.zoltPriceGroup;
  return (
    <View>
      {listPrice && listPrice > price && (
        <Text
          colorName="grey5"
          accessibilityLabel={`Antes ${formatToThousand(listPrice)} zolt`}
          style={{ textDecorationLine: 'line-through' }}
        >
          {`${formatToThousand(listPrice)} zolt`}
        </Text>
      )}
      <Text type="h2" bold colorName="secondary">
        {`${formatToThousand(price)} zolt`}
      </Text>
    </View>
  );
}

interface ChoicesProps {
  product: Partial<ProductDetail>;
  partners: readonly PartnerGroup[];
  choice: Choice;
}

/** What the reward is, who gives it for how many points, and in which variants */
export function Choices({ product, partners, choice }: ChoicesProps) {
  const { partner, selection, variantOptions, changePartner, changeVariantDropdown } = choice;
  const [isChoosingPartner, setIsChoosingPartner] = useState(false);
  /** The window is made anew each time it opens, with the partner that counts then. */
  const [opening, setOpening] = useState(0);
  const { promotional, promotionalText } = usePromotion(product);

  // Both updates land in the same render, so the window with the new key mounts already open. Its
  // active card is state that is read once on mount; without a new key it would keep the card from
  // an earlier opening.
  const openPartners = () => {
    setOpening(opening + 1);
    setIsChoosingPartner(true);
  };

  // Each option's value is its attribute key and its id joined by a colon, and defaultValue is
  // built the same way so that it matches an entry in the list. changeVariantDropdown gets that
  // joined value, not the bare id. The partner's place is found by identity, so partner has to be
  // one of the very objects in partners. Choosing a partner leaves the window open; onClose alone
  // hides it.
  return (
    <View style={{ gap: 16, padding: 16 }}>
      {promotional && promotionalText && <Tag promotional text={promotionalText} />}
      <Text type="h3" role="heading" aria-level={2}>
        {product.displayName}
      </Text>
      {partner && (
        <View style={{ flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 16 }}>
          <Text colorName="grey5">{`Por ${partner.childSkus[0]?.seller ?? partner.partnerName}`}</Text>
          {partners.length > 1 && (
            <Link
              iconRight
              icon="chevron-right"
              text="Alterar parceiro"
              buttonStyle={{ width: 'auto' }}
              onPress={openPartners}
            />
          )}
        </View>
      )}
      <Price {...choice} />
      {variantOptions.map(({ optionName, mapKeyPropertyAttribute: key, options }) => (
        <Select
          key={key}
          label={optionName}
          list={options.map(({ id, value }) => ({ value: `${key}:${id}`, label: value }))}
          defaultValue={key in selection ? `${key}:${selection[key]}` : ''}
          onSelect={value => changeVariantDropdown(value, key)}
        />
      ))}
      <ModalPartner
        key={opening}
        visible={isChoosingPartner}
        partners={partners}
        active={partner && partners.indexOf(partner)}
        onClose={() => setIsChoosingPartner(false)}
        onChange={changePartner}
      />
    </View>
  );
}
