import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { View } from 'react-native';
import { isValidCPF } from '../../core/formats';
import { goBack } from '../../core/navigation';
import { Button } from '../../kit/Button';
import { LoadingSticks } from '../../kit/LoadingSticks';
import { ScreenTitle } from '../../kit/ScreenTitle';
import { Text } from '../../kit/Text';
import { TextField } from '../../kit/TextField';
import { useMain } from '../../providers/MainProvider';
import { usePointsTransfer } from '../../providers/PointsTransferProvider';
import type { ScreenProps } from '../../routes/family';
import { Page } from '../../routes/Page';
import { useBackButton } from '../../routes/useBackButton';
import { useReports } from './useReports';

/** With its mask */
const CPF_LENGTH = 14;

interface Problem {
  message: string;
  /** The CPF has to change before it can be sent again. */
  isCpfWrong: boolean;
}

/** Who gets the points, by their CPF. */
export function P2PContact({ navigation }: ScreenProps) {
  const transfer = usePointsTransfer();
  const { toMemberNumber, loading, cleanTransferData } = transfer;
  const { memberNumberContext } = useMain();
  const report = useReports('zolt/enviar-zolt/cpf');
  const isInFront = useIsFocused();
  const [problem, setProblem] = useState<Problem>();
  const [answers, setAnswers] = useState(0);

  const type = (cpf: string) => {
    transfer.setToMemberNumber(cpf);
    if (cpf === '') setProblem(undefined);
    if (cpf.length !== CPF_LENGTH) return;
    const isValid = isValidCPF(cpf);
    setProblem(isValid ? undefined : { message: 'CPF inválido', isCpfWrong: true });
    if (isValid) report('transferir_zolt', 'preencheu', 'cpf_destino');
  };

  const refuse = (message: string) => {
    setProblem({ message, isCpfWrong: true });
    report('confirmar_cpf', 'clicou', 'cpf_invalido');
  };

  const lookUp = async () => {
    report('confirmar_cpf', 'clicou', 'continuar');
    if (toMemberNumber.replace(/\D/g, '') === memberNumberContext)
      return refuse('O CPF precisará ser de outro usuário para seguir com o envio');
    const failure = await transfer.getPointsTransferValidation();
    if (failure)
      setProblem({ message: 'Não foi possível verificar o CPF. Tente novamente.', isCpfWrong: false });
    else setAnswers(count => count + 1);
  };

  const leadOn = useEffectEvent(() => {
    if (!transfer.pointsTransferValidationData?.Checked) return refuse('O CPF digitado não existe.');
    setProblem(undefined);
    navigation.navigate('P2PZoltPoints', { toMemberNumber });
  });
  useEffect(() => {
    if (answers > 0) leadOn();
  }, [answers]);

  const leave = () => {
    cleanTransferData();
    goBack();
  };
  useBackButton(leave);

  const isReady = toMemberNumber.length === CPF_LENGTH && !problem?.isCpfWrong;
  return (
    <Page title="" onLeave={leave}>
      {loading ? (
        <LoadingSticks />
      ) : (
        <View style={{ gap: 24, padding: 16 }}>
          <View style={{ gap: 8 }}>
            <ScreenTitle type="h2" bold>
              Para quem você quer enviar zolt?
            </ScreenTitle>
            <Text type="h4" colorName="grey5">
              Insira o CPF da pessoa para quem você quer enviar zolt.
            </Text>
          </View>
          <TextField
            label="CPF"
            type="cpf"
            keyboardType="numeric"
            icon="check-circle"
            autoFocus={isInFront}
            value={toMemberNumber}
            status={problem ? 'error' : 'default'}
            message={problem?.message}
            onChangeText={type}
          />
          <Button
            text={isReady ? 'Confirmar e selecionar valor' : 'Ir para confirmação'}
            disabled={!isReady}
            onPress={() => void lookUp()}
          />
        </View>
      )}
    </Page>
  );
}
