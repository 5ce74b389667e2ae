import type { ScreenComponent } from '@zq-bc/ports';

declare module '@zq-bc/ports' {
  interface Registrations {
    /** Makes the offers' home screen, which the app shows in its offers tab. */
    OfferHomeScreenComponentFactory: { create(): ScreenComponent };
  }
}
