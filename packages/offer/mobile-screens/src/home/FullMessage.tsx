import { Message } from '@zq-bc/ports';
import type { ComponentProps } from 'react';
import { ScrollView } from 'react-native';

/** Stands where the offers would be. */
export const FullMessage = (props: ComponentProps<typeof Message>) => (
  <ScrollView contentContainerStyle={{ flexGrow: 1 }}>
    <Message {...props} />
  </ScrollView>
);
