import { useIsAboveKeyboard } from '@zq-bc/design-system';
import {
  cloneElement,
  type ReactElement,
  type ReactNode,
  type Ref,
  use,
  useImperativeHandle,
  useLayoutEffect,
  useRef,
  useState,
} from 'react';
import { type ScrollViewProps, View } from 'react-native';
import { LazyScrollView } from '../lazy-section';
import { FormContext } from './contexts';
import { FormField } from './FormField';
import { FormStore } from './FormStore';
import type { FormSubmitResult, ScrollViewRef, ViewRef } from './formTypes';

interface FormProps<Data> {
  /** Called at every submission, valid or not; `error` is empty when the form is valid. */
  onSubmit?: ((result: FormSubmitResult<Data>) => void) | null;
  /** Called when a field changes, comes or goes. */
  onChange?: () => void;
  ref?: Ref<FormHandle>;
  children?: ReactNode;
}

export type FormHandle = Pick<
  FormStore,
  | 'clear'
  | 'getFormData'
  | 'getFormDataWithoutValidation'
  | 'isTypedIn'
  | 'peek'
  | 'setState'
  | 'submit'
  | 'showField'
>;

// biome-ignore lint/suspicious/noExplicitAny: a form that doesn't name its data gives it as it is
function FormRoot<Data = Record<string, any>>({ onSubmit, onChange, ref, children }: FormProps<Data>) {
  const [form] = useState(() => new FormStore());
  useImperativeHandle(ref, () => form, [form]);
  useLayoutEffect(() => {
    form.onSubmit = onSubmit as FormStore['onSubmit'];
    form.onChange = onChange;
  }, [form, onSubmit, onChange]);
  return <FormContext value={form}>{children}</FormContext>;
}

interface Submitting {
  onTap?: () => void;
}

/** Makes the button inside it submit the form; the button's own action runs as well. */
function FormSubmit({ children }: { children: ReactElement<Submitting> }) {
  const form = use(FormContext);
  const onTap = () => {
    children.props.onTap?.();
    form?.submit();
  };
  return cloneElement(children, { onTap });
}

interface FormScrollProps extends ScrollViewProps {
  /** Keeps the focused input clear of the keyboard. */
  keyboardAware?: boolean;
  /** Leaves the position alone when a submission finds errors. */
  disableScrollTo?: boolean;
}

function FormScroll(props: FormScrollProps) {
  const { keyboardAware, disableScrollTo, contentContainerStyle, children, ...scroller } = props;
  const form = use(FormContext);
  const isClear = useIsAboveKeyboard();
  const view = useRef<ScrollViewRef>(null);
  const content = useRef<ViewRef>(null);

  useLayoutEffect(() => {
    if (!form || disableScrollTo) return;
    form.scroll = { view: view.current, content: content.current };
    return () => {
      form.scroll = null;
    };
  }, [form, disableScrollTo]);

  return (
    <LazyScrollView
      ref={view}
      keyboardShouldPersistTaps="handled"
      automaticallyAdjustKeyboardInsets={keyboardAware && !isClear}
      {...scroller}
      contentContainerStyle={{ flexGrow: 1 }}
    >
      <View ref={content} style={contentContainerStyle}>
        {children}
      </View>
    </LazyScrollView>
  );
}

export const Form = Object.assign(FormRoot, { Field: FormField, Submit: FormSubmit, Scroll: FormScroll });
