import { Field, type Form, LONGEST_PASSWORD, SHORTEST_PASSWORD } from '@zq-bc/ports';
import { longPassword, shortPassword } from './passwords';

export const noPassword = { password: '', confirmation: '' };
type NewPassword = typeof noPassword;

export const checkPassword = ({ password, confirmation }: NewPassword) => ({
  password:
    (password.length < SHORTEST_PASSWORD && shortPassword) ||
    (password.length > LONGEST_PASSWORD && longPassword),
  confirmation: confirmation !== password && 'As senhas não são iguais',
});

/** A new password, typed twice. */
export function PasswordPair({ label, form }: { label: string; form: Form<NewPassword> }) {
  const field = {
    secureTextEntry: true,
    autoCapitalize: 'none',
    autoComplete: 'new-password',
    textContentType: 'newPassword',
    passwordRules: `minlength: ${SHORTEST_PASSWORD}; maxlength: ${LONGEST_PASSWORD};`,
  } as const;
  return (
    <>
      <Field
        {...field}
        {...form.field('password')}
        label={label}
        helperText={`De ${SHORTEST_PASSWORD} a ${LONGEST_PASSWORD} caracteres`}
      />
      <Field {...field} {...form.field('confirmation')} label={`Repita a ${label.toLowerCase()}`} />
    </>
  );
}
