import { useFocusEffect, useIsFocused } from '@react-navigation/native';
import { useCallback, useEffect, useState } from 'react';
import { View } from 'react-native';
import { isOpen } from '../../core/navigation';
import { Button } from '../../kit/Button';
import { ScreenTitle } from '../../kit/ScreenTitle';
import { Text } from '../../kit/Text';
import { TextField } from '../../kit/TextField';
import { useAnalytics } from '../../providers/AnalyticsProvider';
import { useMain } from '../../providers/MainProvider';
import { usePointsTransfer } from '../../providers/PointsTransferProvider';
import { useBalance } from '../../providers/useBalance';
import type { ScreenProps } from '../../routes/family';
import { NoBalance } from '../../routes/NoBalance';
import { Page } from '../../routes/Page';
import { loadBalance } from '../../store/balance';
import { dispatch } from '../../store/store';
import { receiverName } from './receiverName';
import { readPoints, showPoints } from './typedPoints';
import { toInteraction, useReports } from './useReports';

/** How many points go, out of those that the member has now. */
export function P2PZoltPoints({ navigation }: ScreenProps) {
  const { pointsTransferValidationData, setPoints, cleanTransferData } = usePointsTransfer();
  const { memberNumberContext } = useMain();
  const { analyticsZQEvent } = useAnalytics();
  const { balanceFormated, hasFailed, load, covers } = useBalance();
  const isInFront = useIsFocused();
  const [points, setTyped] = useState('');
  useReports('/zolt/enviar-zolt/valor');
  // However the transfer is left, its amount is no longer held back. Only the page of its success still names it.
  useEffect(
    () => () => {
      if (!isOpen('P2PSuccess')) cleanTransferData(false);
    },
    [cleanTransferData],
  );
  useFocusEffect(useCallback(() => void dispatch(loadBalance(memberNumberContext)), [memberNumberContext]));

  const isTooMuch = covers(Number(points)) === false;
  const isReady = Number(points) > 0 && covers(Number(points)) === true;

  const confirm = () => {
    void analyticsZQEvent('interaction', [
      toInteraction('cadastro_zolt', 'preencheu', 'valor_transferencia'),
      toInteraction('enviar_zolt', 'clicou', 'confirmar_valor'),
    ]);
    setPoints(points);
    navigation.navigate('P2PSummary');
  };

  return (
    <Page title="">
      <View style={{ gap: 24, padding: 16 }}>
        <View style={{ gap: 8 }}>
          <ScreenTitle type="h2" bold>
            {`Quantos zolt você quer enviar para ${receiverName(pointsTransferValidationData)}?`}
          </ScreenTitle>
          {hasFailed ? (
            <NoBalance onRetry={load} />
          ) : (
            <Text type="h4" colorName="grey5">
              {'Saldo disponível '}
              <Text type="h4" bold colorName="grey5">
                {balanceFormated && `${balanceFormated} zolt`}
              </Text>
            </Text>
          )}
        </View>
        <TextField
          label="Quantidade de zolt"
          keyboardType="numeric"
          icon="check-circle"
          autoFocus={isInFront}
          value={showPoints(points)}
          status={isTooMuch ? 'error' : 'default'}
          message={'O valor digitado é maior que o seu saldo disponível em conta. \nTente outro valor.'}
          onChangeText={text => setTyped(readPoints(text, points))}
        />
        <Button
          text={isReady ? 'Confirmar e ir para resumo' : 'Continuar'}
          disabled={!isReady}
          onPress={confirm}
        />
      </View>
    </Page>
  );
}
