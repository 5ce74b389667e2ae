import { Icon, Snackbar } from '@zq-bc/design-system';
import { useRefInject } from '@zq-bc/ports';
import type { MappedCoupon } from '@zq-bc-coupon/business-impl/contracts';
import { type ReactElement, useEffect, useState } from 'react';
import { ActivityIndicator, FlatList, StyleSheet, View } from 'react-native';
import { CouponText } from './CouponText';

/** A state as its controller told it; none before the first. */
interface Told {
  error: string;
  success: string;
}

const SHOWN = 4000;

/** The last outcome, for a while. */
function Outcome({ error, success }: Told) {
  const [isOver, setOver] = useState(false);
  useEffect(() => {
    const timer = setTimeout(setOver, SHOWN, true);
    return () => clearTimeout(timer);
  }, []);
  const message = error || success;
  if (isOver || !message) return null;
  return (
    <View style={styles.outcome}>
      <Snackbar type={error ? 'negative' : 'positive'} message={message} />
    </View>
  );
}

function NoCoupons() {
  const theme = useRefInject('Theme');
  const { emptyCoupon } = useRefInject('ConstantsFactory').constants;
  return (
    <View style={styles.empty}>
      <View aria-hidden style={[styles.ground, { backgroundColor: theme.get('colors.globalBrand100') }]}>
        <View style={{ transform: [{ scale: 1.8 }] }}>
          <Icon symbol="zqicon-ticket-discount" size="large" color={theme.get('colors.globalBrand500')} />
        </View>
      </View>
      <CouponText bold size={16} style={styles.centred}>
        {emptyCoupon}
      </CouponText>
    </View>
  );
}

interface CouponScreenProps {
  /** Nothing while the coupons are still loading. */
  coupons?: MappedCoupon[];
  told?: Told;
  heading: ReactElement;
  /** Says so when there are no coupons. */
  saysWhenEmpty?: boolean;
  renderItem: (coupon: MappedCoupon) => ReactElement;
}

/** A list of coupons, with what there is to say about the last thing that the customer did. */
export function CouponScreen({ coupons, told, heading, saysWhenEmpty, renderItem }: CouponScreenProps) {
  const backgroundColor = useRefInject('Theme').get('colors.globalBackgroundWhite');
  // Each telling is a new record, also one of the same words.
  const [turn, setTurn] = useState({ told, count: 0 });
  if (turn.told !== told) setTurn({ told, count: turn.count + 1 });
  return (
    <View style={[styles.screen, { backgroundColor }]}>
      {coupons ? (
        <FlatList
          data={coupons}
          keyExtractor={({ cds }) => cds}
          keyboardShouldPersistTaps="handled"
          contentContainerStyle={styles.content}
          ListHeaderComponent={heading}
          ListEmptyComponent={saysWhenEmpty && !told?.error ? NoCoupons : undefined}
          renderItem={({ item }) => renderItem(item)}
        />
      ) : (
        <ActivityIndicator accessibilityLabel="Carregando" style={styles.screen} />
      )}
      {told && <Outcome key={turn.count} {...told} />}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  content: { flexGrow: 1, gap: 16, padding: 16, paddingBottom: 96 },
  outcome: { position: 'absolute', right: 16, bottom: 16, left: 16 },
  empty: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 16, padding: 24 },
  ground: { width: 120, height: 120, alignItems: 'center', justifyContent: 'center', borderRadius: 60 },
  centred: { textAlign: 'center' },
});
