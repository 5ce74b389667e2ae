import { useRefInject } from '@zq-bc/ports';
import type { Offer } from '@zq-bc-offer/business-impl/contracts';
import { StyleSheet, View } from 'react-native';
import { OfferCardComponent } from './OfferCardComponent';

export const ROW_HEIGHT = 372;

interface OfferSectionListItemProps {
  item: Offer[];
  /** Of the section, in analytics. */
  label: string;
  rows: number;
  handleActivateOffer: (offer: Offer) => Promise<void>;
}

const toRows = (offers: Offer[]): Offer[][] =>
  Array.from({ length: Math.ceil(offers.length / 2) }, (_, row) => offers.slice(row * 2, row * 2 + 2));

/** Two offers a row. */
export function OfferSectionListItemComponent({
  item,
  label,
  rows,
  handleActivateOffer,
}: OfferSectionListItemProps) {
  const Spared = useRefInject('Spared');
  return (
    <View style={styles.grid}>
      {toRows(item).map((offers, row) => (
        <Spared key={offers.map(({ code }) => code).join()}>
          <View style={styles.row}>
            {row < rows &&
              offers.map(offer => (
                <OfferCardComponent
                  key={offer.code}
                  offer={offer}
                  label={label}
                  handleActivateOffer={() => handleActivateOffer(offer)}
                />
              ))}
            {row < rows && offers.length === 1 && <View style={styles.cell} />}
          </View>
        </Spared>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  grid: { gap: 10, paddingHorizontal: 16 },
  row: { flexDirection: 'row', gap: 10, minHeight: ROW_HEIGHT - 10 },
  // What a card has around its content, or the one beside it would be wider than the others.
  cell: { flex: 1, padding: 9 },
});
