import { reset, startOver } from '../../core/navigation';
import { useKepCoin } from '../../providers/KepCoinProvider';
import type { ScreenProps } from '../../routes/family';
import type { ConversionParams } from './conversionParams';
import { ResultPage } from './ResultPage';
import { useScreenReport } from './useScreenReport';

const notes = {
  failed: 'Você pode tentar realizar uma nova conversão clicando no botão “Tentar novamente”.',
  inDoubt:
    'Não recebemos a confirmação. Tente novamente com o mesmo valor: se a conversão já foi feita, ela não se repete.',
};

/** Nothing was converted, as far as anybody knows. */
export function KepCoinConversionFail({ route }: ScreenProps<ConversionParams | undefined>) {
  const { updateRefreshRequestOnPage } = useKepCoin();
  useScreenReport('/kep_coin_buy_fail');

  return (
    <ResultPage
      hasFailed
      title="Erro ao efetuar conversão!"
      message={'Tivemos um problema ao concluir\nsua conversão.'}
      note={route.params?.isInDoubt ? notes.inDoubt : notes.failed}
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
