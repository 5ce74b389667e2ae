import { LoginGuard } from '~/app/components/login-guard';
import {
  AppPageNavigationType,
  type PageList,
  type PageLoader,
  type PageName,
  type PageOptions,
  page,
} from '~/app/core/page';
import { pageTitles } from '~/app/core/texts';
import type { ConfirmParams } from './cancellation/ConfirmOrderCancellationPage';
import type { ContactSacParams } from './cancellation/ContactSacPage';
import type { ErrorCancellationParams } from './cancellation/ErrorCancellationPage';
import type { DetailParams } from './detail/OrderDetailPage';
import type { FeedbackParams } from './feedback/FeedbackService';
import type { PixAlertParams } from './payment/PixConfirmationAlert';
import type { Order } from './state/Order';

declare module '~/app/core/page' {
  interface Pages {
    OrderListPage: undefined;
    OrderListPageThemed: undefined;
    OrderDetailPage: DetailParams;
    PixConfirmationAlert: PixAlertParams;
    ContactSacPage: ContactSacParams;
    ReasonOrderCancellationPage: { order?: Order };
    ConfirmOrderCancellationPage: ConfirmParams;
    CancelledOrderPage: { order?: Order };
    ErrorCancellationPage: ErrorCancellationParams;
    InfoChangeReturnPage: undefined;
    ContactPage: undefined;
    ChatBotPage: undefined;
    FeedbackBottomSheet: FeedbackParams;
  }
}

const { Overlay, Stack, TabBar } = AppPageNavigationType;
const loadList = () => import('./list/OrderListPage').then(module => module.OrderListPage);
const listOptions = {
  name: 'OrderListPageThemed',
  header: { showLogo: true, showShadowIOS: true },
} as const;

/** The orders tab. The same list also opens as a page of its own. */
export const ordersTab = page({ ...listOptions, navigation: TabBar }, loadList);

const guard = LoginGuard({ popOnUnauthorized: true });

export const OrderNavigation: PageList = {
  register: () => [
    page(
      {
        ...listOptions,
        navigation: Stack,
        topBar: { title: { text: pageTitles.orderList } },
        showBottomBar: true,
        deeplinkingAuth: true,
      },
      loadList,
      guard,
    ),
    page(
      {
        name: 'OrderDetailPage',
        navigation: Stack,
        topBar: { title: { text: pageTitles.orderDetail }, isVisibleCartButton: true },
        showBottomBar: true,
        deeplinkingAuth: true,
        deeplinkingRequiredParams: ['id'],
        deeplinkingParams: ['id'],
        deeplinkingParse: { id: Number },
      },
      () => import('./detail/OrderDetailPage'),
      guard,
    ),
    page(
      { name: 'PixConfirmationAlert', navigation: Overlay },
      () => import('./payment/PixConfirmationAlert'),
    ),
  ],
};

const step = <Name extends PageName>(
  name: Name,
  load: PageLoader<Name>,
  options: Omit<Partial<PageOptions>, 'name'> = {},
) =>
  page(
    {
      name,
      navigation: Stack,
      deeplinkingParams: [],
      ...options,
      topBar: { title: { text: pageTitles.cancellationOrder }, ...options.topBar },
    },
    load,
  );

export const CancellationNavigation: PageList = {
  register: () => [
    step('ContactSacPage', () => import('./cancellation/ContactSacPage')),
    step('ReasonOrderCancellationPage', () => import('./cancellation/ReasonOrderCancellationPage')),
    step('ConfirmOrderCancellationPage', () => import('./cancellation/ConfirmOrderCancellationPage')),
    step('CancelledOrderPage', () => import('./cancellation/CancelledOrderPage'), {
      topBar: { backButton: { visible: false }, hideBackButton: true },
    }),
    step('ErrorCancellationPage', () => import('./cancellation/ErrorCancellationPage'), {
      topBar: { hideBackButton: true },
      screenOptions: { gestureEnabled: false },
    }),
    step('InfoChangeReturnPage', () =>
      import('./cancellation/InfoChangeReturn').then(module => module.InfoChangeReturn),
    ),
  ],
};

export const ContactNavigation: PageList = {
  register: () => [
    page(
      {
        name: 'ContactPage',
        navigation: Stack,
        topBar: { title: { text: pageTitles.contact } },
        showBottomBar: true,
      },
      () => import('./contact/ContactPage'),
    ),
  ],
};

export const ChatBotNavigation: PageList = {
  register: () => [
    page(
      {
        name: 'ChatBotPage',
        navigation: Overlay,
        isWholePage: true,
        topBar: {
          title: { text: pageTitles.chat },
          leftButtons: [{ id: 'close', icon: 'icon.atomic.close' }],
        },
      },
      () => import('./chat/ChatBotPage'),
    ),
  ],
};

export const FeedbackNavigation: PageList = {
  register: () => [
    page(
      { name: 'FeedbackBottomSheet', navigation: Overlay, topBar: { statusBarWithOverlay: true } },
      () => import('./feedback/FeedbackBottomSheet'),
    ),
  ],
};
