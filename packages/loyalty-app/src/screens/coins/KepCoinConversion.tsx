import { useEffect, useEffectEvent, useState } from 'react';
import { View } from 'react-native';
import { statusOf } from '../../core/failures';
import { formatToThousand } from '../../core/formats';
import { goBack, reset } from '../../core/navigation';
import { Button } from '../../kit/Button';
import { Text } from '../../kit/Text';
import { TextField } from '../../kit/TextField';
import { type ConversionType, KepCoinConversionType, useKepCoin } from '../../providers/KepCoinProvider';
import { useBalance } from '../../providers/useBalance';
import type { ScreenProps } from '../../routes/family';
import { NoBalance } from '../../routes/NoBalance';
import { Page } from '../../routes/Page';
import { useBackButton } from '../../routes/useBackButton';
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

  // What a failed conversion has left is only known after another look.
  const isAlone = navigation.getState().index === 0;
  const lookAgain = useEffectEvent(() => {
    if (!isAlone) return;
    void coin.getKepCoinBalance();
    load();
  });
  useEffect(() => lookAgain(), []);

  // Whoever left during a conversion wouldn't learn how it ended.
  const leave = () => {
    if (coin.loading) return;
    coin.updateRefreshRequestOnPage(isAlone ? 'NoRefresh' : 'KepCoinHome');
    goBack();
  };
  useBackButton(leave);

  const choose = (chosen: ConversionType) => {
    setType(chosen);
    setProblem(undefined);
  };

  const confirm = async () => {
    const result = await coin.convert(amount ?? 0, type);
    const status = statusOf(result) ?? 0;
    const isDone = status === 201;
    const params: ConversionParams = {
      conversionType: type,
      zoltInputValue: amounts[ZOLT_TO_KEP_COIN] ?? 0,
      kepCoinInputValue: amounts[KEP_COIN_TO_ZOLT] ?? 0,
      ...(isDone ? { amountReceivable } : { isInDoubt: status === 0 || status >= 500 }),
    };
    const name = isDone ? 'KepCoinConversionSucess' : 'KepCoinConversionFail';
    reset({ index: 0, routes: [{ name, params }] });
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
            disabled={!canConvert(type, amount ?? 0, means)}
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
