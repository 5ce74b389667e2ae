import { type Navigator, NotFoundError } from '@zq-bc/ports';
import type { UserRepository } from '@zq-bc-account/business-impl/contracts';
import type {
  BannerController,
  BannerObserver,
  BannerRepository,
  ContactLoyaltyController,
  ContactLoyaltyRepository,
  FaqController,
  FaqItem,
  FaqObserver,
  FaqRepository,
  LoyaltyBanner,
  RegulationLoyaltyController,
  RegulationLoyaltyRepository,
  RegulationObserver,
} from '../../contracts';
import { ObserverSlot } from './ObserverSlot';

export class FaqControllerImpl implements FaqController {
  private readonly observer = new ObserverSlot<FaqObserver>();

  constructor(
    private readonly navigator: Navigator,
    private readonly repository: FaqRepository,
    private readonly users: UserRepository,
  ) {}

  subscribeFaqReducer = (observer: FaqObserver) => this.observer.set(observer);
  unsubscribeFaqReducer = () => this.observer.set();

  async getFaq(): Promise<void> {
    await this.observer.ask(
      async () => {
        const { token } = await this.users.getCurrentUser();
        return (await this.repository.getFaq(token)).getZoltFaqs ?? [];
      },
      (observer, items) => observer.onFaqSuccess(items),
      observer => observer.onFaqError([]),
    );
  }

  goDetails({ answer, question }: FaqItem): void {
    this.navigator.navigate('loyalty/faq-details', { answer, question });
  }
}

export class RegulationLoyaltyControllerImpl implements RegulationLoyaltyController {
  private readonly observer = new ObserverSlot<RegulationObserver>();

  constructor(private readonly repository: RegulationLoyaltyRepository) {}

  subscribeRegulationState = (observer: RegulationObserver) => this.observer.set(observer);
  unsubscribeRegulationState = () => this.observer.set();

  async listTerms(): Promise<void> {
    await this.observer.ask(
      () => this.repository.listTerms(),
      (observer, text) => observer.onRegulationSuccess(text),
      observer => observer.onRegulationError(null),
    );
  }
}

export class ContactLoyaltyControllerImpl implements ContactLoyaltyController {
  constructor(
    private readonly repository: ContactLoyaltyRepository,
    private readonly navigator: Navigator,
  ) {}

  getPhone = () => this.repository.getPhone();
  getEmail = () => this.repository.getEmail();
  goBack = () => this.navigator.goBack();
}

export class BannerControllerImpl implements BannerController {
  private readonly observer = new ObserverSlot<BannerObserver>();

  constructor(private readonly repository: BannerRepository) {}

  subscribeState = (observer: BannerObserver) => this.observer.set(observer);
  unsubscribeState = () => this.observer.set();

  async getBanner(): Promise<void> {
    await this.observer.ask(
      async () => {
        const { asString } = await this.repository.loadBanner('banner_zolt');
        if (!asString) throw new NotFoundError();
        const { image, link, origin }: LoyaltyBanner = JSON.parse(asString);
        return { image, link, origin };
      },
      (observer, banner) => observer.onBannerSuccess(banner),
      observer => observer.onBannerError(null),
    );
  }
}
