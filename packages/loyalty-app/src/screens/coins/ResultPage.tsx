import { ScrollView, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Button } from '../../kit/Button';
import { Text } from '../../kit/Text';
import { ResultBand } from '../../routes/ResultBand';
import { useBackButton } from '../../routes/useBackButton';

interface ResultPageProps {
  title: string;
  message: string;
  hasFailed?: boolean;
  note: string;
  next: [label: string, onPress: () => void];
  /** The back button does the same. */
  toStart: () => void;
}

/** How a conversion has ended. */
export function ResultPage({ note, next: [label, onPress], toStart, ...band }: ResultPageProps) {
  const { bottom } = useSafeAreaInsets();
  useBackButton(toStart);
  return (
    <>
      <ScrollView tabIndex={0}>
        <ResultBand {...band} />
        <Text align="center" style={{ padding: 16, paddingVertical: 32 }}>
          {note}
        </Text>
      </ScrollView>
      <View style={{ gap: 16, padding: 16, paddingBottom: 16 + bottom }}>
        <Button text={label} onPress={onPress} />
        <Button text="Ir para o início" buttonBackgroundColor="primaryLight" onPress={toStart} />
      </View>
    </>
  );
}
