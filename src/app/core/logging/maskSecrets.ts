const MASK = '***';

const secretName =
  /password|senha|token|passcode|cvv|cardnumber|creditcardcode|(sms|auth|confirmation|validation)code|^(code|pin|otp)$/i;

/** Prescriptions, with the photos and the patients on them. */
const prescriptionName = /^(controlledinfos|prescriptions?|recipe(base64)?(attach)?|base64)$/i;

/** What tells who somebody is, or where they live, wherever it stands. */
const personalName = new RegExp(
  `^(${[
    'cpf|rg|document|username|identify|validationvalue|birthdate|dateofbirth(day)?',
    '(hatched)?e?mail|contact|(mobile)?phones?|(old)?phone(mobile|residential|number)|telephone|telefone|whatsapp',
    '(customer|owner|holder|receiver|thirdparty)name',
    'street|district|neighborhood|complement|zipcode|cep|latitude|longitude',
  ].join('|')})$`,
  'i',
);

/** Products, shops and orders have these too. They are personal in the record of a person or of an address. */
const sharedName = /^(name|number)$/i;
const personsRecord = /user|customer|patient|caregiver|holder|receiver/i;

/** These have addresses and telephones that everybody may know. */
const shopsRecord = /(store|seller)s?$/i;

/** An e-mail address, a CPF or a telephone number within a text. */
const personalText = /[\w.+*-]+@(?!\dx)[\w-]+\.[\w.-]+|\b\d{3}\.?\d{3}\.?\d{3}-?\d{2}\b/g;

/** Longer texts are files, such as flyers. */
const LONGEST_TEXT = 10_000;

function maskText(text: string): string {
  if (text.startsWith('data:')) return MASK;
  return text.length > LONGEST_TEXT ? `${text.length} characters` : text.replace(personalText, MASK);
}

/** Says for a record which of its fields are masked. A switch or a consent tells nothing of anybody. */
function masker(record: object, name: string, isShops: boolean) {
  const isPersons =
    !isShops && (personsRecord.test(name) || Object.keys(record).some(key => personalName.test(key)));
  return (key: string, value: unknown): boolean => {
    if (value === null || value === undefined || typeof value === 'boolean') return false;
    if (secretName.test(key) || prescriptionName.test(key)) return true;
    return isPersons && String(value).length > 1 && (personalName.test(key) || sharedName.test(key));
  };
}

/**
 * A copy that may leave the app: secrets, prescriptions and what tells who a customer is are masked, at any depth, and
 * files stay out.
 */
export function maskSecrets(value: unknown, name = '', around: object[] = [], isShops = false): unknown {
  if (typeof value === 'string') return maskText(value);
  if (value instanceof Error) return { name: value.name, message: maskText(value.message) };
  if (typeof value !== 'object' || value === null) return value;
  if (around.includes(value)) return undefined;
  const inside = [...around, value];
  const isOfShops = isShops || shopsRecord.test(name);
  if (Array.isArray(value)) return value.map(entry => maskSecrets(entry, name, inside, isOfShops));
  const isMasked = masker(value, name, isOfShops);
  const mask = ([key, part]: [string, unknown]) => [
    key,
    isMasked(key, part) ? MASK : maskSecrets(part, key, inside, isOfShops),
  ];
  return Object.fromEntries(Object.entries(value).map(mask));
}
