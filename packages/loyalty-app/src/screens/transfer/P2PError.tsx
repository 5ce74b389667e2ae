import { ScrollView, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { navigate } from '../../core/navigation';
import { Button } from '../../kit/Button';
import type { ScreenProps } from '../../routes/family';
import { ResultBand } from '../../routes/ResultBand';
import { useBackButton } from '../../routes/useBackButton';
import { useLeaveTransfer } from './useLeaveTransfer';

const messages = {
  failed: 'O envio de zolt não foi realizado porque tivesse um problema de processamento.',
  inDoubt:
    'Não recebemos a confirmação do envio. Tente novamente: se ele já foi feito, seus zolt não são enviados outra vez.',
};

/** The points have not gone, or nobody knows. Receiver and amount wait for another try. */
export function P2PError({ route }: ScreenProps<{ isInDoubt?: boolean } | undefined>) {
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
          message={route.params?.isInDoubt ? messages.inDoubt : messages.failed}
        />
      </ScrollView>
      <View style={{ gap: 16, padding: 16, paddingBottom: 16 + bottom }}>
        <Button text="Tentar novamente" onPress={retry} />
        <Button text="Voltar para o Início" buttonBackgroundColor="primaryLight" onPress={() => leave()} />
      </View>
    </>
  );
}
