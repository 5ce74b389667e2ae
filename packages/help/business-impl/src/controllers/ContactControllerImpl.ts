import type { ContactController, ContactItem, ContactRepository } from '../../contracts';

export class ContactControllerImpl implements ContactController {
  constructor(private readonly repository: ContactRepository) {}

  getContactItems(): Map<string, ContactItem> {
    return this.repository.getContactItems();
  }

  getContactInfo(): Promise<string> {
    return this.repository.getContactInfo('contact_available_hours_text');
  }

  action({ type, label }: Pick<ContactItem, 'label' | 'type'>): string {
    const scheme = type === 'phone' ? 'tel' : 'mailto';
    return `${scheme}:${label}`.replace(/\s/g, '');
  }
}
