import { type ReactNode, use, useState } from 'react';
import { View } from 'react-native';
import { FormContext } from './contexts';

interface KeptFieldsProps {
  isShown: boolean;
  children: ReactNode;
}

/** Fields that keep what was typed while another choice counts: hidden, and outside the form, which then asks for none. */
export function KeptFields({ isShown, children }: KeptFieldsProps) {
  const form = use(FormContext);
  const [hasBeenShown, setHasBeenShown] = useState(isShown);
  if (isShown && !hasBeenShown) setHasBeenShown(true);
  if (!isShown && !hasBeenShown) return null;
  return (
    <FormContext value={isShown ? form : null}>
      <View style={!isShown && { display: 'none' }}>{children}</View>
    </FormContext>
  );
}
