import { brandContacts, brandOf, type EnvironmentConfig } from '@zq-bc/ports';
import type { ContactController } from '../../contracts';
import type { Contact } from '../model';

/** How customers reach their brand. */
export class ContactRepositoryImpl implements ContactController {
  constructor(private readonly environment: EnvironmentConfig) {}

  async getPhone(): Promise<Contact> {
    const { phone, phoneNumber } = this.ofBrand();
    return { content: phoneNumber, label: phone };
  }

  async getEmail(): Promise<Contact> {
    const { email } = this.ofBrand();
    return { content: email, label: email };
  }

  private ofBrand() {
    return brandContacts[brandOf(this.environment)];
  }
}
