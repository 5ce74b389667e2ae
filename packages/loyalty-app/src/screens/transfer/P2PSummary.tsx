import { View } from 'react-native';
import { formatToThousand } from '../../core/formats';
import { goBack, navigate } from '../../core/navigation';
import { Button } from '../../kit/Button';
import { Dialog } from '../../kit/Dialog';
import { KitIcon } from '../../kit/KitIcon';
import { Text } from '../../kit/Text';
import { styled } from '../../kit/theme';
import { usePointsTransfer } from '../../providers/PointsTransferProvider';
import { useBalance } from '../../providers/useBalance';
import { Page } from '../../routes/Page';
import { useBackButton } from '../../routes/useBackButton';
import { receiverName } from './receiverName';
import { useLeaveTransfer } from './useLeaveTransfer';
import { useReports } from './useReports';
import { useSending } from './useSending';

/** The last look at a transfer before the points go. */
export function P2PSummary() {
  const { toMemberNumber, points, pointsTransferValidationData, pointsTransferData } = usePointsTransfer();
  const { send, isSending, isRefused, forgetRefusal } = useSending();
  const { balance, balanceFormated, isHeld } = useBalance();
  const leaveTransfer = useLeaveTransfer();
  const report = useReports('/zolt/enviar-zolt/resumo');

  // Whoever left now wouldn't learn whether the points have gone.
  const leave = () => {
    if (!isSending) goBack();
  };
  useBackButton(leave);

  const confirm = () => {
    report('enviar_zolt', 'clicou', 'confirmar_envio');
    void send();
  };
  const followRefusal = () => {
    forgetRefusal();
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
        visible={isRefused}
        hasHeader
        titleHeader={pointsTransferData.title}
        onClose={forgetRefusal}
        onRequestClose={forgetRefusal}
        hasPrimaryButton
        textPrimaryButton={pointsTransferData.buttonText}
        onPressPrimaryButton={followRefusal}
      >
        <Text align="center">{pointsTransferData.message}</Text>
      </Dialog>
    </Page>
  );
}

const Balance = styled(View)(theme => ({
  gap: 4,
  padding: 16,
  backgroundColor: theme.colorsZolt.greys.grey1,
}));
