/*
 * Draws a single mission as a card: its place and reward, a sentence on the purchases, and a part
 * that depends on the status. A concluded mission gets a line of praise and an enabled one a
 * progress bar, while another status shows neither.
 */
import { percentOf } from '@zq-bc/design-system';
import { BrandText, formatMoney, useRefInject } from '@zq-bc/ports';
import type { Mission as MissionRecord } from '@zq-bc-loyalty/business-impl/contracts';
import { StyleSheet, View } from 'react-native';

/**
 * The order of the checks doesn't matter, as a mission has one status. Whatever is neither
 * concluded nor enabled falls through to the last line, which states the full value to buy and not
 * the remainder.
 */
function describe({ status, purchaseValue, remainingAmount }: MissionRecord): string {
  if (status === 'concluded') return `Você comprou ${formatMoney(purchaseValue)}`;
  if (status === 'enabled') return `Faltam ${formatMoney(remainingAmount)} em compras`;
  return `Compre ${formatMoney(purchaseValue)} na farmácia`;
}

/** One mission, and how far the member has come with it. */
export function Mission({ mission, place }: { mission: MissionRecord; place: number }) {
  const theme = useRefInject('Theme');
  const { status, amountPoints } = mission;
  // A missing percentage counts as 0. Rounding once here keeps the bar's width, the label and the
  // value for screen readers equal: 33.4 would be 33 in all three.
  const percent = Math.round(percentOf(mission.percent ?? 0));
  return (
    <View style={[styles.card, { borderColor: theme.get('colors.globalBackground300') }]}>
      <BrandText isStrong>{`${place}. Ganhe ${amountPoints ?? 0} pontos`}</BrandText>
      <BrandText size={14}>{describe(mission)}</BrandText>
      {status === 'concluded' && (
        <BrandText size={14} color="colors.globalFeedbackPositive500">
          Missão completa!
        </BrandText>
      )}
      {status === 'enabled' && (
        <View style={styles.progress}>
          <View
            accessible
            role="progressbar"
            aria-valuemin={0}
            aria-valuemax={100}
            aria-valuenow={percent}
            style={[styles.bar, { backgroundColor: theme.get('colors.globalBackground300') }]}
          >
            <View
              style={{
                width: `${percent}%`,
                height: '100%',
                backgroundColor: theme.get('colors.globalFeedbackPositive500'),
              }}
            />
          </View>
          <BrandText size={14}>{`${percent}%`}</BrandText>
        </View>
      )}
    </View>
  );
}

/**
 * `overflow: 'hidden'` clips the square-edged fill to the bar's round corners.
 */
const styles = StyleSheet.create({
  card: { gap: 4, padding: 16, borderWidth: 1, borderRadius: 8 },
  progress: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  bar: { flex: 1, height: 8, borderRadius: 4, overflow: 'hidden' },
});
