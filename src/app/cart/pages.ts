import { AppPageNavigationType, type PageList, page } from '~/app/core/page';

const accessAvailabilitySheet = page(
  { name: 'BottomSheetAccessAvailability', navigation: AppPageNavigationType.Overlay },
  () => import('./region/BottomSheetAccessAvailability').then(module => module.BottomSheetAccessAvailability),
);

export const CartNavigation: PageList = { register: () => [accessAvailabilitySheet] };
