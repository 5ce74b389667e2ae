import { type Navigator, Results } from '@zq-bc/ports';
import type { DataPrivacyRepository } from '../../contracts';

/** Base of the controllers that ask for consents. */
export abstract class ConsentController<Result> extends Results<Result> {
  constructor(
    protected readonly consents: DataPrivacyRepository,
    private readonly navigator: Navigator,
  ) {
    super();
  }

  navigateToLegalTextScreen(contentId: string): void {
    this.navigator.navigate('account/lgpd/legal-text-screen', { contentId });
  }

  navigateToDataPrivacySuccessScreen(): void {
    this.navigator.endFlow(
      this.navigator.topKey(),
      ['account/lgpd/data-privacy-onboarding-screen', 'account/lgpd/edit-privacy-screen'],
      'account/lgpd/data-privacy-success',
    );
  }

  goBack(): void {
    this.navigator.goBack();
  }
}
