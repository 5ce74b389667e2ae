import { report } from './events';

/** The marketing service's own messages, addressed by the customer's contact key. */
export function setContactKey(contactKey: string): void {
  report('marketing-cloud', { contactKey });
}

export function setPushEnabled(isEnabled: boolean): void {
  report('marketing-cloud', { isPushEnabled: isEnabled });
}

export function setAttribute(name: string, value: string): void {
  report('marketing-cloud', { attribute: name, value });
}

export function clearAttribute(name: string): void {
  report('marketing-cloud', { attribute: name, value: null });
}
