import { AnalyticsService } from '~/app/core/analytics';
import { Container } from '~/app/core/container';
import { FlashMessageService, FlashMessageType } from '~/app/core/messages';
import { Navigation } from '~/app/core/navigation';
import { UserProvider } from '~/app/core/session';
import { Localized } from '~/app/core/texts';
import { type Coupon, CouponProvider } from './CouponProvider';
import { isForProduct, isForWholePurchase } from './couponTexts';

/** Where a coupon's button was pressed: on its page, on the offers page, or on the sheet with its rules. */
export type CouponPlace = 'page' | 'offers' | 'sheet';

const groupOf = (coupon: Coupon) => (isForWholePurchase(coupon) ? 'ZQ' : 'fornecedor');

function send(name: string, screenName: string, eventCategory: string, eventLabel: string): void {
  const event = { screenName, eventCategory, eventAction: 'clicou', eventLabel };
  Container.get(AnalyticsService).sendEvent(name, event);
}

const ofPage = 'cupons_area_exclusiva';
const ofOffers = 'cupons_zivo';

function reportActivation(coupon: Coupon, place: CouponPlace): void {
  const group = groupOf(coupon);
  if (place === 'offers') send('cupom_zivo', '/zivo', ofOffers, `ativar_cupom_${group}_zivo`);
  else if (place === 'sheet') send('cupom_zivo', '/zivo', ofOffers, `ativar_cupom_modal_${group}_zivo`);
  else send('Area_exclusiva', `card_cupom_${group}`, ofPage, `ativar_cupom_${group}`);
}

export const couponEvents = {
  rulesOpened(coupon: Coupon, place: CouponPlace): void {
    const group = groupOf(coupon);
    if (place === 'page') {
      send('Area_exclusiva', `card_cupom_${group}`, ofPage, 'ver_regras_CF');
      return;
    }
    const label = isForWholePurchase(coupon) ? 'ZQ' : 'CF';
    send('cupom_zivo', `card_cupom_${label}`, ofOffers, `ver_regras_zivo_${label}`);
  },
};

/** What a coupon's button does. */
export class CouponUseCase {
  /** `closePage` closes the page that the coupon stands on. */
  constructor(private readonly closePage?: () => void) {}

  /** Activates a coupon, and tells whether that worked; one in force leads to what it can be used for. */
  async handleCoupon(coupon: Coupon, place: CouponPlace): Promise<boolean> {
    if (!coupon.isActivated) return this.activateCoupon(coupon, place);
    const skuString = isForProduct(coupon) ? coupon.itemLevel?.cdProduto : undefined;
    if (skuString) this.goToProductPage(skuString);
    else this.goToHomePage();
    return false;
  }

  /** The customer has typed the code of another one. */
  addCouponEvent = (): void => send('Area_exclusiva', 'campo_inclusão_cupom', ofPage, 'cupom_fornecedor');

  /** The customer comes from the More menu. */
  moreMenuEvent = (): void =>
    send('Cupom_desconto', 'menu_mais', 'area_exclusiva', 'area_exclusiv_menu_mais');

  private async activateCoupon(coupon: Coupon, place: CouponPlace): Promise<boolean> {
    const session = Container.get(UserProvider);
    const customer = session.getCustomerId();
    const activation = Container.get(CouponProvider).activateCoupon(coupon);
    const isDone = await activation.then(
      () => true,
      () => false,
    );
    // Whoever uses the app now didn't ask for it.
    if (customer !== session.getCustomerId()) return false;
    if (isDone) {
      reportActivation(coupon, place);
    } else {
      const message = Localized.strings.zivo.feedbackCoupon.errorActivated;
      FlashMessageService.show({ type: FlashMessageType.Error, message });
    }
    return isDone;
  }

  private goToHomePage(): void {
    send('Area_exclusiva', 'card_cupom_ZQ', ofPage, 'buscar_produtos_ZQ');
    Navigation.navigate('NewHomePage');
  }

  private goToProductPage(skuString: string): void {
    send('Area_exclusiva', 'card_cupom_fornecedor', ofPage, 'buscar_produtos_CF');
    this.closePage?.();
    Navigation.showModal('ProductDetailPage', { skuString });
  }
}
