import { Announced } from '@zq-bc/design-system';
import { View } from 'react-native';
import { Touchable } from '~/app/components/touchable';
import { Body, BodyBold, styledText } from '~/app/components/typography';
import { addTestId } from '~/app/core/format';
import { useContainer } from '~/app/core/StateContainer';
import { Localized } from '~/app/core/texts';
import { styled, useLargeText } from '~/app/core/theme';
import type { FilterSelectorContainer } from './FilterSelectorContainer';

interface ApplyAreaProps {
  selection: FilterSelectorContainer;
  /** How many products the selection finds. */
  count: number;
  onApply: () => void;
}

/** Stays under the groups: what the selection finds, and the button that applies it. */
export function ApplyArea({ selection, count, onApply }: ApplyAreaProps) {
  const hasSelection = useContainer(selection, state => state.selectedFilters.length > 0);
  const { filterAndSort, automationTestId } = Localized.strings;
  const isLarge = useLargeText();
  return (
    <Row style={isLarge && { flexWrap: 'wrap' }}>
      <Summary style={isLarge && { flexBasis: '100%' }}>
        {hasSelection ? (
          <Touchable hitSlop={12} onPress={() => selection.handleResetFilter()}>
            <Clear>{filterAndSort.clearFiltersButton}</Clear>
          </Touchable>
        ) : (
          <Body type="grayDark">{filterAndSort.noneActivatedFilter}</Body>
        )}
        <Announced isChange>
          <BodyBold>{filterAndSort.resultLabel(count)}</BodyBold>
        </Announced>
      </Summary>
      <Apply
        style={isLarge && { flexGrow: 1 }}
        onPress={onApply}
        {...addTestId(automationTestId.filterPage.buttonApplyFilters)}
      >
        <ApplyText>{filterAndSort.applyFilters}</ApplyText>
      </Apply>
    </Row>
  );
}

const Row = styled(View)(theme => ({
  flexDirection: 'row',
  alignItems: 'center',
  gap: theme.spacing.medium,
  padding: theme.spacing.gutter,
  borderTopWidth: 1,
  borderTopColor: theme.color.grayLight,
}));
const Summary = styled(View)(theme => ({ flex: 1, gap: theme.spacing.xSmall }));
const Clear = styled(Body)(theme => ({ color: theme.redesignTheme.color.brand.brand500 }));
const Apply = styled(Touchable)(theme => ({
  minWidth: 140,
  minHeight: 48,
  paddingHorizontal: 8,
  alignItems: 'center',
  justifyContent: 'center',
  borderRadius: 4,
  backgroundColor: theme.redesignTheme.color.brand.brand500,
}));
const ApplyText = styledText('medium', 'bold', ({ color }) => ({ textAlign: 'center', color: color.white }));
