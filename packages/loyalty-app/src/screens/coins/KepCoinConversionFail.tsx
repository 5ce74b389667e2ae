import { reset, startOver } from '../../core/navigation';
import type { Failed } from '../../core/outcome';
import { useKepCoin } from '../../providers/KepCoinProvider';
import type { ScreenProps } from '../../routes/family';
import type { ConversionParams } from './conversionParams';
import { ResultPage } from './ResultPage';
import { useScreenReport } from './useScreenReport';

const tryAgain = 'Você pode tentar realizar uma nova conversão clicando no botão “Tentar novamente”.';
const notes: Partial<Record<Failed['why'], string>> = {
  unreachable: `Sem conexão com a Zolt: nada foi convertido. ${tryAgain}`,
  unknown: `${tryAgain} Se só a confirmação se perdeu, a conversão não se repete.`,
};

/** Nothing was converted, as far as anybody knows. */
export function KepCoinConversionFail({ route }: ScreenProps<ConversionParams | undefined>) {
  const { why = 'refused', reason } = route.params ?? {};
  const { updateRefreshRequestOnPage } = useKepCoin();
  useScreenReport('/kep_coin_buy_fail');

  return (
    <ResultPage
      hasFailed
      title="Erro ao efetuar conversão!"
      message={'Tivemos um problema ao concluir\nsua conversão.'}
      note={notes[why] ?? [reason, tryAgain].filter(Boolean).join(' ')}
      next={[
        'Tentar Novamente',
        () => {
          updateRefreshRequestOnPage('KepCoinConversion');
          reset({ index: 0, routes: [{ name: 'KepCoinConversion', params: route.params }] });
        },
      ]}
      toStart={() => {
        updateRefreshRequestOnPage('KepCoinHome');
        startOver('KepCoinHome');
      }}
    />
  );
}
