import { View, type ViewProps } from 'react-native';

/** Shows what a layer above it does: it takes neither touches nor the focus, and screen readers pass it by. */
export const Inert = (props: ViewProps) => (
  <View aria-hidden pointerEvents="none" {...({ inert: true } as ViewProps)} {...props} />
);
