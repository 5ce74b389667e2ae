import { type DIContainerImpl, type Theme, untilLoaded } from '@zq-bc/ports';
import { lazy } from 'react';
import { LazyScrollView, Spared } from '~/app/components/lazy-section';
import { AnalyticsImpl } from './adapters/AnalyticsImpl';
import { BottomBarFactoryImpl } from './adapters/BottomBarFactoryImpl';
import { CameraPermissionImpl } from './adapters/CameraPermissionImpl';
import { DefaultLogger } from './adapters/DefaultLogger';
import { EnvironmentConfigImpl } from './adapters/EnvironmentConfigImpl';
import { FeatureFlagImpl } from './adapters/FeatureFlagImpl';
import { GalleryPermissionImpl } from './adapters/GalleryPermissionImpl';
import { ImagePickerCamera } from './adapters/ImagePickerCamera';
import { ImagePickerGallery } from './adapters/ImagePickerGallery';
import { KeyboardAvoidingViewFactoryImpl } from './adapters/KeyboardAvoidingViewFactoryImpl';
import { LocationImpl } from './adapters/LocationImpl';
import { LocationPermissionImpl } from './adapters/LocationPermissionImpl';
import { MockDocumentDatabase } from './adapters/MockDocumentDatabase';
import { NotificationPermissionImpl } from './adapters/NotificationPermissionImpl';
import { PBMDiscountControllerImpl } from './adapters/PBMDiscountControllerImpl';
import { CacheStoreImpl } from './cache/CacheStoreImpl';
import { ModuleLibFactory } from './ModuleLibFactory';
import { ModuleLoader } from './ModuleLoader';
import { loginFirst } from './navigation/loginFirst';
import { NavigatorImpl } from './navigation/NavigatorImpl';
import { OverlayNavFactory } from './navigation/OverlayNavFactory';
import { ScreenFactoryFactory } from './navigation/ScreenFactoryFactory';
import { ScreenGroups } from './navigation/ScreenGroups';
import { ScreenNavHookImpl } from './navigation/ScreenNavHookImpl';
import { StackNavFactory } from './navigation/StackNavFactory';
import { ApolloAdapter } from './networking/ApolloAdapter';
import { AxiosAdapter } from './networking/AxiosAdapter';
import { DefaultEndpointConfig } from './networking/DefaultEndpointConfig';
import { ErrorInterceptors, Interceptors } from './networking/Interceptors';
import { NotificationImpl } from './notifications/NotificationImpl';
import { ThemeFactory } from './theme/ThemeFactory';
import { ModulesWrapperProviderFactory } from './wrappers/ModulesWrapperProviderFactory';

declare module '@zq-bc/ports' {
  interface Registrations {
    ScreenGroups: ScreenGroups;
    ScreenFactoryFactory: ScreenFactoryFactory;
    OfferScreenFactoryFactory: ScreenFactoryFactory;
  }
}

/** Starts the package layer: lends the packages the host's services, loads them, and puts the host's wrappers on. */
export class AppProvider {
  private readonly loader: ModuleLoader;

  constructor(private readonly container: DIContainerImpl) {
    this.loader = new ModuleLoader(container);
  }

  static async execute(container: DIContainerImpl): Promise<void> {
    await new AppProvider(container).provideDependencies();
  }

  async provideDependencies(): Promise<void> {
    this.provideCoreDependencies();
    await this.provideLibDependencies();
    await this.provideWrapperDependencies();
  }

  provideCoreDependencies(): void {
    const screens = this.getScreenGroups();
    const endpoints = new DefaultEndpointConfig();
    this.container
      .single('ScreenGroups', () => screens)
      .single('ScreenFactoryFactory', () => this.getScreenFactoryFactory())
      .single('Navigator', () => new NavigatorImpl(screens))
      .single('NavigationMapWriter', () => screens)
      .single('ScreenNavHook', () => new ScreenNavHookImpl())
      .single('LoginFirst', () => loginFirst)
      .single('DIMapper', () => this.container)
      .single('DIContainer', () => this.container)
      .single('EndpointConfigMapper', () => endpoints)
      .single('EndpointConfig', () => endpoints)
      .single('InterceptorWriter', () => new Interceptors())
      .single('ErrorInterceptorWriter', () => new ErrorInterceptors())
      .single('Networking', () => this.getNetworking())
      .single('Networking.rest', () => new AxiosAdapter())
      .single('CacheStore', () => new CacheStoreImpl())
      .single('Logger', () => new DefaultLogger())
      .single('Theme', () => this.getTheme())
      .single('EnvironmentConfig', () => new EnvironmentConfigImpl())
      .single('FeatureFlag', () => new FeatureFlagImpl())
      .single('DocumentDatabase', () => new MockDocumentDatabase())
      .single('Analytics', () => new AnalyticsImpl())
      .single('Notifications', () => new NotificationImpl())
      .single('NotificationPermission', () => new NotificationPermissionImpl())
      .single('Locations', () => new LocationImpl())
      .single('LocationPermission', () => new LocationPermissionImpl())
      .single('Camera', () => new ImagePickerCamera())
      .single('CameraPermission', () => new CameraPermissionImpl())
      .single('Gallery', () => new ImagePickerGallery())
      .single('GalleryPermission', () => new GalleryPermissionImpl())
      // Before the packages: one that finds none takes it that it runs alone, and invents the laboratories' answers.
      .single('IPBMDiscountController', () => new PBMDiscountControllerImpl())
      .single('Svg', () => lazy(() => untilLoaded(() => import('react-native-svg'))))
      .single('PlacesMap', () => lazy(() => untilLoaded(() => import('./adapters/PlacesMap'))))
      .single('BottomSheet', () => {
        return lazy(async () => ({
          default: (await untilLoaded(() => import('~/app/components/bottom-sheet'))).BottomSheet,
        }));
      })
      .single('LazyScrollView', () => LazyScrollView)
      .single('Spared', () => Spared)
      .single('BottomBarFactory', () => new BottomBarFactoryImpl())
      .single('KeyboardAvoidingViewFactory', () => new KeyboardAvoidingViewFactoryImpl());
  }

  async provideLibDependencies(): Promise<void> {
    await this.loader.loadModules(new ModuleLibFactory().create());
  }

  async provideWrapperDependencies(): Promise<void> {
    await this.loader.loadWrappers(new ModulesWrapperProviderFactory().create());
  }

  getScreenGroups(): ScreenGroups {
    return new ScreenGroups()
      .setGroupInitialRoute('default', 'root')
      .setGroupInitialRoute('root', 'challenge/categories');
  }

  getScreenFactoryFactory(): ScreenFactoryFactory {
    return new ScreenFactoryFactory()
      .register('default', StackNavFactory)
      .register('root', StackNavFactory)
      .register('overlay', OverlayNavFactory);
  }

  /** Every build carries one of the two brands. */
  getTheme(): Theme {
    const brand = this.container.inject('EnvironmentConfig').getFlagName();
    return new ThemeFactory().create(brand.toUpperCase()) as Theme;
  }

  getNetworking(): ApolloAdapter {
    const environment = this.container.inject('EnvironmentConfig');
    return new ApolloAdapter(
      `${environment.getBaseUrl()}graphql`,
      this.container.inject('InterceptorWriter'),
      this.container.inject('ErrorInterceptorWriter'),
      {
        headers: { 'x-api-key': environment.getApiKey(), 'x-app-version': environment.getAppVersion() },
      },
    );
  }
}
