import { formatToThousand } from '../../core/formats';
import { startOver } from '../../core/navigation';
import { KepCoinConversionType, useKepCoin } from '../../providers/KepCoinProvider';
import type { ScreenProps } from '../../routes/family';
import type { ConversionParams } from './conversionParams';
import { ResultPage } from './ResultPage';
import { useScreenReport } from './useScreenReport';

/** The order for the conversion was accepted. */
export function KepCoinConversionSucess({ route }: ScreenProps<ConversionParams | undefined>) {
  const { conversionType, zoltInputValue, kepCoinInputValue, amountReceivable } = route.params ?? {};
  const { updateRefreshRequestOnPage } = useKepCoin();
  useScreenReport('/kep_coin_buy_sucess');

  const isToCoins = conversionType === KepCoinConversionType.ZOLT_TO_KEP_COIN;
  const given = formatToThousand(isToCoins ? zoltInputValue : kepCoinInputValue);
  const [from, to] = isToCoins ? ['zolt', 'Kepcoins'] : ['Kepcoins', 'zolt'];
  const name = isToCoins ? 'zolt para Kepcoin' : 'Kepcoin para zolt';

  return (
    <ResultPage
      title="Conversão realizada!"
      message={`Você acabou de converter ${given} ${from}\nem ${formatToThousand(amountReceivable)} ${to}`}
      note={`Esta transação aparecerá no seu histórico de transações como “${name}”`}
      next={[
        'Visualizar meu saldo',
        () => {
          updateRefreshRequestOnPage('KepCoinHome');
          startOver('KepCoinHome');
        },
      ]}
      toStart={() => {
        updateRefreshRequestOnPage('NoRefresh');
        startOver('Home');
      }}
    />
  );
}
