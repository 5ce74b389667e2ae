import { View } from 'react-native';
import { styled, useLargeText } from '~/app/core/theme';
import type { ZivoCardRow } from '../state/offerSections';
import { ZivoItem, type ZivoItemProps } from './ZivoItem';

interface NewSectionListItemContainerProps extends Omit<ZivoItemProps, 'zivo' | 'isVertical'> {
  itemData: ZivoCardRow;
}

/** A row of one or two offers. With large text each has a row to itself. */
export function NewSectionListItemContainer({ itemData, ...props }: NewSectionListItemContainerProps) {
  const { items, isCardApart, isVertical } = itemData;
  const isLarge = useLargeText();
  const rows = isLarge ? items.map(zivo => [zivo]) : [items];
  return rows.map((row, line) => (
    <Row key={row[0]?.code ?? line}>
      {row.map((zivo, place) => (
        <ZivoItem key={zivo.code ?? place} zivo={zivo} isVertical={isVertical && !isCardApart} {...props} />
      ))}
      {isVertical && !isCardApart && items.length === 1 && !isLarge && <View style={{ flex: 1 }} />}
    </Row>
  ));
}

const Row = styled(View)(({ spacing }) => ({
  flexDirection: 'row',
  gap: spacing.small,
  marginVertical: spacing.small,
  marginHorizontal: spacing.medium,
}));
