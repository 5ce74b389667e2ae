/*
 * Draws one coupon of the strip, as a plain card or as a club's card, together with the sheet of
 * its rules. Both exported cards take their state and handlers from useCouponCard, spread them
 * into one shared frame and hand the same rules object to their sheet. The button on the card and
 * the one in the sheet therefore share one loading flag and one activation. The two kinds differ
 * in the bar's text, the colours, the symbol, the sheet and the code used where a coupon names no
 * product.
 */
import { Button, Icon, useColumn } from '@zq-bc/design-system';
import { BrandText, useRefInject } from '@zq-bc/ports';
import type { Coupon } from '@zq-bc-coupon/business-impl/contracts';
import { StyleSheet, View } from 'react-native';
import { formatFlagName } from '../components/formatFlagName';
import { CouponPrimeRulesModalComponent, CouponRulesModalComponent } from './CouponRulesModalComponent';
import { CouponTitleFactory, nameButton } from './CouponTitleFactory';
import { useCouponCard } from './useCouponCard';

export interface CouponCardProps {
  data: Coupon;
  /** Scrolls the strip back to its first card. */
  startScroll: () => void;
}

/**
 * The cards spread the whole result of useCouponCard into the frame, so these two names have to
 * stay the ones that the hook returns.
 */
interface CardFrameProps
  extends CouponCardProps,
    Pick<ReturnType<typeof useCouponCard>, 'rules' | 'seeRules'> {
  /** What the bar above the card says; without it the bar only keeps its height. */
  label?: string;
  /**
   * Colours the bar and the border of the content, but only where there is a label.
   */
  barColor: string;
  /**
   * Fills the content and, without a label, the bar as well.
   */
  ground: string;
  symbol: string;
  /**
   * Changes the padding, the buttons' styles and the title, which then gets its longer ending and
   * a limit of two lines.
   */
  isPrime?: boolean;
}

function CardFrame({ data, rules, seeRules, label, barColor, ground, symbol, isPrime }: CardFrameProps) {
  const theme = useRefInject('Theme');
  const { width } = useColumn();
  const border = theme.get('colors.globalBackground300');
  // Without a label the bar takes the card's own ground and the neutral border, so it looks like
  // the top of the card. The space drawn in place of the label keeps the line's height, and with
  // it cards with and without a label line up.
  const bar = label
    ? { backgroundColor: barColor, borderColor: barColor }
    : { backgroundColor: ground, borderColor: border };
  // The 32 taken off the column equals the strip's padding of 16 on either side: a column of 360
  // gives a card of 328.
  return (
    // Phones would read cards beside each other line by line.
    <View collapsable={false} style={{ width: width - 32 }}>
      <View style={[styles.bar, bar]}>
        <BrandText isStrong size={12} color="colors.globalContentWhite">
          {label ?? ' '}
        </BrandText>
      </View>
      <View
        style={[
          styles.content,
          { padding: isPrime ? 18 : 16, backgroundColor: ground, borderColor: label ? barColor : border },
        ]}
      >
        <View style={styles.title}>
          <Icon symbol={symbol} size="medium" color={theme.get('colors.globalBrand500')} />
          <CouponTitleFactory data={data} origin={isPrime ? 'prime' : undefined} />
        </View>
        <View style={styles.buttons}>
          <View style={styles.button}>
            <Button
              fullWidth
              size="small"
              styleType="ghost"
              label="Ver regras"
              accessibilityLabel={nameButton('Ver regras', data)}
              onPress={seeRules}
            />
          </View>
          <View style={styles.button}>
            {data.isActivated ? (
              <Button
                fullWidth
                size="small"
                styleType={isPrime ? 'secondary' : 'conversion-secondary'}
                label="Buscar produto"
                accessibilityLabel={nameButton('Buscar produto', data)}
                onPress={rules.onSearchProductsPress}
              />
            ) : (
              <Button
                fullWidth
                size="small"
                styleType={isPrime ? 'primary' : 'conversion'}
                label="Ativar Cupom"
                accessibilityLabel={nameButton('Ativar Cupom', data)}
                loading={rules.isLoading}
                onPress={rules.onActivatePress}
              />
            )}
          </View>
        </View>
      </View>
    </View>
  );
}

export function CouponCardComponent(props: CouponCardProps) {
  const theme = useRefInject('Theme');
  // The last argument goes to navigateToProduct when the coupon has no product code of its own.
  const card = useCouponCard(props.data, props.startScroll, '0');
  return (
    <>
      <CardFrame
        {...props}
        {...card}
        label={props.data.isOnlyApp ? 'Exclusivo no APP' : undefined}
        barColor={theme.get('colors.globalBrand500')}
        ground={theme.get('colors.globalBackgroundWhite')}
        symbol="zqicon-ticket-discount"
      />
      <CouponRulesModalComponent {...card.rules} />
    </>
  );
}

/** A coupon of the club. */
export function CouponCardPrimeComponent(props: CouponCardProps) {
  // formatFlagName is given the name in capitals, and its result ends the bar's text.
  const club = formatFlagName(useRefInject('EnvironmentConfig').getFlagName().toUpperCase());
  const card = useCouponCard(props.data, props.startScroll, '');
  return (
    <>
      <CardFrame
        {...props}
        {...card}
        isPrime
        label={`Só tem no Clube ${club}`}
        barColor="#D9803E"
        ground="#FEF8EE"
        symbol={props.data.isActivated ? 'zqicon-ticket-discount' : 'zqicon-diamond'}
      />
      <CouponPrimeRulesModalComponent {...card.rules} />
    </>
  );
}

/**
 * The bar has no bottom border and the content no top one, so the two boxes read as one outline.
 * The title takes the spare height, which keeps the buttons at the bottom of a card that is
 * stretched.
 */
const styles = StyleSheet.create({
  bar: {
    alignItems: 'center',
    paddingVertical: 3,
    borderWidth: 1,
    borderBottomWidth: 0,
    borderTopLeftRadius: 8,
    borderTopRightRadius: 8,
  },
  content: {
    flexGrow: 1,
    gap: 8,
    borderWidth: 1,
    borderTopWidth: 0,
    borderBottomLeftRadius: 8,
    borderBottomRightRadius: 8,
  },
  title: { flexGrow: 1, flexDirection: 'row', alignItems: 'center', gap: 8 },
  buttons: { flexDirection: 'row', gap: 8 },
  button: { flex: 1 },
});
