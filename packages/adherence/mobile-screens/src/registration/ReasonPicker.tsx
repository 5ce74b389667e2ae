import { Button, SearchBar } from '@zq-bc/design-system';
import { BrandText, Message, Rows, Waiting } from '@zq-bc/ports';
import type { ChangeTreatmentReasonState } from '@zq-bc-adherence/business-impl/contracts';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { RadioButton } from '../components/RadioButton';
import { useDebounce } from '../components/useDebounce';

interface ReasonPickerProps {
  controller: {
    loadInitialList(): Promise<void>;
    loadMore(): Promise<void>;
    search(query: string): Promise<void>;
  };
  state: Pick<ChangeTreatmentReasonState, 'loading' | 'results' | 'hasNextPage' | 'errorMessage'>;
  chosen?: string;
  onChoose: (reasonId: string) => void;
}

/** Chooses what a medicine is taken for. */
export function ReasonPicker({ controller, state, chosen, onChoose }: ReasonPickerProps) {
  const [query, setQuery] = useState('');
  const search = useDebounce((text: string) => void controller.search(text), 400);
  const change = (text: string) => {
    setQuery(text);
    if (text) return search.call(text);
    search.cancel();
    void controller.loadInitialList();
  };
  const { loading, results, hasNextPage, errorMessage } = state;
  return (
    <>
      <BrandText isHeading>Por qual motivo seu médico receitou este medicamento?</BrandText>
      <SearchBar label="Digite o motivo" value={query} onChangeText={change} />
      {loading === 'full' ? (
        <Waiting style={styles.waiting} />
      ) : (
        <Rows role="radiogroup">
          {results.map(({ id, name }) => (
            <RadioButton key={id} label={name} value={id} selected={id === chosen} onChange={onChoose} />
          ))}
        </Rows>
      )}
      {loading === 'loading-more' && <Waiting />}
      {loading === 'idle' && hasNextPage && (
        <Button fullWidth styleType="ghost" label="Ver mais" onPress={() => void controller.loadMore()} />
      )}
      {loading === 'idle' && results.length === 0 && (query !== '' || errorMessage !== '') && (
        <Message text={errorMessage ? '' : 'Não encontramos nenhum resultado para o termo que você buscou'}>
          <Button styleType="secondary" label="Fazer outra busca" onPress={() => change('')} />
        </Message>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  waiting: { paddingVertical: 40 },
});
