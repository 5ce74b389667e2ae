import { type AccessibilityProps, Platform, type TextInputProps } from 'react-native';

/** Lets screen readers read the text under a control together with the control. */
export function describedBy(id: string, text?: string): AccessibilityProps {
  if (!text) return {};
  return Platform.OS === 'web'
    ? ({ 'aria-describedby': id } as AccessibilityProps)
    : { accessibilityHint: text };
}

type NamedField = Pick<TextInputProps, 'accessibilityLabel' | 'value' | 'placeholder' | 'secureTextEntry'>;

/** The same for a field. Android reads what stands in it, be it a blank, in place of its name, so there the text begins with that. */
export function fieldDescribedBy(
  id: string,
  text: string | undefined,
  field: NamedField,
): AccessibilityProps {
  const { accessibilityLabel: name, value, placeholder, secureTextEntry } = field;
  const shown = value || placeholder;
  const isNameless = Platform.OS === 'android' && !secureTextEntry && Boolean(shown) && shown !== name;
  // What equals the label isn't read, hence the full stop.
  return name && isNameless
    ? { accessibilityHint: text ? `${name}. ${text}` : `${name}.` }
    : describedBy(id, text);
}

/** Names a field that has no text under it. */
export const fieldNamed = (
  accessibilityLabel: string | undefined,
  field: NamedField,
): AccessibilityProps => ({
  accessibilityLabel,
  ...fieldDescribedBy('', undefined, { ...field, accessibilityLabel }),
});
