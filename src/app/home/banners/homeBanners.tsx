/*
 * Binds SlotBanner to the top and the footer slot of the home page, each with its own flag and
 * placement.
 */
import { SlotBanner, type TradeProvider } from '~/app/catalogue/shared';

/**
 * Declared outside the components, so SlotBanner gets the same function on every render.
 */
const findTop = (trade: TradeProvider) => trade.findTopBanner();
const findFooter = (trade: TradeProvider) => trade.findFooterBanner();

export const HomePageTopBanner = () => (
  <SlotBanner
    find={findTop}
    firebaseFlag="enable_admanager_slot_buypage_top"
    placement="compra_retangpeq1_top"
    screenName="/home"
  />
);
export const HomePageFooterBanner = () => (
  <SlotBanner
    find={findFooter}
    firebaseFlag="enable_admanager_slot_buypage_footer"
    placement="compra_retangpeq1_rodape"
    screenName="/home"
  />
);
