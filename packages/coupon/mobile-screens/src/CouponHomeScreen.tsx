import { Button, useNotedStage } from '@zq-bc/design-system';
import { Message, useRefInject, useSubmission, useTask } from '@zq-bc/ports';
import type { MappedCoupon } from '@zq-bc-coupon/business-impl/contracts';
import { View } from 'react-native';
import { CodeField } from './components/CodeField';
import { CouponCard } from './components/CouponCard';
import { CouponScreen } from './components/CouponScreen';
import { useTold } from './components/useTold';

function HomeCoupon({ coupon }: { coupon: MappedCoupon }) {
  const items = useRefInject('CouponItemController');
  const analytics = useRefInject('CouponHomeAnalyticsController');
  const [isActivating, submit] = useSubmission();
  const { cds, couponVariant: variant, type, isActivated, buttonActiveLabel, itemLevel } = coupon;
  useNotedStage(isActivated);

  const activate = async () => {
    analytics.analyticsEventActiveCoupom(variant, type);
    await items.activateCoupon(cds, variant);
  };
  const findProducts = () => {
    analytics.analyticsEventFindoProducts(variant, type);
    items.findProucts(itemLevel?.cdProduto);
  };
  return (
    <CouponCard
      coupon={coupon}
      onSeeRules={() => analytics.analyticsEventSeeRules(variant, type)}
      action={
        <Button
          fullWidth
          size="small"
          styleType={isActivated ? 'conversion-secondary' : 'conversion'}
          label={buttonActiveLabel}
          accessibilityLabel={`${buttonActiveLabel}: ${coupon.title}`}
          loading={isActivating}
          onPress={isActivated ? findProducts : () => void submit(activate)}
        />
      }
    />
  );
}

/** The customer's coupons, and a field for the code of another one. */
export function CouponHomeScreen() {
  const home = useRefInject('CouponHomeController');
  const analytics = useRefInject('CouponHomeAnalyticsController');
  const { emptyCoupon } = useRefInject('ConstantsFactory').constants;
  const [told, notice] = useTold(home, useRefInject('CouponItemController'));
  const [loading, start] = useTask();
  const load = () => void start(() => home.get());
  useRefInject('ScreenNavHook').useFocusEffect(() => {
    if (!told?.coupons) load();
  }, []);

  const add = async (code: string) => {
    analytics.analyticsEventAssociate('/Meus_Cupons');
    await home.onAssociateInput(code);
  };
  return (
    <CouponScreen
      load={{ data: told?.coupons, error: told && !loading ? '' : undefined, loading, retry: load }}
      notice={notice}
      // With another coupon in the list, the field is done with its code.
      heading={told?.enableCouponInput ? <CodeField key={told.coupons?.length} onAdd={add} /> : <View />}
      whenEmpty={<Message symbol="zqicon-ticket-discount" text={emptyCoupon} />}
      renderItem={coupon => <HomeCoupon coupon={coupon} />}
    />
  );
}
