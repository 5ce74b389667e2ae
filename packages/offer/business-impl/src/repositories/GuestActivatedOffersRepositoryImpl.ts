import type { CacheStore } from '@zq-bc/ports';
import type { GuestActivatedOffersRepository } from '../../contracts';

const GUEST_ACTIVATED_OFFERS_KEY = 'guestActivatedOffers';

export class GuestActivatedOffersRepositoryImpl implements GuestActivatedOffersRepository {
  /** Each change writes the whole list, so it waits for the one before. */
  private lastChange: Promise<void> = Promise.resolve();

  constructor(private readonly cache: CacheStore) {}

  async findGuestActivatedOffers(): Promise<string[]> {
    const stored = await this.cache.get<unknown>(GUEST_ACTIVATED_OFFERS_KEY);
    return Array.isArray(stored) ? stored : [];
  }

  addGuestActivatedOffer(code: string): Promise<void> {
    return this.change(codes => [...codes.filter(other => other !== code), code]);
  }

  removeGuestActivatedOffer(code: string): Promise<void> {
    return this.change(codes => codes.filter(other => other !== code));
  }

  private change(edit: (codes: string[]) => string[]): Promise<void> {
    const change = this.lastChange.then(async () => {
      await this.cache.set(GUEST_ACTIVATED_OFFERS_KEY, edit(await this.findGuestActivatedOffers()));
    });
    this.lastChange = change.catch(() => {});
    return change;
  }
}
