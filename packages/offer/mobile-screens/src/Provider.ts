import { AbstractDIProvider, lazyScreen, type ScreenComponent, ScreenInfo } from '@zq-bc/ports';

const OfferHomeScreen = lazyScreen(() => import('./screens').then(module => module.OfferHomeScreen));
const ActivatedOffersScreen = lazyScreen(() =>
  import('./screens').then(module => module.ActivatedOffersScreen),
);

/** Makes the home screen for the app's offers tab. */
class OfferHomeScreenComponentFactoryImpl {
  create = (): ScreenComponent => OfferHomeScreen;
}

/** Registers the screens of the offers. */
export class Provider extends AbstractDIProvider {
  provide(): void {
    this.provideScreens();
    this.provideFactories();
  }

  private provideScreens(): void {
    const loginFirst = this.mapper.inject('LoginFirst');
    this.mapper
      .inject('NavigationMapWriter')
      .addScreen(new ScreenInfo('offer/home', OfferHomeScreen, 'Ofertas', 'default', false))
      .addScreen(
        new ScreenInfo(
          'offer/activated-list',
          loginFirst(ActivatedOffersScreen),
          'Ofertas ativas',
          'default',
          false,
        ),
      );
  }

  private provideFactories(): void {
    this.mapper.single('OfferHomeScreenComponentFactory', () => new OfferHomeScreenComponentFactoryImpl());
  }
}
