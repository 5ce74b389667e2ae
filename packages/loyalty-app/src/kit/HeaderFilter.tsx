import { View } from 'react-native';
import { type IconName, KitIcon } from './KitIcon';
import { Text } from './Text';
import { Touchable } from './Touchable';
import { styled, useThemeContext, ValuePx } from './theme';

export interface HeaderFilterProps {
  /** Another text than the default says that a filter counts. */
  filter?: string;
  orderBy?: string;
  filterOnPress: () => void;
  orderByOnPress: () => void;
}

const initial = { filter: 'Filtrar', orderBy: 'Ordenar' };

/** Whether a button's text is the one for nothing chosen. */
export const hasBackgroundLight = (text: string): boolean => Object.values(initial).includes(text);

/** Filters and sorts the list beneath it. */
export const HeaderFilter = ({
  filter = initial.filter,
  orderBy = initial.orderBy,
  filterOnPress,
  orderByOnPress,
}: HeaderFilterProps) => (
  <FiltersContainer style={{ columnGap: ValuePx(hasBackgroundLight(orderBy) ? 16 : 8) }}>
    <Choice text={filter} icon="filter" testID="btn Filtrar" minWidth={91} onPress={filterOnPress} />
    <Choice text={orderBy} icon="sort" testID="btn Ordenar" minWidth={106} onPress={orderByOnPress} />
  </FiltersContainer>
);

interface ChoiceProps {
  text: string;
  icon: IconName;
  testID: string;
  minWidth: number;
  onPress: () => void;
}

function Choice({ text, icon, testID, minWidth, onPress }: ChoiceProps) {
  const { brands } = useThemeContext().theme.colorsZolt;
  return (
    <Touchable
      testID={testID}
      hitSlop={6}
      onPress={() => onPress()}
      style={{
        flexShrink: 1,
        minWidth: ValuePx(minWidth),
        minHeight: ValuePx(32),
        flexDirection: 'row',
        alignItems: 'center',
        paddingHorizontal: 10,
        borderRadius: ValuePx(16),
        backgroundColor: hasBackgroundLight(text) ? brands.primaryLight : brands.primary,
      }}
    >
      <KitIcon source={icon} size={ValuePx(14)} color={brands.secondary} style={{ marginRight: 8 }} />
      <Text bold style={{ flexShrink: 1 }}>
        {text}
      </Text>
    </Touchable>
  );
}

const FiltersContainer = styled(View)(theme => ({
  flexDirection: 'row',
  flexWrap: 'wrap',
  alignItems: 'center',
  rowGap: 8,
  marginTop: 16,
  paddingHorizontal: 10,
  paddingBottom: 16,
  borderBottomWidth: 4,
  borderColor: theme.colorsZolt.greys.grey2,
}));
