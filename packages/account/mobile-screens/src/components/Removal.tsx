import { Announced, Button } from '@zq-bc/design-system';
import { BrandText } from '@zq-bc/ports';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Action } from './Action';

interface RemovalProps {
  question: string;
  entry?: string;
  isDisabled?: boolean;
  onAsk?: () => void;
  onRemove: () => void;
}

const confirm = 'Sim, excluir';

/** Removes something once the customer has said that they mean it. */
export function Removal({ question, entry, isDisabled, onAsk, onRemove }: RemovalProps) {
  const [isAsking, setAsking] = useState(false);
  const ask = () => {
    onAsk?.();
    setAsking(true);
  };
  if (!isAsking) return <Action label="Excluir" entry={entry} disabled={isDisabled} onPress={ask} />;
  return (
    <Announced text={entry ? `${question} ${entry}` : question}>
      <View style={styles.question}>
        <BrandText>{question}</BrandText>
        <View style={styles.answers}>
          <Button
            size="small"
            label={confirm}
            accessibilityLabel={entry && `${confirm}: ${entry}`}
            disabled={isDisabled}
            onPress={onRemove}
          />
          <Action label="Não" onPress={() => setAsking(false)} />
        </View>
      </View>
    </Announced>
  );
}

const styles = StyleSheet.create({
  question: { width: '100%', gap: 8, padding: 8, paddingLeft: 16 },
  answers: { flexDirection: 'row', alignItems: 'center', gap: 8 },
});
