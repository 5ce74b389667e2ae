import { useSubmission } from '@zq-bc/ports';
import { useCallback, useEffect, useState } from 'react';
import { CartProvider } from '~/app/core/cart';
import { Container } from '~/app/core/container';
import { RequestFailure } from '~/app/core/graphql';
import { captureException } from '~/app/core/logging';
import { FlashMessageService, FlashMessageType, showError } from '~/app/core/messages';
import { Navigation } from '~/app/core/navigation';
import type { PageProps } from '~/app/core/page';
import { useRetryOnReturn } from '~/app/core/query';
import { useContainer } from '~/app/core/StateContainer';
import { useCustomer } from '~/app/core/session';
import { Localized } from '~/app/core/texts';
import { LoginInvitation } from '../card/LoginInvitation';
import { CouponHomeTemplate } from './CouponHomeTemplate';
import { CouponProvider } from './CouponProvider';
import { couponEvents } from './couponEvents';

export interface CouponPageParams {
  /** The checkout wants a coupon for the cart, to be delivered to this postal code. */
  cart?: boolean;
  zipCode?: string;
  /** Called once a typed code holds for the cart. */
  onSuccessCouponMage?: () => void;
}

const showSuccess = (message: string) =>
  FlashMessageService.show({ type: FlashMessageType.Success, message });

/** The customer's coupons, and a field for the code of another one. */
export function HomeCouponPage({ route }: PageProps<'Meus Cupons'>) {
  const { cart = false, zipCode, onSuccessCouponMage } = route.params ?? {};
  const { coupons, fetch, showCouponHeader } = useContainer(CouponProvider, state => state);
  const isGuest = useCustomer() === null;
  const [code, setCode] = useState('');
  const [isAdding, submit] = useSubmission();
  const { activatedCouponFilter } = Container.get(CouponProvider);

  const load = useCallback(() => {
    Container.get(CouponProvider).fetchCoupons(cart).catch(captureException);
  }, [cart]);
  useEffect(load, [load]);
  const hasFailed = Boolean(fetch.error) && coupons.length === 0;
  useRetryOnReturn(hasFailed && load);

  const applyToCart = async () => {
    const { error } = await Container.get(CartProvider).applyCoupon(code, zipCode, 'add-cart-coupon');
    if (error) {
      if (!error.isForNobody) showError(error.message);
      return;
    }
    if (Navigation.close(route.key)) onSuccessCouponMage?.();
    showSuccess(Localized.strings.coupon.couponActivated);
  };

  /** A code that is none of the customer's own may still hold for the cart. */
  const add = async () => {
    const { couponAdd, invalidCoupon } = Localized.strings.coupon;
    let isInForce: boolean;
    try {
      isInForce = await Container.get(CouponProvider).associateCoupon(code, cart);
    } catch (error) {
      // Without a session or an answer nothing is known of the code, and the customer has heard of it.
      if (error instanceof RequestFailure && (error.isForNobody || !error.isRefusal)) return;
      if (cart) await applyToCart();
      else showError(invalidCoupon);
      return;
    }
    couponEvents.added();
    if (cart && !isInForce) {
      await applyToCart();
      return;
    }
    setCode('');
    showSuccess(couponAdd);
  };
  const handleAdd = () => {
    if (code.trim()) submit(add).catch(captureException);
    else showError(Localized.strings.coupon.typeTheCoupon);
  };

  if (isGuest) return <LoginInvitation />;
  return (
    <CouponHomeTemplate
      coupons={cart ? activatedCouponFilter(coupons) : coupons}
      loading={fetch.loading && coupons.length === 0 && !isAdding}
      hasFailed={hasFailed}
      onRetry={load}
      showHeader={showCouponHeader}
      valueCouponMage={code}
      onChangeTextCouponMage={setCode}
      onTapAddCouponMage={handleAdd}
      isLoadingCouponMage={isAdding}
      emptyText={cart && coupons.length > 0 ? Localized.strings.coupon.noneActive : undefined}
    />
  );
}
