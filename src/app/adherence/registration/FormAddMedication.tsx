import { Button, TextField } from '@zq-bc/design-system';
import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { Scroll } from '~/app/components/layout';
import { Loading } from '~/app/components/loading';
import { Spinner } from '~/app/components/spinner';
import { Touchable } from '~/app/components/touchable';
import { Body, H3, H4 } from '~/app/components/typography';
import { Container } from '~/app/core/container';
import { useContainer } from '~/app/core/StateContainer';
import { Localized } from '~/app/core/texts';
import { styled } from '~/app/core/theme';
import { medicationEvents } from '../analytics';
import { MedCardReminder } from '../components/MedCardReminder';
import { AdherenceProvider } from '../state/AdherenceProvider';
import type { ChosenProduct } from '../state/AdherenceState';
import { Raised } from './CareChoice';
import { DebounceSearch } from './DebounceSearch';
import { type BoughtProduct, recentProducts } from './recentProducts';

interface ChoiceProps {
  products: readonly BoughtProduct[];
  onChoose: (product: ChosenProduct) => void;
}

const Products = ({ products, onChoose }: ChoiceProps) =>
  products.map(product => (
    <Touchable key={product.skuString} onPress={() => onChoose(product)}>
      <MedCardReminder
        title={product.name}
        activeIngredients={product.activeIngredient}
        laboratory={product.brand}
      />
    </Touchable>
  ));

function Results({ onChoose }: Pick<ChoiceProps, 'onChoose'>) {
  const programme = Container.get(AdherenceProvider);
  const { filteredSearchResult, loading, errorSearch, hasMoreSearch, searchText } = useContainer(
    programme,
    state => state,
  );
  const { step1, step2 } = Localized.strings.adherence.medicationRegistration.steps;
  const hasSome = filteredSearchResult.length > 0;
  const again = () => void (hasSome ? programme.fetchMoreResultsSearch() : programme.fetchSearch(searchText));
  if (loading && !hasSome) return <Loading />;
  return (
    <>
      {hasSome && <H4>{step1.results}</H4>}
      <Products products={filteredSearchResult} onChoose={onChoose} />
      {!hasSome && <Body center>{errorSearch ? step1.failed : step1.notFound}</Body>}
      {loading && <Spinner />}
      {!loading && (hasMoreSearch || errorSearch) && (
        <Button
          fullWidth
          styleType="ghost"
          label={errorSearch ? Localized.strings.placeholder.error.button : step2.buttons.showMore}
          onPress={again}
        />
      )}
    </>
  );
}

function RecentBuys({ onChoose }: Pick<ChoiceProps, 'onChoose'>) {
  const orders = useContainer(AdherenceProvider, state => state.ordersResult);
  const products = recentProducts(orders);
  const { recentBuys, hint } = Localized.strings.adherence.medicationRegistration.steps.step1;
  if (products.length === 0) return <Body center>{hint}</Body>;
  return (
    <>
      <H4>{recentBuys}</H4>
      <Products products={products} onChoose={onChoose} />
    </>
  );
}

/** The first step of a new medicine: which one it is, searched or bought before. */
export function FormAddMedication({ nextStep }: { nextStep: (product: ChosenProduct) => void }) {
  const programme = Container.get(AdherenceProvider);
  const texts = Localized.strings.adherence.medicationRegistration.steps.step1;
  const [text, setText] = useState('');
  const [search] = useState(() => DebounceSearch((term: string) => term && programme.fetchSearch(term)));
  const isAnswered = useContainer(programme, state => state.searchText) === text.trim();
  useEffect(() => void programme.listOrders(), [programme]);

  const change = (typed: string) => {
    setText(typed);
    search(typed.trim());
  };
  const choose = (report: () => void) => (product: ChosenProduct) => {
    report();
    nextStep(product);
  };
  return (
    <>
      <Raised>
        <H3>{texts.title}</H3>
        <TextField
          fullWidth
          leadingIcon="zqicon-search"
          label={texts.fieldLabel}
          value={text}
          onChangeText={change}
        />
      </Raised>
      <Scroll style={{ flex: 1 }}>
        <List>
          {!text.trim() ? (
            <RecentBuys onChoose={choose(medicationEvents.selectMedicationHistoric)} />
          ) : isAnswered ? (
            <Results onChoose={choose(medicationEvents.selectMedication)} />
          ) : (
            <Loading />
          )}
        </List>
      </Scroll>
    </>
  );
}

const List = styled(View)({ gap: 16, padding: 16 });
