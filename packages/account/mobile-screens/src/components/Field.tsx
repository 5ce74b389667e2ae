import { TextField, type TextFieldProps } from '@zq-bc/design-system';
import { use, useEffect, useLayoutEffect, useRef } from 'react';
import type { TextInputInstance } from 'react-native';
import { FormContext } from './useForm';

interface FieldProps extends TextFieldProps {
  /** What is wrong with the value, once the customer has been told to look. */
  problem?: string | false;
}

export function Field({ problem, ...props }: FieldProps) {
  const fields = use(FormContext)?.fields;
  const input = useRef<TextInputInstance>(null);
  const isWrong = useRef(false);
  useLayoutEffect(() => {
    isWrong.current = Boolean(problem);
  });
  useEffect(() => {
    const field = { isWrong: () => isWrong.current, focus: () => input.current?.focus() };
    fields?.add(field);
    return () => void fields?.delete(field);
  }, [fields]);
  return (
    <TextField
      fullWidth
      inputRef={input}
      error={Boolean(problem)}
      errorMessage={problem || undefined}
      {...props}
    />
  );
}
