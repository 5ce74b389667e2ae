import { View } from 'react-native';
import { styled } from '~/app/core/theme';
import type { ZivoCardRow } from '../state/offerSections';
import { ZivoItem, type ZivoItemProps } from './ZivoItem';

interface NewSectionListItemContainerProps extends Omit<ZivoItemProps, 'zivo' | 'isVertical'> {
  itemData: ZivoCardRow;
}

/** A row of one or two offers. */
export function NewSectionListItemContainer({ itemData, ...props }: NewSectionListItemContainerProps) {
  const { items, isCardApart, isVertical } = itemData;
  return (
    <Row>
      {items.map((zivo, place) => (
        <ZivoItem key={zivo.code ?? place} zivo={zivo} isVertical={isVertical && !isCardApart} {...props} />
      ))}
      {isVertical && !isCardApart && items.length === 1 && <View style={{ flex: 1 }} />}
    </Row>
  );
}

const Row = styled(View)(({ spacing }) => ({
  flexDirection: 'row',
  gap: spacing.small,
  marginVertical: spacing.small,
  marginHorizontal: spacing.medium,
}));
