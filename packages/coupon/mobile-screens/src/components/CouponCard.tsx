import { BottomSheet, Button, Icon } from '@zq-bc/design-system';
import { BrandText, ScreenTitle, useRefInject } from '@zq-bc/ports';
import { ECouponVariants, type MappedCoupon } from '@zq-bc-coupon/business-impl/contracts';
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';

interface RulesProps {
  coupon: MappedCoupon;
  show: boolean;
  onClose: () => void;
}

function Rules({ coupon, show, onClose }: RulesProps) {
  const texts = useRefInject('ConstantsFactory').constants;
  return (
    <BottomSheet show={show} closable={false} accessibilityLabel={texts.couponDetails} onClose={onClose}>
      <View style={styles.rules}>
        <ScreenTitle size={20}>{texts.couponDetails}</ScreenTitle>
        <BrandText size={16}>{coupon.title}</BrandText>
        <BrandText isHeading size={16}>
          {texts.rules}
        </BrandText>
        {coupon.rules?.map(rule => (
          <BrandText size={14} key={rule}>{`• ${rule}`}</BrandText>
        ))}
        <BrandText isHeading size={16}>
          {texts.termOfUse}
        </BrandText>
        <BrandText size={14}>{coupon.validity}</BrandText>
        <Button fullWidth styleType="secondary" label={texts.close} onPress={onClose} />
      </View>
    </BottomSheet>
  );
}

interface CouponCardProps {
  coupon: MappedCoupon;
  onSeeRules?: () => void;
  /** What to do with the coupon, beside its rules. */
  action?: ReactNode;
}

export function CouponCard({ coupon, onSeeRules, action }: CouponCardProps) {
  const theme = useRefInject('Theme');
  const { seeDetails } = useRefInject('ConstantsFactory').constants;
  const [areRulesShown, setRulesShown] = useState(false);
  const { isActivated, statusFlagLabel, exclusiveLabel, title, validity, couponVariant } = coupon;
  const isPrime = couponVariant === ECouponVariants.prime;
  const border = theme.get(isActivated ? 'colors.globalPositivePure' : 'colors.globalBackground300');
  const open = () => {
    setRulesShown(true);
    onSeeRules?.();
  };
  return (
    <View style={[styles.card, { borderColor: border }, isPrime && styles.prime]}>
      <View style={styles.flags}>
        <BrandText
          isStrong
          size={12}
          color={isActivated ? 'colors.globalPositivePure' : 'colors.globalContent700'}
        >
          {statusFlagLabel}
        </BrandText>
        {exclusiveLabel ? (
          <BrandText isStrong size={12} color="colors.globalBrand500">
            {exclusiveLabel}
          </BrandText>
        ) : null}
      </View>
      <View style={styles.title}>
        <Icon
          symbol={isPrime ? 'zqicon-diamond' : 'zqicon-ticket-discount'}
          size="medium"
          color={theme.get('colors.globalBrand500')}
        />
        <View style={styles.grow}>
          <BrandText isStrong size={16}>
            {title}
          </BrandText>
          <BrandText size={12} color="colors.globalContent700">
            {validity}
          </BrandText>
        </View>
      </View>
      <View style={styles.buttons}>
        <View style={styles.grow}>
          <Button
            fullWidth
            size="small"
            styleType="ghost"
            label={seeDetails}
            accessibilityLabel={`${seeDetails}: ${title}`}
            onPress={open}
          />
        </View>
        {action && <View style={styles.grow}>{action}</View>}
      </View>
      <Rules coupon={coupon} show={areRulesShown} onClose={() => setRulesShown(false)} />
    </View>
  );
}

const styles = StyleSheet.create({
  card: { gap: 12, padding: 16, borderWidth: 1, borderRadius: 8 },
  prime: { backgroundColor: '#FEF8EE' },
  flags: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', gap: 8 },
  title: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  grow: { flex: 1 },
  buttons: { flexDirection: 'row', gap: 8 },
  rules: { gap: 12 },
});
