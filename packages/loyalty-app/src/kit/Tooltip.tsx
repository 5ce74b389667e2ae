import { Bubble, type BubbleProps } from './Bubble';

export type TooltipProps = Omit<BubbleProps, 'children'>;

/** A bubble with a text. */
export const Tooltip = (props: TooltipProps) => <Bubble {...props} />;
