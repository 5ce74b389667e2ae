import type { Ref } from 'react';
import { type HostInstance, View, type ViewProps } from 'react-native';

interface InertProps extends ViewProps {
  /** Whether a layer covers it now. */
  isOn?: boolean;
  ref?: Ref<HostInstance>;
}

/** Shows what a layer above it does: it takes neither touches nor the focus, and screen readers pass it by. */
export const Inert = ({ isOn = true, ...props }: InertProps) => (
  <View
    aria-hidden={isOn}
    pointerEvents={isOn ? 'none' : 'auto'}
    {...({ inert: isOn } as ViewProps)}
    {...props}
  />
);
