import { Button } from '@zq-bc/design-system';
import { BrandText, Waiting } from '@zq-bc/ports';
import { StyleSheet, View } from 'react-native';

export const Loading = () => <Waiting style={styles.state} />;

interface FailureProps {
  text?: string;
  action?: string;
  onPress: () => void;
}

/** Why there is nothing to see, and what helps. */
export const Failure = ({
  text = 'Desculpe, tivemos um problema ao carregar suas informações',
  action = 'Tentar novamente',
  onPress,
}: FailureProps) => (
  <View style={styles.state}>
    <BrandText role="alert" style={styles.text}>
      {text}
    </BrandText>
    <Button label={action} styleType="secondary" onPress={onPress} />
  </View>
);

const styles = StyleSheet.create({
  state: { alignItems: 'center', gap: 24, paddingVertical: 40 },
  text: { textAlign: 'center' },
});
