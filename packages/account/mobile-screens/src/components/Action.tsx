import { Button, type ButtonProps } from '@zq-bc/design-system';

interface ActionProps extends Pick<ButtonProps, 'label' | 'disabled' | 'onPress'> {
  /** Which entry it is about, for who can't see beside what it stands. */
  entry?: string;
}

/** One of the things that can be done with an entry of a list. */
export const Action = ({ entry, ...props }: ActionProps) => (
  <Button
    size="small"
    styleType="ghost"
    accessibilityLabel={entry && `${props.label}: ${entry}`}
    {...props}
  />
);
