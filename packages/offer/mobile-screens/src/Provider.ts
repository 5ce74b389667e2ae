import { AbstractDIProvider, addScreens, lazyScreen, type ScreenComponent } from '@zq-bc/ports';

const load = () => import('./screens');
const OfferHomeScreen = lazyScreen(async () => (await load()).OfferHomeScreen);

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
    addScreens(
      this.mapper,
      load,
      [
        ['offer/home', 'OfferHomeScreen', 'Ofertas'],
        ['offer/activated-list', 'ActivatedOffersScreen', 'Ofertas ativas', { isForCustomers: true }],
      ],
      { hasOwnHeader: true },
    );
  }

  private provideFactories(): void {
    this.mapper.single('OfferHomeScreenComponentFactory', () => new OfferHomeScreenComponentFactoryImpl());
  }
}
