import { Text, View } from 'react-native';
import { Touchable } from '~/app/components/touchable';
import { styledText } from '~/app/components/typography';
import { styled } from '~/app/core/theme';
import { type FilterIds, STORE_FILTERS } from './storeFilters';

const Section = styled(View)(({ color, spacing }) => ({
  paddingVertical: spacing.medium,
  borderBottomWidth: 1,
  borderBottomColor: color.store.lightGray,
}));
const SectionHeader = styled(View)({ flexDirection: 'row', alignItems: 'center', gap: 8 });
const Category = styledText('medium', 'medium', ({ color }) => ({ color: color.store.black }));
const Dot = styled(View)<{ isLit: boolean }>(({ color }, { isLit }) => ({
  width: 7,
  height: 7,
  borderRadius: 4,
  backgroundColor: isLit ? color.store.buttonText : color.white,
}));

interface Chosen {
  active: boolean;
}

const Toggle = styled(Touchable)<Chosen>(({ color, spacing }, { active }) => ({
  minHeight: 36,
  justifyContent: 'center',
  marginTop: spacing.small,
  marginRight: spacing.small,
  paddingHorizontal: spacing.large,
  borderRadius: spacing.small,
  backgroundColor: active ? color.store.buttonBackground : color.store.lightGray,
}));
const ToggleText = styled(Text)<Chosen>(({ color, fontFamily, fontSize }, { active }) => ({
  color: active ? color.store.buttonText : color.store.darkGray,
  fontFamily: fontFamily.store.primary.regular,
  fontSize: fontSize.small,
}));

const ToggleButton = ({ text, active, onPress }: Chosen & { text: string; onPress: () => void }) => (
  <Toggle active={active} role="checkbox" aria-checked={active} hitSlop={4} onPress={onPress}>
    <ToggleText active={active}>{text}</ToggleText>
  </Toggle>
);

interface StoreFilterOptionsProps {
  activeFilters: FilterIds;
  updateFilters: (filters: FilterIds) => void;
}

/** All filters in their sections, the chosen ones lit. */
export const StoreFilterOptions = ({ activeFilters, updateFilters }: StoreFilterOptionsProps) =>
  STORE_FILTERS.map(({ category, items }) => (
    <Section key={category}>
      <SectionHeader>
        <Category role="heading">{category}</Category>
        <Dot isLit={items.some(({ id }) => activeFilters.includes(id))} />
      </SectionHeader>
      <View style={{ flexDirection: 'row', flexWrap: 'wrap' }}>
        {items.map(({ id, title }) => {
          const active = activeFilters.includes(id);
          const toggled = active ? activeFilters.filter(other => other !== id) : [...activeFilters, id];
          return (
            <ToggleButton key={id} text={title} active={active} onPress={() => updateFilters(toggled)} />
          );
        })}
      </View>
    </Section>
  ));
