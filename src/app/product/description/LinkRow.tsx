import type { ReactNode } from 'react';
import { Accordion } from '~/app/components/accordion';
import { DividerGray } from '~/app/components/layout';
import { Spared } from '~/app/components/lazy-section';
import { Touchable, type TouchableProps } from '~/app/components/touchable';
import { Title } from './descriptionTexts';

interface LinkRowProps extends Omit<TouchableProps, 'children'> {
  title: string;
  children?: ReactNode;
  hasDivisor?: boolean;
}

/** A row with a title that leads to another page; what stands in it belongs to the link. */
export const LinkRow = ({ title, hasDivisor, children, ...link }: LinkRowProps) => (
  <Spared>
    <Touchable accessibilityRole="link" {...link}>
      <Accordion chevron header={() => <Title noGutter>{title}</Title>} />
      {children}
      {hasDivisor && <DividerGray />}
    </Touchable>
  </Spared>
);
