import { ScrollView, View } from 'react-native';
import { Button } from '../../kit/Button';
import { Text } from '../../kit/Text';
import type { ScreenProps } from '../../routes/family';
import { ResultBand } from '../../routes/ResultBand';

import { type StartParams, useWayToStart } from './useWayToStart';

interface LimitChangeErrorParams extends StartParams {
  title?: string;
  message?: string;
  message_secondary?: string;
}

/** A limit stays as it was. */
export function LimitChangeError({ route }: ScreenProps<LimitChangeErrorParams | undefined>) {
  const { title = '', message, message_secondary } = route.params ?? {};
  const goToStart = useWayToStart(route.params);
  return (
    <ScrollView contentContainerStyle={{ flexGrow: 1 }}>
      <ResultBand hasFailed title={title} message={message} />
      <Text colorName="grey5" style={{ flexGrow: 1, padding: 16, paddingTop: 24 }}>
        {message_secondary}
      </Text>
      <View style={{ padding: 16, paddingBottom: 32 }}>
        <Button text="Ir para o Início" buttonBackgroundColor="primaryLight" onPress={goToStart} />
      </View>
    </ScrollView>
  );
}
