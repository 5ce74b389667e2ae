import { useEffect, useEffectEvent, useState } from 'react';
import { View } from 'react-native';
import { formatToThousand } from '../../core/formats';
import { goBack, reset, startOver } from '../../core/navigation';
import { Button } from '../../kit/Button';
import { Text } from '../../kit/Text';
import { TextField } from '../../kit/TextField';
import { type ConversionType, KepCoinConversionType, useKepCoin } from '../../providers/KepCoinProvider';
import { useBalance } from '../../providers/useBalance';
import { DoneBefore } from '../../routes/DoneBefore';
import type { ScreenProps } from '../../routes/family';
import { NoBalance } from '../../routes/NoBalance';
import { Page } from '../../routes/Page';
import { useDecision } from '../../routes/useDecision';
import { useCommonFailurePage } from '../../routes/useFailurePage';
import { useWayBack } from '../../routes/useWayBack';
import type { ConversionParams } from './conversionParams';
import { DirectionRow } from './DirectionRow';
import { canConvert, directions, findReceivable, type Means } from './directions';
import { QuoteStrip } from './QuoteStrip';
import { useQuote } from './useQuote';

const { ZOLT_TO_KEP_COIN, KEP_COIN_TO_ZOLT } = KepCoinConversionType;

/** After a failure the next form begins where that one ended. */
function begin({ conversionType, zoltInputValue, kepCoinInputValue }: ConversionParams = {}) {
  const amounts: Partial<Record<ConversionType, number>> = {};
  if (conversionType === ZOLT_TO_KEP_COIN && zoltInputValue) amounts[ZOLT_TO_KEP_COIN] = zoltInputValue;
  if (conversionType === KEP_COIN_TO_ZOLT && kepCoinInputValue) amounts[KEP_COIN_TO_ZOLT] = kepCoinInputValue;
  return { type: amounts[KEP_COIN_TO_ZOLT] ? KEP_COIN_TO_ZOLT : ZOLT_TO_KEP_COIN, amounts };
}

/** Points into tokens, or tokens into points. */
export function KepCoinConversion({ route, navigation }: ScreenProps<ConversionParams | undefined>) {
  const coin = useKepCoin();
  const { isHeld, hasFailed, load } = useBalance();
  const quote = useQuote();
  const [initial] = useState(() => begin(route.params));
  const [type, setType] = useState(initial.type);
  const [amounts, setAmounts] = useState(initial.amounts);
  const [problem, setProblem] = useState<string>();
  const [notice, setNotice] = useState<'earlier' | 'held'>();
  /** What was converted in the same direction before, and may have arrived */
  const [inDoubt, setInDoubt] = useState('');
  const decision = useDecision();
  const showCommonPage = useCommonFailurePage();

  const direction = directions[type];
  const amount = amounts[type];
  const means: Means = {
    points: coin.finalBalance,
    coins: Number(coin.kepCoinAmount) || 0,
    price: coin.price,
    fee: type === ZOLT_TO_KEP_COIN ? coin.zoltFee : coin.kepCoinFee,
    inWholeCoins: coin.showValuesAsUnit,
  };
  const amountReceivable = findReceivable(type, amount ?? 0, means);
  /** After "Tentar Novamente" the conversion from before is the one that is wanted. It may have taken the points already. */
  const isAnotherTry =
    route.params?.why === 'unknown' && type === initial.type && amount === initial.amounts[type];
  const isReady = canConvert(type, amount ?? 0, means) || (isAnotherTry && means.price > 0);

  // What a failed conversion has left is only known after another look.
  const isAlone = navigation.getState().index === 0;
  const lookAgain = useEffectEvent(() => {
    if (!isAlone) return;
    void coin.getKepCoinBalance();
    load();
  });
  useEffect(() => lookAgain(), []);

  const leave = useWayBack(coin.loading, () => {
    coin.updateRefreshRequestOnPage(isAlone ? 'NoRefresh' : 'KepCoinHome');
    goBack();
  });

  const choose = (chosen: ConversionType) => {
    setType(chosen);
    setProblem(undefined);
  };

  const end = (name: string, result: ConversionParams) => {
    const params: ConversionParams = {
      conversionType: type,
      zoltInputValue: amounts[ZOLT_TO_KEP_COIN] ?? 0,
      kepCoinInputValue: amounts[KEP_COIN_TO_ZOLT] ?? 0,
      ...result,
    };
    reset({ index: 0, routes: [{ name, params }] });
  };

  const closeNotice = () => setNotice(undefined);
  const convertAnyway = () => {
    closeNotice();
    decision.isSure = notice === 'held';
    void confirm();
  };

  const confirm = async () => {
    const outcome = await coin.convert(amount ?? 0, type, decision);
    if (outcome?.kind === 'earlier' && !isAnotherTry) return setNotice('earlier');
    if (outcome?.kind === 'earlier' || outcome?.kind === 'done') {
      const { kepCoinAmount, amountZoltPoints } = Object(outcome.data);
      const received = type === ZOLT_TO_KEP_COIN ? kepCoinAmount : amountZoltPoints;
      return end('KepCoinConversionSucess', { amountReceivable: received ?? amountReceivable });
    }
    if (outcome?.kind !== 'failed')
      return end('KepCoinConversionFail', outcome?.isInDoubt ? { why: 'unknown' } : {});
    const { why, answer, earlier } = outcome;
    if (earlier) {
      const { amountZoltPoints, kepCoinAmount } = Object(earlier);
      setInDoubt(direction.showGiven(formatToThousand(amountZoltPoints ?? kepCoinAmount)));
      return setNotice('held');
    }
    if (showCommonPage(outcome)) return;
    const reason = why === 'refused' ? Object(Object(answer?.data).event).message : undefined;
    end('KepCoinConversionFail', { why, reason });
  };

  return (
    <Page
      title="Converter"
      onLeave={leave}
      foot={
        <>
          <Summary label={direction.gives} value={direction.showGiven(formatToThousand(amount))} />
          <Summary
            label={direction.receives}
            value={direction.showReceived(formatToThousand(amountReceivable))}
          />
          <Button
            text="Confirmar"
            iconLeft
            iconSource="check-circle"
            buttonBackgroundColor="green"
            loading={coin.loading}
            disabled={!isReady}
            onPress={() => void confirm()}
          />
        </>
      }
    >
      <QuoteStrip quote={quote} fee={means.fee} />
      <View style={{ gap: 24, padding: 16 }}>
        <Text type="h3" bold role="heading" aria-level={2}>
          Qual valor ?
        </Text>
        <TextField
          key={type}
          label={direction.label}
          type="money"
          includeRawValueInChangeText
          keyboardType="numeric"
          maxLength={direction.maxLength}
          value={amount === undefined ? '' : formatToThousand(amount)}
          status={problem ? 'error' : 'default'}
          message={problem}
          onChangeText={(_, value) => setAmounts({ ...amounts, [type]: value })}
          onFocus={() => setProblem(undefined)}
          onBlur={() => setProblem(direction.findProblem(amount ?? 0))}
        />
        <View role="radiogroup" aria-label="O que converter" style={{ gap: 16 }}>
          <DirectionRow
            text={directions[ZOLT_TO_KEP_COIN].radio}
            available={isHeld && `${formatToThousand(means.points)} pts disponíveis`}
            isChosen={type === ZOLT_TO_KEP_COIN}
            onChoose={() => choose(ZOLT_TO_KEP_COIN)}
          />
          <DirectionRow
            text={directions[KEP_COIN_TO_ZOLT].radio}
            available={means.coins > 0 && `${formatToThousand(coin.kepCoinAmount)} KEP disponíveis`}
            isDisabled={means.coins <= 0}
            isChosen={type === KEP_COIN_TO_ZOLT}
            onChoose={() => choose(KEP_COIN_TO_ZOLT)}
          />
        </View>
        {hasFailed && <NoBalance onRetry={load} />}
      </View>
      <DoneBefore
        visible={notice === 'earlier'}
        title="Esta conversão já foi feita"
        text="Você tinha confirmado a mesma conversão, e a resposta não chegou. Ela foi feita e está no seu histórico de atividades."
        leave={['Visualizar meu saldo', () => startOver('KepCoinHome')]}
        again={['Converter mais uma vez', convertAnyway]}
        onClose={closeNotice}
      />
      <DoneBefore
        visible={notice === 'held'}
        title="Outra conversão pode ter sido feita"
        text={`Você tinha confirmado a conversão de ${inDoubt}, e a resposta não chegou. Confira no seu histórico de atividades se ela foi feita.`}
        leave={['Visualizar meu saldo', () => startOver('KepCoinHome')]}
        again={[`Converter mais ${direction.showGiven(formatToThousand(amount))}`, convertAnyway]}
        onClose={closeNotice}
      />
    </Page>
  );
}

const Summary = ({ label, value }: { label: string; value: string }) => (
  <View style={{ flexDirection: 'row', justifyContent: 'space-between', gap: 16 }}>
    <Text type="body2" style={{ flexShrink: 1 }}>
      {label}
    </Text>
    <Text type="body2" bold align="right">
      {value}
    </Text>
  </View>
);
