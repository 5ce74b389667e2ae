const secretName =
  /password|senha|token|passcode|cvv|cardnumber|creditcardcode|(sms|auth|confirmation|validation)code|^(code|pin|otp)$/i;

/** Longer texts are files: photos of prescriptions, flyers. */
const LONGEST_TEXT = 10_000;

/** A copy that may leave the app: whatever bears a secret's name is masked, at any depth, and files stay out. */
export function maskSecrets(value: unknown, around: object[] = []): unknown {
  if (typeof value === 'string' && value.length > LONGEST_TEXT) return `${value.length} characters`;
  if (value instanceof Error) return { name: value.name, message: value.message };
  if (typeof value !== 'object' || value === null) return value;
  if (around.includes(value)) return undefined;
  const inside = [...around, value];
  if (Array.isArray(value)) return value.map(entry => maskSecrets(entry, inside));
  const entries = Object.entries(value).map(([name, part]) => {
    const isMasked = secretName.test(name) && part !== null && part !== undefined;
    return [name, isMasked ? '***' : maskSecrets(part, inside)];
  });
  return Object.fromEntries(entries);
}
