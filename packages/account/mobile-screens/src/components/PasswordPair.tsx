import { Field } from './Field';
import { LONGEST_PASSWORD, SHORTEST_PASSWORD, shortPassword } from './passwords';

export interface NewPassword {
  password: string;
  confirmation: string;
}

export const isGoodPair = ({ password, confirmation }: NewPassword) =>
  password.length >= SHORTEST_PASSWORD && password === confirmation;

interface PasswordPairProps {
  label: string;
  value: NewPassword;
  onChange: (value: NewPassword) => void;
  isChecked: boolean;
}

/** A new password, typed twice. */
export function PasswordPair({ label, value, onChange, isChecked }: PasswordPairProps) {
  const { password, confirmation } = value;
  const field = { secureTextEntry: true, autoCapitalize: 'none', maxLength: LONGEST_PASSWORD } as const;
  return (
    <>
      <Field
        {...field}
        label={label}
        value={password}
        helperText={`De ${SHORTEST_PASSWORD} a ${LONGEST_PASSWORD} caracteres`}
        onChangeText={text => onChange({ ...value, password: text })}
        problem={isChecked && password.length < SHORTEST_PASSWORD && shortPassword}
      />
      <Field
        {...field}
        label={`Repita a ${label.toLowerCase()}`}
        value={confirmation}
        onChangeText={text => onChange({ ...value, confirmation: text })}
        problem={isChecked && confirmation !== password && 'As senhas não são iguais'}
      />
    </>
  );
}
