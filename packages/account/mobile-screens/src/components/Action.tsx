import { Button, type ButtonProps } from '@zq-bc/design-system';

/** One of the things that can be done with an entry of a list. */
export const Action = (props: Pick<ButtonProps, 'label' | 'disabled' | 'onPress'>) => (
  <Button size="small" styleType="ghost" {...props} />
);
