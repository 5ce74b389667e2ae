import { Button } from '@zq-bc/design-system';
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { type Load, useLoaded } from '../loading/useLoaded';
import { Waiting } from '../loading/Waiting';
import { Message } from './Message';

interface LoadedProps<Data> {
  /** Fetches what there is to show; or how far that is, from `useLoaded`. */
  load: (() => Promise<Data>) | Load<Data>;
  /** A picture beside what is told in place of the content. */
  symbol?: string;
  /** Told in place of the failure's own message. */
  failure?: string;
  /** Stands in place of an empty list. */
  empty?: ReactNode;
  children: (data: Data) => ReactNode;
}

/** Parts of a screen fail too. */
const SMALL = 80;

const isEmpty = (data: unknown) => Array.isArray(data) && data.length === 0;

function Shown<Data>({ load, symbol, failure, empty, children }: LoadedProps<Data> & { load: Load<Data> }) {
  const { data, error, retry } = load;
  if (data !== undefined) {
    if (empty === undefined || !isEmpty(data)) return children(data);
    return typeof empty === 'string' ? <Message symbol={symbol} text={empty} /> : empty;
  }
  if (error === undefined) return <Waiting style={styles.waiting} />;
  return (
    <Message
      symbol={symbol ?? 'zqicon-warning-circle'}
      size={symbol ? undefined : SMALL}
      text={failure ?? (error || 'Não conseguimos carregar.')}
    >
      <Button label="Tentar novamente" styleType="secondary" onPress={retry} />
    </Message>
  );
}

function Loading<Data>({ load, ...props }: LoadedProps<Data> & { load: () => Promise<Data> }) {
  return <Shown {...props} load={useLoaded(load)} />;
}

/** Shows what has to be fetched first; until then that it is on its way, or why it could not be, with another try. */
export const Loaded = <Data,>({ load, ...props }: LoadedProps<Data>): ReactNode =>
  typeof load === 'function' ? <Loading {...props} load={load} /> : <Shown {...props} load={load} />;

const styles = StyleSheet.create({ waiting: { flexGrow: 1, paddingVertical: 40 } });
