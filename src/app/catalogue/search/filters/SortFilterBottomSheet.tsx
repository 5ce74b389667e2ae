import { TitleFocus } from '@zq-bc/design-system';
import { Text, View } from 'react-native';
import { AssetImage } from '~/app/components/asset-image';
import { BottomSheet } from '~/app/components/bottom-sheet';
import { Touchable } from '~/app/components/touchable';
import { BodyBold } from '~/app/components/typography';
import { useClosePage } from '~/app/core/navigation';
import type { PageProps } from '~/app/core/page';
import { useContainer } from '~/app/core/StateContainer';
import { SearchProvider } from '~/app/core/search';
import { Localized } from '~/app/core/texts';
import { styled, useTheme } from '~/app/core/theme';
import { applySort, type SortSheetParams } from './applySort';
import { type SheetOption, sheetOptions } from './sheetOptions';

function SortOptions({ params }: { params: SortSheetParams }) {
  const theme = useTheme();
  const currentKey = useContainer(SearchProvider, state => state.sort.key);
  const closeSheet = useClosePage();
  const choose = (option: SheetOption) => {
    if (closeSheet()) applySort(option, params);
  };
  return (
    <Column>
      <TitleFocus>
        <Title role="heading">{Localized.strings.filterAndSort.bottomSheet.title}</Title>
      </TitleFocus>
      <Grid>
        {sheetOptions(theme).map(option => {
          const isCurrent = option.key === currentKey;
          return (
            <Option
              key={option.key}
              role="radio"
              accessibilityLabel={option.accessibilityLabel}
              aria-checked={isCurrent}
              onPress={() => choose(option)}
            >
              <Circle isCurrent={isCurrent}>
                <AssetImage
                  value={option.icon}
                  size="xsmall"
                  type={isCurrent ? theme.color.primary : theme.redesignTheme.color.black.medium}
                />
              </Circle>
              <Description isCurrent={isCurrent}>{option.description}</Description>
            </Option>
          );
        })}
      </Grid>
    </Column>
  );
}

/** Lets the customer choose by one tap how the results are sorted. */
export function SortFilterBottomSheet({ route }: PageProps<'SortFilterBottomSheet'>) {
  return (
    <BottomSheet onClose={useClosePage()}>
      <SortOptions params={route.params ?? {}} />
    </BottomSheet>
  );
}

const Column = styled(View)(theme => ({ padding: theme.spacing.gutter, gap: theme.spacing.medium }));
const Title = styled(BodyBold)(theme => ({ fontSize: theme.fontSize.medium, lineHeight: 24 }));
const Grid = styled(View)(theme => ({
  flexDirection: 'row',
  flexWrap: 'wrap',
  justifyContent: 'space-between',
  rowGap: theme.spacing.medium,
}));
const Option = styled(Touchable)(theme => ({ width: 100, alignItems: 'center', gap: theme.spacing.small }));

const Circle = styled(View)<{ isCurrent: boolean }>(({ color, redesignTheme }, { isCurrent }) => ({
  width: 48,
  height: 48,
  alignItems: 'center',
  justifyContent: 'center',
  borderRadius: 24,
  backgroundColor: isCurrent ? color.brand.lightest : redesignTheme.color.background.shade100,
}));
const Description = styled(Text)<{ isCurrent: boolean }>(
  ({ color, fontFamily, fontSize, redesignTheme }, { isCurrent }) => ({
    textAlign: 'center',
    fontFamily: fontFamily.primary.regular,
    fontSize: fontSize.xSmall,
    lineHeight: 16,
    color: isCurrent ? color.primary : redesignTheme.color.content.shade500,
  }),
);
