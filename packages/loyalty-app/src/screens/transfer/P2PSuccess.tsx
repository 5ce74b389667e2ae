import { useState } from 'react';
import { ScrollView, View } from 'react-native';
import { formatToThousand } from '../../core/formats';
import { navigate } from '../../core/navigation';
import { Button } from '../../kit/Button';
import { MessageBar } from '../../kit/MessageBar';
import { Text } from '../../kit/Text';
import { usePointsTransfer } from '../../providers/PointsTransferProvider';
import { ResultBand } from '../../routes/ResultBand';
import { useBackButton } from '../../routes/useBackButton';
import { receiverName } from './receiverName';
import { useLeaveTransfer } from './useLeaveTransfer';
import { useReports } from './useReports';

/** The points are on their way. */
export function P2PSuccess() {
  const { points, pointsTransferValidationData } = usePointsTransfer();
  // Leaving empties the transfer while the page is still in sight.
  const [message] = useState(
    () =>
      `${receiverName(pointsTransferValidationData)} receberá ${formatToThousand(points)} zolt em até 48 horas.`,
  );
  const leave = useLeaveTransfer();
  useReports('/zolt/enviar-zolt/sucesso');
  useBackButton(() => leave());

  return (
    <ScrollView contentContainerStyle={{ flexGrow: 1 }}>
      <ResultBand title="zolt enviados com sucesso!" message={message} />
      <View style={{ flexGrow: 1, gap: 16, padding: 16, paddingVertical: 24 }}>
        <Text style={{ marginBottom: 16 }}>
          Você poderá acompanhar o status da transação no seu histórico de atividades.
        </Text>
        <Button text="Nova transação" onPress={() => leave('P2PContact')} />
        <Button text="Ir para o Início" buttonBackgroundColor="primaryLight" onPress={() => leave()} />
      </View>
      <MessageBar
        status="neutral"
        icon="question-circle"
        showIconNavigation
        text={'Precisa de ajuda? <br>Fale com a gente pelo chat.'}
        onPress={() => navigate('ChatBotPage')}
      />
    </ScrollView>
  );
}
