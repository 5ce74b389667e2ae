import { TitleFocus } from '@zq-bc/design-system';
import { View } from 'react-native';
import { NavButton } from '~/app/components/header';
import {
  CenterWrapper,
  ClearButton,
  Content,
  LeftButtonWrapper,
  MainContainer,
  RightButtonWrapper,
  RightText,
  TitleText,
} from '~/app/components/header/barLayoutStyled';
import { addTestId } from '~/app/core/format';
import { useContainer } from '~/app/core/StateContainer';
import { SearchProvider } from '~/app/core/search';
import { Localized } from '~/app/core/texts';
import { styled, useTheme } from '~/app/core/theme';
import type { FilterSelectorContainer } from './FilterSelectorContainer';

interface FilterHeaderProps {
  selection: FilterSelectorContainer;
  onClose: () => void;
}

function ClassicHeader({ selection, onClose }: FilterHeaderProps) {
  const { newHeader } = useTheme();
  const hasSelection = useContainer(selection, state => state.selectedFilters.length > 0);
  const { filterAndSort, automationTestId } = Localized.strings;
  const { buttonCloseFilter, buttonClearFilter } = automationTestId.filterPage;
  return (
    <MainContainer>
      <Content>
        <LeftButtonWrapper>
          <NavButton
            icon={newHeader.backIcon}
            accessibilityLabel={buttonCloseFilter}
            onTap={onClose}
            {...addTestId(buttonCloseFilter)}
          />
        </LeftButtonWrapper>
        <CenterWrapper>
          <TitleFocus>
            <TitleText role="heading">{filterAndSort.title}</TitleText>
          </TitleFocus>
        </CenterWrapper>
        <RightButtonWrapper>
          {hasSelection && (
            <ClearButton onPress={() => selection.handleResetFilter()} {...addTestId(buttonClearFilter)}>
              <RightText>{filterAndSort.clearFilters}</RightText>
            </ClearButton>
          )}
        </RightButtonWrapper>
      </Content>
    </MainContainer>
  );
}

function NewHeader({ onClose }: FilterHeaderProps) {
  const { asset, redesignTheme } = useTheme();
  const { filterAndSort, automationTestId } = Localized.strings;
  return (
    <TitleRow>
      <TitleFocus>
        <Title numberOfLines={1} role="heading">
          {filterAndSort.title}
        </Title>
      </TitleFocus>
      <NavButton
        icon={asset.navBar.close}
        color={redesignTheme.color.content.shade900}
        accessibilityLabel={automationTestId.filterPage.buttonCloseFilter}
        onTap={onClose}
      />
    </TitleRow>
  );
}

export function FilterHeader(props: FilterHeaderProps) {
  const isNewLayout = useContainer(SearchProvider, state => state.nssBottomsheetSortEnable);
  return isNewLayout ? <NewHeader {...props} /> : <ClassicHeader {...props} />;
}

const TitleRow = styled(View)(theme => ({
  flexDirection: 'row',
  alignItems: 'center',
  minHeight: 56,
  paddingLeft: theme.spacing.gutter,
  paddingRight: theme.spacing.xSmall,
}));
const Title = styled(TitleText)(theme => ({
  flex: 1,
  textAlign: 'left',
  fontSize: theme.fontSize.xMedium,
  color: theme.redesignTheme.color.content.shade900,
}));
