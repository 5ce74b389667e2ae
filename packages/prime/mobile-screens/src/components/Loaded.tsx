import { Button } from '@zq-bc/design-system';
import { BrandText, useLoaded, Waiting } from '@zq-bc/ports';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

interface LoadedProps<Data> {
  load: () => Promise<Data>;
  children: (data: Data) => ReactNode;
}

/** Shows what has to be fetched first, or why it could not be. */
export function Loaded<Data>({ load, children }: LoadedProps<Data>) {
  const { data, error, retry } = useLoaded(load);
  if (data !== undefined) return children(data);
  if (error === undefined) return <Waiting style={styles.state} />;
  return (
    <View style={styles.state}>
      <BrandText role="alert" style={styles.text}>
        {error || 'Não conseguimos carregar.'}
      </BrandText>
      <Button label="Tentar novamente" styleType="secondary" onPress={retry} />
    </View>
  );
}

const styles = StyleSheet.create({
  state: { alignItems: 'center', gap: 24, paddingVertical: 40 },
  text: { textAlign: 'center' },
});
