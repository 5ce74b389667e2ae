import { SlotBanner } from '../ad-slots/SlotBanner';
import { toCategorySlug } from '../list-analytics/screenNames';
import type { TradeProvider } from '../trade';
import type { Category } from './CategoriesProvider';

const find = (trade: TradeProvider) => trade.findBannerMenu();

/** The banner at the foot of a category's list. */
export const BannerMenu = ({ category }: { category: Category }) => (
  <SlotBanner
    firebaseFlag="enable_admanager_slot_subcategory"
    find={find}
    placement="menu_retangpeq1_rodape"
    screenName={`/${toCategorySlug(category.label)}`}
  />
);
