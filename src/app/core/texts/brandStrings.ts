import { commonStrings, type Strings } from './commonStrings';
import { enjoyTheDiscount } from './groups/cart';

/** What a brand says differently; everything else comes from the common tree. */
type Overrides<T> = T extends readonly unknown[] | ((...values: never[]) => unknown)
  ? T
  : { [Key in keyof T]?: T[Key] extends object ? Overrides<T[Key]> : T[Key] };

function withOverrides<T extends object>(common: T, own: Overrides<T>): T {
  const result = { ...common } as Record<string, unknown>;
  for (const [key, value] of Object.entries(own)) {
    const shared = result[key];
    const isGroup = typeof value === 'object' && !Array.isArray(value);
    result[key] = isGroup ? withOverrides(shared as object, value as object) : value;
  }
  return result as T;
}

/** The common tree speaks for Calmiquor where the brands differ. */
export const calmiquorStrings: Strings = commonStrings;

const telephone = '0800 002 3030';
const email = 'atendimento@calmitov.example';

export const calmitovStrings: Strings = withOverrides(commonStrings, {
  contact: { phone: telephone, phoneNumber: telephone.replaceAll(' ', ''), email },
  forgotPassword: {
    form: { sacNumber: telephone, sacEmail: email },
    passwordRecoverySelectorPage: { contacts: { telephone, email } },
  },
  coupon: { enjoyTheDiscount: enjoyTheDiscount('Calmitov') },
  subscriptions: {
    termsAndConditions: { advantages: { exclusiveService: { email: 'assinatura@calmitov.example' } } },
  },
  zolt: { home: { cardTitle: 'Você e a Calmitov' } },
});
