import { isForWholePurchase } from '@zq-bc-coupon/business-impl/contracts';
import { sendEvent } from '~/app/core/analytics';
import type { Coupon } from './CouponProvider';

/** Where a coupon's button was pressed: on its page, on the offers page, or on the sheet with its rules. */
export type CouponPlace = 'page' | 'offers' | 'sheet';

const ofPage = 'cupons_area_exclusiva';
const ofOffers = 'cupons_zivo';

const groupOf = (coupon: Coupon) => (isForWholePurchase(coupon) ? 'ZQ' : 'fornecedor');

function send(name: string, screenName: string, eventCategory: string, eventLabel: string): void {
  const event = { screenName, eventCategory, eventAction: 'clicou', eventLabel };
  sendEvent(name, event);
}

/** What analytics hears of the customer's coupons. */
export const couponEvents = {
  openedFromMenu: () => send('Cupom_desconto', 'menu_mais', 'area_exclusiva', 'area_exclusiv_menu_mais'),

  /** The customer has typed the code of another one. */
  added: () => send('Area_exclusiva', 'campo_inclusão_cupom', ofPage, 'cupom_fornecedor'),

  activated(coupon: Coupon, place: CouponPlace): void {
    const group = groupOf(coupon);
    if (place === 'offers') send('cupom_zivo', '/zivo', ofOffers, `ativar_cupom_${group}_zivo`);
    else if (place === 'sheet') send('cupom_zivo', '/zivo', ofOffers, `ativar_cupom_modal_${group}_zivo`);
    else send('Area_exclusiva', `card_cupom_${group}`, ofPage, `ativar_cupom_${group}`);
  },

  rulesOpened(coupon: Coupon, place: CouponPlace): void {
    const group = groupOf(coupon);
    if (place === 'page') {
      send('Area_exclusiva', `card_cupom_${group}`, ofPage, 'ver_regras_CF');
      return;
    }
    const label = isForWholePurchase(coupon) ? 'ZQ' : 'CF';
    send('cupom_zivo', `card_cupom_${label}`, ofOffers, `ver_regras_zivo_${label}`);
  },

  productSearched: () => send('Area_exclusiva', 'card_cupom_fornecedor', ofPage, 'buscar_produtos_CF'),

  productsSearched: () => send('Area_exclusiva', 'card_cupom_ZQ', ofPage, 'buscar_produtos_ZQ'),
};
