import { BrandText, useRefInject } from '@zq-bc/ports';
import type { OfferZoltState } from '@zq-bc-offer/business-impl/contracts';
import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { Badge } from '../components/Badge';
import { Skeleton } from '../components/Skeleton';
import { useHomeOffer } from '../home/HomeOfferProvider';

/** The customer's points, and the way to the programme. */
export function ZoltComponent() {
  const theme = useRefInject('Theme');
  const loyalty = useRefInject('OfferZoltController');
  const tagging = useRefInject('LoyaltyTaggingController');
  const { notify } = useHomeOffer();
  const [state, setState] = useState<OfferZoltState>();

  const follow = () => {
    const stop = loyalty.subscribe(next => {
      if (next.loading) return;
      setState(next);
      if (next.errorMessage && next.showZolt) notify(next.errorMessage);
    });
    void loyalty.onLoad();
    return stop;
  };
  useRefInject('ScreenNavHook').useFocusEffect(follow, []);

  if (!state) return <Skeleton height={62} style={styles.half} />;
  if (!state.showZolt) return <View style={styles.half} />;
  const open = () => {
    loyalty.navigateToLoyalty();
    void tagging.taggingStatusUser('zivo').catch(() => {});
  };
  return (
    <Pressable
      role="button"
      testID="offer_zolt_card"
      accessibilityLabel={`Saldo zolt: ${state.balance}`}
      style={[styles.half, styles.card, { borderColor: theme.get('colors.globalBackground200') }]}
      onPress={open}
    >
      <Badge symbol="zqicon-coin-outline" color={theme.get('colors.globalNeutralWhite')} ground="#149DE1" />
      <View style={styles.texts}>
        <BrandText size={12}>Saldo zolt</BrandText>
        <BrandText isStrong size={16}>
          {state.balance}
        </BrandText>
      </View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  half: { flex: 1 },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 62,
    padding: 8,
    borderWidth: 1,
    borderRadius: 8,
    backgroundColor: '#FFFFFF',
  },
  texts: { flex: 1 },
});
