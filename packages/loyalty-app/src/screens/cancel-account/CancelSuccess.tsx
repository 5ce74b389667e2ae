import { ScrollView, View } from 'react-native';
import { startOver } from '../../core/navigation';
import { Button } from '../../kit/Button';
import { Text } from '../../kit/Text';
import type { ScreenProps } from '../../routes/family';
import { ResultBand } from '../../routes/ResultBand';
import { useBackButton } from '../../routes/useBackButton';

const leave = () => startOver('Home');

/** The help desk has the member's wish. */
export function CancelSuccess({ route }: ScreenProps<{ incidentNumber: string }>) {
  useBackButton(leave);
  return (
    <ScrollView contentContainerStyle={{ flexGrow: 1 }}>
      <ResultBand title={`Sua solicitação ${route.params.incidentNumber} foi enviada com sucesso!`} />
      <View style={{ flex: 1, justifyContent: 'space-between', gap: 32, padding: 16, paddingVertical: 32 }}>
        <Text colorName="grey5">
          Em até 5 dias enviaremos uma mensagem para a sua caixa de e-mail confirmando o cancelamento.
        </Text>
        <Button text="Ir para o início" buttonBackgroundColor="primaryLight" onPress={leave} />
      </View>
    </ScrollView>
  );
}
