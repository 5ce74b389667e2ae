/*
 * Shows a coupon's rules and its last day in a bottom sheet, where it can also be activated or its
 * products looked for. The two exported sheets, plain and club, choose just the tile and the
 * button styles and leave the rest to one shared sheet. No state is held here: visibility, loading
 * and handlers come in as props, so the sheet opens and closes as its owner changes them.
 */
import { BottomSheet, Button, Icon } from '@zq-bc/design-system';
import { BrandText, useRefInject } from '@zq-bc/ports';
import type { Coupon } from '@zq-bc-coupon/business-impl/contracts';
import { StyleSheet, View } from 'react-native';
import { CouponTitleFactory } from './CouponTitleFactory';

/**
 * Has the shape of the rules object from useCouponCard, which the cards spread into the sheet; a
 * field renamed in one place must be renamed in the other.
 */
interface CouponRulesProps {
  show: boolean;
  onClose: () => void;
  data: Coupon;
  /**
   * Decides which of the two main buttons is drawn, and in the club's sheet the symbol too.
   */
  isActivated: boolean;
  isLoading: boolean;
  onActivatePress: () => void;
  onSearchProductsPress: () => void;
}

interface SheetProps extends CouponRulesProps {
  tile: { symbol: string; color: string; ground: string };
  /**
   * The styles go by position: activating, looking for products, closing. The first two are
   * alternatives, so two of the three are in use at a time.
   */
  buttons: readonly [
    'conversion' | 'primary',
    'conversion-secondary' | 'secondary',
    'conversion-ghost' | 'ghost',
  ];
}

/**
 * The theme is read within the JSX, yet it is still a hook call and must run on each render, not
 * under a condition.
 */
function Heading({ symbol, text }: { symbol: string; text: string }) {
  return (
    <View style={styles.heading}>
      <Icon symbol={symbol} size="medium" color={useRefInject('Theme').get('colors.globalContent900')} />
      <BrandText isHeading size={16}>
        {text}
      </BrandText>
    </View>
  );
}

/**
 * The bullet is a text of its own, so the wrapped lines of a rule stay beside it and not beneath
 * it. It is hidden from screen readers, which read the rule alone.
 */
const Line = ({ children }: { children: string }) => (
  <View style={styles.line}>
    <BrandText size={14} aria-hidden>
      •
    </BrandText>
    <BrandText size={14} style={styles.text}>
      {children}
    </BrandText>
  </View>
);

/** "31/12" of "31/12/2025". */
const DAY_AND_MONTH = 5;

function RulesSheet({ data, show, onClose, isActivated, isLoading, tile, buttons, ...props }: SheetProps) {
  const [main, secondary, ghost] = buttons;
  // Cuts by position, so it relies on day and month coming first with two digits each:
  // "05/03/2026" gives "05/03".
  const lastDay = data.endDate?.slice(0, DAY_AND_MONTH) ?? '';
  return (
    <BottomSheet show={show} closable={false} accessibilityLabel="Regras do cupom" onClose={onClose}>
      <View style={styles.content}>
        <View style={styles.title}>
          <View style={[styles.tile, { backgroundColor: tile.ground }]}>
            <Icon symbol={tile.symbol} size="medium" color={tile.color} />
          </View>
          <CouponTitleFactory data={data} size={16} />
        </View>
        <Heading symbol="zqicon-info-circle" text="Regras" />
        {data.rules?.map(rule => (
          <Line key={rule}>{rule}</Line>
        ))}
        <Heading symbol="zqicon-clock" text="Prazo para uso" />
        <Line>
          {`Cupom expira no dia ${lastDay} ou até atingir a quantidade máxima de cupons disponíveis.`}
        </Line>
        {isActivated ? (
          <Button
            fullWidth
            size="small"
            styleType={secondary}
            label="Buscar produto"
            onPress={props.onSearchProductsPress}
          />
        ) : (
          <Button
            fullWidth
            size="small"
            styleType={main}
            label="Ativar Cupom"
            loading={isLoading}
            onPress={props.onActivatePress}
          />
        )}
        <Button fullWidth size="small" styleType={ghost} label="Fechar" onPress={onClose} />
      </View>
    </BottomSheet>
  );
}

export function CouponRulesModalComponent(props: CouponRulesProps) {
  const theme = useRefInject('Theme');
  const tile = {
    symbol: 'zqicon-ticket-discount',
    color: theme.get('colors.globalHighlight500'),
    ground: theme.get('colors.globalHighlight100'),
  };
  return (
    <RulesSheet {...props} tile={tile} buttons={['conversion', 'conversion-secondary', 'conversion-ghost']} />
  );
}

/** Of a club's coupon. */
export function CouponPrimeRulesModalComponent(props: CouponRulesProps) {
  const color = useRefInject('Theme').get('colors.globalBrand500');
  // The diamond gives way to the ticket once the coupon is active, just as on the club's card
  // behind the sheet.
  const symbol = props.isActivated ? 'zqicon-ticket-discount' : 'zqicon-diamond';
  return (
    <RulesSheet
      {...props}
      tile={{ symbol, color, ground: '#FEF8EE' }}
      buttons={['primary', 'secondary', 'ghost']}
    />
  );
}

/**
 * The rule's text takes the rest of its row, so a long one wraps instead of running past the edge.
 */
const styles = StyleSheet.create({
  content: { gap: 12 },
  title: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  tile: { width: 48, height: 48, alignItems: 'center', justifyContent: 'center', borderRadius: 8 },
  heading: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  line: { flexDirection: 'row', gap: 8, paddingLeft: 8 },
  text: { flex: 1 },
});
