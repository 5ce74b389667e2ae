import { Button, SearchBar } from '@zq-bc/design-system';
import { BrandText, Message, useRefInject, Waiting } from '@zq-bc/ports';
import type { MedicationRegisterDTO, TreatmentState } from '@zq-bc-adherence/business-impl/contracts';
import { useState } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import { MedicineRow } from '../components/MedicineRow';
import { useDebounce } from '../components/useDebounce';

interface MedicationSearchProps {
  titleTestID: string;
  fieldTestID: string;
  controller: { onSearch(query: string): Promise<void>; onCancelSearch(): Promise<void> };
  state: TreatmentState;
  onSelect: (medication: MedicationRegisterDTO) => void;
}

/** Of the controllers that look for medicines. */
export const SEARCH_TITLE = 'Resultados da busca';

function Results({ state, onSelect }: Pick<MedicationSearchProps, 'state' | 'onSelect'>) {
  const backgroundColor = useRefInject('Theme').get('colors.globalBackgroundWhite');
  return state.results.map((medication, place) => (
    <Pressable
      // biome-ignore lint/suspicious/noArrayIndexKey: what was bought twice is listed twice
      key={`${place}-${medication.code}`}
      role="button"
      accessibilityLabel={medication.name}
      testID="card_resultados"
      style={[styles.medicine, { backgroundColor }]}
      onPress={() => onSelect(medication)}
    >
      <MedicineRow name={medication.name} details={[medication.activeIngredient, medication.brand]} />
    </Pressable>
  ));
}

/** Chooses a medicine from the last purchases or by its name. */
export function MedicationSearch(props: MedicationSearchProps) {
  const { controller, state, onSelect } = props;
  const [query, setQuery] = useState('');
  const search = useDebounce((text: string) => void controller.onSearch(text), 400);
  const change = (text: string) => {
    setQuery(text);
    if (text) return search.call(text);
    search.cancel();
    void controller.onCancelSearch();
  };
  const { loading, title, results, errorMessage } = state;
  const hasFoundNothing = !loading && results.length === 0 && title === SEARCH_TITLE;
  return (
    <>
      <BrandText isHeading accessibilityLabel="título, buscar medicamento" testID={props.titleTestID}>
        Buscar medicamento
      </BrandText>
      <SearchBar
        label="Digite o nome do medicamento"
        accessibilityLabel="digite o nome do medicamento"
        testID={props.fieldTestID}
        value={query}
        onChangeText={change}
      />
      {loading && <Waiting style={styles.waiting} />}
      {!loading && results.length > 0 && (
        <>
          {title ? (
            <BrandText
              isHeading
              accessibilityLabel={`título, ${title.toLowerCase()}`}
              testID="txt_resultados"
            >
              {title}
            </BrandText>
          ) : null}
          <Results state={state} onSelect={onSelect} />
        </>
      )}
      {hasFoundNothing && (
        <Message
          symbol="zqicon-pill"
          sign="zqicon-search"
          text={errorMessage ? '' : 'Não encontramos nenhum medicamento para o termo que você buscou'}
        >
          <Button label="Fazer outra busca" iconName="zqicon-search" onPress={() => change('')} />
        </Message>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  medicine: { padding: 16, borderRadius: 8, boxShadow: '0px 1px 4px rgba(0, 0, 0, 0.16)' },
  waiting: { paddingVertical: 40 },
});
