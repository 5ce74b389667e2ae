const MASK = '***';

/**
 * What outside services may read of a record: how much, how it went and where, but not who, nor what somebody buys or
 * searches for. All other fields are masked until they are named here.
 */
const openName = new RegExp(
  `^(${[
    'kind|type|typename|status(code)?|success|errors?|message(type|duration)?|reason|internal_?code|path',
    'event(name)?|action|screen_?name|operation(name)?',
    'page|size|limit|offset|count|total|quantity|qty|installments',
    'city|state|uf|branch(stock)?id|numberorder|channel',
  ].join('|')})$`,
  'i',
);

/** An e-mail address, a CPF or a telephone number within a text. */
const personalText = /[\w.+*-]+@[\w-]+\.[\w.-]+|\b\d{3}\.?\d{3}\.?\d{3}-?\d{2}\b|\(\d{2}\) ?\d{4,5}-?\d{4}/g;

/** Longer texts are files, such as flyers. */
const LONGEST_TEXT = 10_000;

/** A text for customers or developers, without whom it names. */
export const maskText = (text: string): string => text.replace(personalText, MASK);

function maskValue(value: unknown, isOpen: boolean): unknown {
  if (typeof value === 'string' && value !== '') {
    return isOpen && value.length <= LONGEST_TEXT ? maskText(value) : MASK;
  }
  return typeof value === 'number' && !isOpen ? MASK : value;
}

/** A copy that may leave the app. It keeps its form, at any depth. */
export function maskSecrets(value: unknown, isOpen = false, around: object[] = []): unknown {
  if (value instanceof Error) return { name: value.name, message: maskText(value.message) };
  if (typeof value !== 'object' || value === null) return maskValue(value, isOpen);
  if (around.includes(value)) return undefined;
  const inside = [...around, value];
  if (Array.isArray(value)) return value.map(entry => maskSecrets(entry, isOpen, inside));
  const mask = ([name, part]: [string, unknown]) => [name, maskSecrets(part, openName.test(name), inside)];
  return Object.fromEntries(Object.entries(value).map(mask));
}
