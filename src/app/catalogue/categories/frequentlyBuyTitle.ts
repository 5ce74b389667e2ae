import { Container } from '~/app/core/container';
import { RemoteConfigService } from '~/app/core/remote-config';
import { Localized } from '~/app/core/texts';
import { type Category, categoryMyDrugstoreId } from './CategoriesProvider';

/** What the list of often bought products is called, here and everywhere else. */
export const stringTitleFrequentlyBuyCarousel = (): string =>
  Container.get(RemoteConfigService).getString('string_title_frequently_buy_carousel') ||
  Localized.strings.components.cardFrequentlyBuy.titleHeaderPage;

export const labelOf = ({ id, label }: Category): string =>
  id === categoryMyDrugstoreId ? stringTitleFrequentlyBuyCarousel() : label;
