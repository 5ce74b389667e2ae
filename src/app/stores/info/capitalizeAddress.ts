import { capitalizeText } from '~/app/core/format';

/** Every word of an address with a capital, on each of its lines. The state's code at the end stays. */
export function capitalizeAddress(address: string): string {
  const text = address.replace(/\S+/g, word => capitalizeText(word));
  const [state] = /, [A-Z]{2}$/.exec(address) ?? [''];
  return text.slice(0, text.length - state.length) + state;
}
