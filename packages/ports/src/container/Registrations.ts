import type { ComponentType, ReactNode, Ref } from 'react';
import type { ScrollViewInstance, ScrollViewProps } from 'react-native';
import type { NavigationMapWriter, Navigator, ScreenNavHook } from '../navigation/Navigator';
import type { ScreenComponent } from '../navigation/ScreenInfo';
import type { EndpointConfig } from '../networking/EndpointConfig';
import type { ErrorInterceptor, InterceptorList, RequestInterceptor } from '../networking/interceptors';
import type { Networking } from '../networking/Networking';
import type {
  Analytics,
  BottomBarFactory,
  BottomSheetProps,
  CacheStore,
  DocumentDatabase,
  EnvironmentConfig,
  FeatureFlag,
  KeyboardAvoidingViewFactory,
  Logger,
  Notifications,
  SvgComponent,
} from '../services/host';
import type {
  AccountNavigation,
  CarrinhoRepository,
  CartButtonController,
  CartController,
  CartMedicationRepository,
  CartNavigation,
  CartRepository,
  CatalogNavigationController,
  ChatNavigation,
  DeliveryPlace,
  HomeController,
  LgpdConsentsRepository,
  MoreMenuNavigation,
  OfferController,
  StoreActions,
} from '../services/hostFeatures';
import type {
  Camera,
  CameraFactory,
  Gallery,
  LocationPermission,
  Locations,
  NotificationPermission,
  PhotoPermission,
  PlacesMapProps,
} from '../services/phone';
import type { Theme } from '../services/theme';
import type { DIContainerImpl } from './DIContainerImpl';

/**
 * What is registered under each name. These are the host's own services; a package adds its names where it
 * declares them:
 *
 *     declare module '@zq-bc/ports' {
 *       interface Registrations {
 *         HelpController: HelpController;
 *       }
 *     }
 */
export interface Registrations {
  Navigator: Navigator;
  NavigationMapWriter: NavigationMapWriter;
  ScreenNavHook: ScreenNavHook;
  DIMapper: DIContainerImpl;
  DIContainer: DIContainerImpl;
  CacheStore: CacheStore;
  EndpointConfigMapper: EndpointConfig;
  EndpointConfig: EndpointConfig;
  Networking: Networking;
  'Networking.rest': Networking;
  InterceptorWriter: InterceptorList<RequestInterceptor>;
  ErrorInterceptorWriter: InterceptorList<ErrorInterceptor>;
  Logger: Logger;
  Theme: Theme;
  EnvironmentConfig: EnvironmentConfig;
  FeatureFlag: FeatureFlag;
  Analytics: Analytics;
  DocumentDatabase: DocumentDatabase;
  Notifications: Notifications;
  NotificationPermission: NotificationPermission;
  Locations: Locations;
  LocationPermission: LocationPermission;
  Camera: Camera;
  CameraFactory: CameraFactory;
  CameraPermission: PhotoPermission;
  Gallery: Gallery;
  GalleryPermission: PhotoPermission;
  Svg: SvgComponent;
  BottomBarFactory: BottomBarFactory;
  KeyboardAvoidingViewFactory: KeyboardAvoidingViewFactory;
  /** Has a customer log in before they see the screen, which may keep what was typed when a session ends. */
  LoginFirst: (screen: ScreenComponent, keepsInput?: boolean) => ScreenComponent;
  /** What a screen of the group "overlay" shows its content in. */
  BottomSheet: ComponentType<BottomSheetProps>;
  PlacesMap: ComponentType<PlacesMapProps>;
  LazyScrollView: ComponentType<ScrollViewProps & { ref?: Ref<ScrollViewInstance> }>;
  /** Around what keeps nothing of its own, in a "LazyScrollView": it goes from a covered screen and leaves its room. */
  Spared: ComponentType<{ children: ReactNode }>;

  HomeController: HomeController;
  MoreMenuNavigation: MoreMenuNavigation;
  AccountNavigation: AccountNavigation;
  OfferController: OfferController;
  CatalogNavigationController: CatalogNavigationController;
  CarrinhoRepository: CarrinhoRepository;
  CartButtonController: CartButtonController;
  CartNavigation: CartNavigation;
  CartController: CartController;
  CartRepository: CartRepository;
  CartMedicationRepository: CartMedicationRepository;
  LgpdConsentsRepository: LgpdConsentsRepository;
  StoreActions: StoreActions;
  ChatNavigation: ChatNavigation;
  DeliveryPlace: DeliveryPlace;
}

export type RegistrationName = keyof Registrations;
