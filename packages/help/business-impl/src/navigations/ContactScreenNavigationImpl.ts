import type { Navigator } from '@zq-bc/ports';

export class ContactScreenNavigationImpl {
  constructor(private readonly navigator: Navigator) {}

  navigate(): void {
    this.navigator.addToStack('help/contact-page');
  }
}
