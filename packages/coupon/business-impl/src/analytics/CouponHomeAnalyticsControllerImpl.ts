import type { CouponHomeAnalyticsController, CouponType, ECouponVariants } from '../../contracts';
import { CouponEvents } from './CouponEvents';
import { mapEventLabel } from './mapEventLabel';

const screen = '/Meus_Cupons';

/** The events of the customer's coupons. Those of a search for products bear the name of an added code. */
export class CouponHomeAnalyticsControllerImpl extends CouponEvents implements CouponHomeAnalyticsController {
  analyticsEventActiveCoupom(variant: ECouponVariants, type: CouponType): void {
    this.send('ativar_cupom', screen, 'cupom', `ativar_cupom_${mapEventLabel(variant, type)}`);
  }

  analyticsEventSeeRules(variant: ECouponVariants, type: CouponType): void {
    this.send('ver_regras_cupom', screen, 'cupom', `ver_regras_cupom_${mapEventLabel(variant, type)}`);
  }

  analyticsEventAssociate(screenName: string): void {
    this.send('adicionar_codigo_cupom', String(screenName), 'Adicionar_cupom', 'adicionar_cupom');
  }

  analyticsEventFindoProducts(variant: ECouponVariants, type: CouponType): void {
    const label = `buscar_produtos_${mapEventLabel(variant, type)}`;
    this.send('adicionar_codigo_cupom', screen, 'Adicionar_cupom', label);
  }
}
