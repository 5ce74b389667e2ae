import type { ComponentType } from 'react';
import { View } from 'react-native';
import { Text } from './Text';
import { styled, ValuePx } from './theme';

export type EnumeratedCardProps = { number?: number | string } & (
  | { isJsx: true; description: ComponentType }
  | { isJsx?: false; description?: string }
);

/** One step of an explanation, with its number. */
export const EnumeratedCard = ({ number, ...content }: EnumeratedCardProps) => (
  <Card>
    <Disc>
      <Text type="cap1" bold colorName="secondary">
        {number}
      </Text>
    </Disc>
    <Text align="center" numberOfLines={3}>
      {content.isJsx ? <content.description /> : content.description}
    </Text>
  </Card>
);

const Card = styled(View)(theme => ({
  minHeight: ValuePx(124),
  alignItems: 'center',
  padding: ValuePx(8),
  gap: ValuePx(4),
  borderRadius: ValuePx(8),
  backgroundColor: theme.colorsZolt.greys.grey1,
}));

const Disc = styled(View)(theme => ({
  minWidth: ValuePx(26),
  minHeight: ValuePx(26),
  alignItems: 'center',
  justifyContent: 'center',
  borderRadius: ValuePx(26),
  backgroundColor: theme.colorsZolt.brands.yellow,
}));
