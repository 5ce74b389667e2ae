import { useCallback, useState } from 'react';
import { View } from 'react-native';
import { Accordion } from '~/app/components/accordion';
import { DividerGray } from '~/app/components/layout';
import { TextField } from '~/app/components/text-field';
import { addTestId } from '~/app/core/format';
import { Localized } from '~/app/core/texts';
import { styled } from '~/app/core/theme';
import { AccordionHeader } from './AccordionHeader';
import { AccordionInnerItem } from './AccordionInnerItem';
import { filterEvents } from './filterEvents';
import type { Filter } from './filterModel';

/** From here on a group can be searched. */
const MANY_VALUES = 10;

interface FilterItemProps {
  filter: Filter;
  /** Draws the values as chips instead of rows. */
  newDesign?: boolean;
  onFilterTap: (valueId: string) => void;
}

/** One group of filter values under its own header. */
export function FilterItem({ filter, newDesign = false, onFilterTap }: FilterItemProps) {
  const [search, setSearch] = useState('');
  const { filterAndSort, automationTestId } = Localized.strings;
  const { label, values } = filter;
  const chosen = values
    .filter(({ applied }) => applied)
    .map(value => value.label)
    .join('; ');
  const Header = useCallback(() => <AccordionHeader title={label} subtitle={chosen} />, [label, chosen]);
  const shown = values.filter(value => value.label.toLowerCase().includes(search.toLowerCase()));

  const tap = ({ id, applied }: Filter['values'][number]) => {
    onFilterTap(id);
    if (!applied) filterEvents.valueChosen(label);
  };
  const items = shown.map(value => (
    <AccordionInnerItem
      key={value.id}
      title={value.label}
      checked={value.applied}
      newDesign={newDesign}
      onItemTap={() => tap(value)}
      {...addTestId(automationTestId.filterPage.filterItem(value.label))}
    />
  ));

  return (
    <Accordion hasDivisor header={Header} {...addTestId(automationTestId.filterPage.filterType(label))}>
      {newDesign && values.length >= MANY_VALUES && (
        <SearchBox>
          <TextField
            slim
            value={search}
            placeholder={filterAndSort.accordionFilterPlaceholder(label.toLowerCase())}
            onValueChange={text => setSearch(text.trimStart())}
            onEndEditing={() => filterEvents.valueSearched(search)}
          />
        </SearchBox>
      )}
      {newDesign ? <Chips>{items}</Chips> : items}
      {!newDesign && <DividerGray />}
    </Accordion>
  );
}

const SearchBox = styled(View)(theme => ({ paddingHorizontal: theme.spacing.gutter }));
const Chips = styled(View)({
  flexDirection: 'row',
  flexWrap: 'wrap',
  marginHorizontal: 16,
  marginVertical: 8,
});
