import { Button, Icon, Snackbar } from '@zq-bc/design-system';
import { BrandText, useRefInject, useSubmission, Waiting } from '@zq-bc/ports';
import type { MappedCoupon } from '@zq-bc-coupon/business-impl/contracts';
import { type ReactElement, type ReactNode, useEffect, useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';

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

/** Stands where the coupons would be. */
function FullMessage({ text, children }: { text: string; children?: ReactNode }) {
  const theme = useRefInject('Theme');
  return (
    <View style={styles.empty}>
      <View aria-hidden style={[styles.ground, { backgroundColor: theme.get('colors.globalBrand100') }]}>
        <View style={{ transform: [{ scale: 1.8 }] }}>
          <Icon symbol="zqicon-ticket-discount" size="large" color={theme.get('colors.globalBrand500')} />
        </View>
      </View>
      <BrandText isStrong size={16} style={styles.centred}>
        {text}
      </BrandText>
      {children}
    </View>
  );
}

export const NoCoupons = () => <FullMessage text={useRefInject('ConstantsFactory').constants.emptyCoupon} />;

export function LoadFailure({ onRetry }: { onRetry: () => Promise<void> }) {
  const [isLoading, submit] = useSubmission();
  return (
    <FullMessage text="Não conseguimos buscar seus cupons">
      <Button label="Tentar novamente" loading={isLoading} onPress={() => void submit(onRetry)} />
    </FullMessage>
  );
}

interface CouponScreenProps {
  /** Nothing while they are still loading, or once that has failed. */
  coupons?: MappedCoupon[];
  told?: Told;
  /** Loads the coupons once more. */
  onRetry?: () => Promise<void>;
  heading: ReactElement;
  /** Stands below the heading when there are no coupons. */
  whenEmpty?: ReactElement;
  renderItem: (coupon: MappedCoupon) => ReactElement;
}

/** A list of coupons, with what there is to say about the last thing that the customer did. */
export function CouponScreen({ coupons, told, heading, onRetry, ...list }: CouponScreenProps) {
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
          ListEmptyComponent={list.whenEmpty}
          renderItem={({ item }) => list.renderItem(item)}
        />
      ) : told && onRetry ? (
        <LoadFailure onRetry={onRetry} />
      ) : (
        <Waiting style={styles.screen} />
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
