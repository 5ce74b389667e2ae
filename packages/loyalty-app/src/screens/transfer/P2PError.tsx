import { ScrollView, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { navigate } from '../../core/navigation';
import type { Failed } from '../../core/outcome';
import { Button } from '../../kit/Button';
import type { ScreenProps } from '../../routes/family';
import { ResultBand } from '../../routes/ResultBand';
import { useBackButton } from '../../routes/useBackButton';
import { useLeaveTransfer } from './useLeaveTransfer';

const failed = 'O envio de zolt não foi realizado porque tivesse um problema de processamento.';
const messages: Partial<Record<Failed['why'], string>> = {
  unreachable: `${failed} Confira sua conexão.`,
  unknown: `${failed} Ou só a confirmação se perdeu: tente novamente, e seus zolt não são enviados duas vezes.`,
};

/** The points have not gone, or nobody knows. Receiver and amount wait for another try. */
export function P2PError({ route }: ScreenProps<{ why?: Failed['why'] } | undefined>) {
  const leave = useLeaveTransfer();
  const { bottom } = useSafeAreaInsets();
  const retry = () => navigate('P2PSummary');
  useBackButton(retry);

  return (
    <>
      <ScrollView tabIndex={0}>
        <ResultBand
          hasFailed
          title="Ops! Algo deu errado"
          message={messages[route.params?.why ?? 'refused'] ?? failed}
        />
      </ScrollView>
      <View style={{ gap: 16, padding: 16, paddingBottom: 16 + bottom }}>
        <Button text="Tentar novamente" onPress={retry} />
        <Button text="Voltar para o Início" buttonBackgroundColor="primaryLight" onPress={() => leave()} />
      </View>
    </>
  );
}
