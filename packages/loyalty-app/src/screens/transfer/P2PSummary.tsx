import { View } from 'react-native';
import { formatToThousand } from '../../core/formats';
import { navigate } from '../../core/navigation';
import { Button } from '../../kit/Button';
import { Dialog } from '../../kit/Dialog';
import { KitIcon } from '../../kit/KitIcon';
import { Text } from '../../kit/Text';
import { styled } from '../../kit/theme';
import { usePointsTransfer } from '../../providers/PointsTransferProvider';
import { useBalance } from '../../providers/useBalance';
import { DoneBefore } from '../../routes/DoneBefore';
import { Page } from '../../routes/Page';
import { useWayBack } from '../../routes/useWayBack';
import { receiverName } from './receiverName';
import { useLeaveTransfer } from './useLeaveTransfer';
import { useReports } from './useReports';
import { useSending } from './useSending';

/** The last look at a transfer before the points go. */
export function P2PSummary() {
  const { toMemberNumber, points, pointsTransferValidationData, pointsTransferData } = usePointsTransfer();
  const { send, sendAnyway, isSending, notice, pointsInDoubt, closeNotice } = useSending();
  const { balance, balanceFormated, isHeld } = useBalance();
  const leaveTransfer = useLeaveTransfer();
  const leave = useWayBack(isSending);
  const report = useReports('/zolt/enviar-zolt/resumo');

  const confirm = () => {
    report('enviar_zolt', 'clicou', 'confirmar_envio');
    void send();
  };
  const followRefusal = () => {
    closeNotice();
    if (pointsTransferData.buttonText === 'Tentar outro valor') navigate('P2PZoltPoints');
    else leaveTransfer();
  };

  return (
    <Page
      title="Resumo do envio"
      onLeave={leave}
      foot={
        <Button
          text={isSending ? 'Enviando' : 'Confirmar envio'}
          buttonBackgroundColor="green"
          loading={isSending}
          disabled={!Number(points)}
          onPress={confirm}
        />
      }
    >
      <View style={{ alignItems: 'center', gap: 8, padding: 16, paddingVertical: 32 }}>
        <Text type="h4" colorName="grey5">
          Você vai enviar
        </Text>
        <Text type="largeText" bold align="center">
          {`${formatToThousand(points)} zolt`}
        </Text>
      </View>
      <View style={{ flexDirection: 'row', alignItems: 'center', gap: 16, padding: 16, paddingBottom: 32 }}>
        <KitIcon source="user" size={32} />
        <View style={{ flex: 1 }}>
          <Text type="h4" bold>{`Para ${receiverName(pointsTransferValidationData)}`}</Text>
          <Text colorName="grey5">{`CPF ${toMemberNumber}`}</Text>
        </View>
      </View>
      {isHeld && (
        <Balance>
          <Text colorName="grey5">{`Seu saldo atual: ${balanceFormated} zolt`}</Text>
          <Text bold>{`Depois do envio: ${formatToThousand(balance - Number(points))} zolt`}</Text>
        </Balance>
      )}
      <Dialog
        visible={notice === 'refused'}
        hasHeader
        titleHeader={pointsTransferData.title}
        onClose={closeNotice}
        onRequestClose={closeNotice}
        hasPrimaryButton
        textPrimaryButton={pointsTransferData.buttonText}
        onPressPrimaryButton={followRefusal}
      >
        <Text align="center">{pointsTransferData.message}</Text>
      </Dialog>
      <DoneBefore
        visible={notice === 'earlier'}
        title="Este envio já foi feito"
        text="Você tinha confirmado o mesmo envio, e a resposta não chegou. Ele foi feito e está no seu histórico de atividades."
        leave={['Ir para o início', () => leaveTransfer()]}
        again={['Enviar mais uma vez', sendAnyway]}
        onClose={closeNotice}
      />
      <DoneBefore
        visible={notice === 'held'}
        title="Outro envio pode ter sido feito"
        text={`Você tinha confirmado o envio de ${formatToThousand(pointsInDoubt)} zolt para esta pessoa, e a resposta não chegou. Confira no seu histórico de atividades se ele foi feito.`}
        leave={['Ir para o início', () => leaveTransfer()]}
        again={[`Enviar mais ${formatToThousand(points)} zolt`, sendAnyway]}
        onClose={closeNotice}
      />
    </Page>
  );
}

const Balance = styled(View)(theme => ({
  gap: 4,
  padding: 16,
  backgroundColor: theme.colorsZolt.greys.grey1,
}));
