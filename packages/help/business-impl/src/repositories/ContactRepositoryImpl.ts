import { brandContacts, brandOf, type EnvironmentConfig } from '@zq-bc/ports';
import type { ContactItem, ContactRepository } from '../../contracts';

export class ContactRepositoryImpl implements ContactRepository {
  constructor(private readonly environment: EnvironmentConfig) {}

  getContactItems(): Map<string, ContactItem> {
    const { phone, email } = brandContacts[brandOf(this.environment)];
    return new Map<string, ContactItem>([
      ['bc-strings-1', { label: phone, icon: 'PhoneIcon', type: 'phone' }],
      ['bc-strings-2', { label: email, icon: 'MailIcon', type: 'email' }],
    ]);
  }

  async getContactInfo(): Promise<string> {
    return 'Atendimento de Segunda a Domingo, das 7h às 21h.';
  }
}
