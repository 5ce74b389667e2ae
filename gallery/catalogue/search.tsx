import { View } from 'react-native';
import { SearchNavbar } from '~/app/catalogue/search/bar/SearchNavbar';
import { AccordionInnerItem } from '~/app/catalogue/search/filters/AccordionInnerItem';
import { FilterItem } from '~/app/catalogue/search/filters/FilterItem';
import { SortSelector } from '~/app/catalogue/search/filters/SortSelector';
import { RecentTermRow, SuggestedTermRow } from '~/app/catalogue/search/suggestions/TermRows';

const nothing = () => undefined;
const price = {
  id: '3',
  label: 'Preço',
  values: ['Até R$ 10', 'R$ 10 a R$ 25', 'R$ 25 a R$ 50'].map((label, index) => ({
    id: label,
    label,
    count: 8,
    applied: index === 1,
  })),
};
const sorts = ['Relevância', 'Preço'].map(label => ({ id: label, label, ascending: true, applied: false }));

export const search = {
  'Search bar at rest': () => <SearchNavbar hasBarCode isFloatingHeader placeholder="O que você procura?" />,
  'Search bar with a term': () => (
    <SearchNavbar showTrailingButton isFloatingHeader defaultValue="dipirona" />
  ),
  'Recent and suggested terms': () => (
    <View>
      <RecentTermRow term="protetor solar" onTap={nothing} onDelete={nothing} />
      <SuggestedTermRow text="dipirona sódica" typed="dip" onTap={nothing} />
    </View>
  ),
  'Filter group with rows': () => <FilterItem filter={price} onFilterTap={nothing} />,
  'Filter group with chips': () => <FilterItem newDesign filter={price} onFilterTap={nothing} />,
  'Filter values': () => (
    <View style={{ flexDirection: 'row' }}>
      <AccordionInnerItem newDesign checked title="Nutrisel" onItemTap={nothing} />
      <AccordionInnerItem newDesign checked={false} title="Vitamora" onItemTap={nothing} />
    </View>
  ),
  'Sort selector': () => <SortSelector sorts={sorts} selectedSort={sorts[1]} onSortTap={nothing} />,
};
