import { KitIcon } from './KitIcon';
import { Text } from './Text';
import { Touchable, type TouchableProps } from './Touchable';
import { styled, useThemeContext, ValuePx } from './theme';

export interface ListCardProps extends Omit<TouchableProps, 'children'> {
  label?: string;
}

/** A framed row that leads on. */
export function ListCard({ label, ...touchable }: ListCardProps) {
  const { greys } = useThemeContext().theme.colorsZolt;
  return (
    <Card {...touchable}>
      <Text type="h4" colorName="grey7" style={{ flexShrink: 1 }}>
        {label}
      </Text>
      <KitIcon source="chevron-right" color={greys.grey5} />
    </Card>
  );
}

const Card = styled(Touchable)(theme => ({
  width: '100%',
  minHeight: ValuePx(56),
  flexDirection: 'row',
  alignItems: 'center',
  justifyContent: 'space-between',
  paddingHorizontal: ValuePx(8),
  borderWidth: 2,
  borderRadius: 8,
  borderColor: theme.colorsZolt.greys.grey2,
}));
