import { TextField, type TextFieldProps } from '@zq-bc/design-system';
import { use, useEffect, useLayoutEffect, useRef } from 'react';
import type { TextInputInstance } from 'react-native';
import { FormContext, type FormField } from './useForm';

export interface FieldProps extends TextFieldProps {
  /** What is wrong with the value, once the customer has been told to look. */
  problem?: string | false;
}

/** The keyboard's submit key leads to the next field, and from the last one on. */
export function Field({ problem, ...props }: FieldProps) {
  const { fields, onSubmit } = use(FormContext) ?? {};
  const self = useRef<FormField>(null);
  const input = useRef<TextInputInstance>(null);
  const isWrong = useRef(false);
  useLayoutEffect(() => {
    isWrong.current = Boolean(problem);
  });
  const isDisabled = Boolean(props.disabled);
  useEffect(() => {
    if (isDisabled) return;
    const field = { isWrong: () => isWrong.current, focus: () => input.current?.focus() };
    self.current = field;
    fields?.add(field);
    return () => void fields?.delete(field);
  }, [fields, isDisabled]);
  const goOn = () => {
    const all: (FormField | null)[] = [...(fields ?? [])];
    const next = all[all.indexOf(self.current) + 1];
    if (next) next.focus();
    else onSubmit?.();
  };
  return (
    <TextField
      fullWidth
      inputRef={input}
      error={Boolean(problem)}
      errorMessage={problem || undefined}
      onSubmitEditing={goOn}
      {...props}
    />
  );
}
