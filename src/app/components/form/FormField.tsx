import {
  type ReactNode,
  type Ref,
  use,
  useEffect,
  useId,
  useImperativeHandle,
  useLayoutEffect,
  useRef,
  useState,
} from 'react';
import { View } from 'react-native';
import { useContainer } from '~/app/core/StateContainer';
import { InputLabel } from '../typography';
import {
  ChoiceContext,
  FieldLabelContext,
  FieldNoteContext,
  FormContext,
  FormFieldContext,
} from './contexts';
import { FieldStore } from './FieldStore';
import { captionText, FormFieldCaption } from './FormFieldCaption';
import type { FieldSettings, ViewRef } from './formTypes';

export interface FormFieldProps extends FieldSettings {
  label?: string;
  /** A hint under the field while it has no error. */
  validationPlaceholder?: string;
  /** Gives the screen the field, for `clear()` and the like. */
  fieldRef?: Ref<FieldStore>;
  children?: ReactNode;
}

/**
 * One value of a form with its label, its inputs and its errors. A change draws this field's inputs anew and
 * nothing else of the form.
 */
export function FormField({ label, validationPlaceholder, fieldRef, children, ...settings }: FormFieldProps) {
  const form = use(FormContext);
  const [field] = useState(() => new FieldStore(settings));
  const state = useContainer(field, all => all);
  const frame = useRef<ViewRef>(null);
  const id = useId();
  const [isChoice, setChoice] = useState(false);
  const [joinChoice] = useState(() => () => setChoice(true));

  useLayoutEffect(() => field.follow(settings));
  useImperativeHandle(fieldRef, () => field, [field]);
  useEffect(() => {
    field.frame = frame.current;
    form?.register(field);
    return () => form?.unregister(field);
  }, [form, field]);
  // A field that `KeptFields` hides would leave the keyboard open. Its input can be told only before it has gone.
  // biome-ignore lint/correctness/useExhaustiveDependencies: hidden fields have no form
  useLayoutEffect(() => {
    const { input } = field;
    return () => input?.blur();
  }, [form, field]);

  const canFail = Boolean(settings.validators?.length || settings.externalErrors || validationPlaceholder);
  const texts = { errors: state.errors, validationPlaceholder };
  const content = (
    <FormFieldContext value={state}>
      <View ref={frame} {...(isChoice && { role: 'radiogroup', 'aria-label': label })}>
        {label && <InputLabel hasError={state.errors.length > 0}>{label}</InputLabel>}
        <ChoiceContext value={joinChoice}>
          <FieldNoteContext value={{ id, text: captionText(texts) }}>{children}</FieldNoteContext>
        </ChoiceContext>
        <FormFieldCaption id={id} {...texts} keepsRoom={canFail} />
      </View>
    </FormFieldContext>
  );
  return label ? <FieldLabelContext value={label}>{content}</FieldLabelContext> : content;
}
