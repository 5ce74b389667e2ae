import { CardShape, Icon, ThemeProvider, useColumn, useLargeText } from '@zq-bc/design-system';
import { View } from 'react-native';
import { Touchable } from '~/app/components/touchable';
import { styledText } from '~/app/components/typography';
import { Localized } from '~/app/core/texts';
import { styled } from '~/app/core/theme';
import type { SearchMethod } from './useStoreSearch';

interface ComponentMethodSearchProps {
  method?: SearchMethod;
  onSelect: (method: SearchMethod) => void;
}

/** The ways to find a store. */
export function ComponentMethodSearch({ method, onSelect }: ComponentMethodSearchProps) {
  const texts = Localized.strings.scheduleFlow.components.scheduleCardAddress;
  const cards = [
    { icon: 'zqicon-map-variant', ...texts.searchCardAddress },
    { icon: 'zqicon-location', ...texts.searchCardGeoLocation },
    { icon: 'zqicon-search', ...texts.searchCardSearch },
    { icon: 'zqicon-star-outline', ...texts.searchCardRecents },
  ];
  return (
    <Cards role="radiogroup">
      {cards.map(({ icon, label, type }) => (
        <ScheduleSearchCard
          key={type}
          icon={icon}
          label={label}
          selected={type === method}
          onPress={() => onSelect(type as SearchMethod)}
        />
      ))}
    </Cards>
  );
}

interface ScheduleSearchCardProps {
  icon: string;
  label: string;
  selected: boolean;
  onPress: () => void;
}

const ScheduleSearchCard = ({ icon, label, selected, onPress }: ScheduleSearchCardProps) => (
  <Half
    isLarge={useLargeText()}
    accessibilityRole="radio"
    aria-checked={selected}
    accessibilityLabel={label}
    onPress={onPress}
  >
    <ThemeProvider theme="calmiquor">
      <CardShape type={selected ? 'selected' : 'elevated'}>
        <Row style={{ minHeight: useColumn().width / 5 }}>
          <Icon symbol={icon} size="large" colorName="colorBrandPure" />
          <Label>{label}</Label>
        </Row>
      </CardShape>
    </ThemeProvider>
  </Half>
);

const Cards = styled(View)(({ spacing }) => ({
  flexDirection: 'row',
  flexWrap: 'wrap',
  gap: spacing.small,
  paddingHorizontal: spacing.gutter,
}));

/** Two in a row, unless large letters need the whole width. */
const Half = styled(Touchable)<{ isLarge: boolean }>((_, { isLarge }) => ({
  flexGrow: 1,
  flexBasis: isLarge ? '100%' : '40%',
}));

const Row = styled(View)(({ spacing }) => ({
  width: '100%',
  flexDirection: 'row',
  alignItems: 'center',
  gap: spacing.small,
  padding: spacing.small,
}));

const Label = styledText('medium', 'bold', { flex: 1 });
