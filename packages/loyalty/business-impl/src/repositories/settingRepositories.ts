import { brandContacts, type FeatureFlag, type FlagValue } from '@zq-bc/ports';
import type { BannerRepository, ContactLoyaltyRepository } from '../../contracts';

export class ContactLoyaltyRepositoryImpl implements ContactLoyaltyRepository {
  private readonly contacts;

  constructor(brand: string) {
    this.contacts = brandContacts[brand === 'CALMIQUOR' ? 'Calmiquor' : 'Calmitov'];
  }

  getPhone(): string {
    return this.contacts.phone;
  }

  getEmail(): string {
    return this.contacts.email;
  }
}

export class BannerRepositoryImpl implements BannerRepository {
  constructor(private readonly flags: FeatureFlag) {}

  async loadBanner(key: string): Promise<FlagValue> {
    return this.flags.get(key);
  }
}
