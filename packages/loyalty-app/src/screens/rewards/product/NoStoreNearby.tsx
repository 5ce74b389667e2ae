/*
 * Tells the member that no store was found near, or that the search itself failed, and offers two
 * ways on. Going on takes the wanted reward to the bag; exploring leaves for other rewards. Either
 * way the tap is logged and the window hidden first, so that it doesn't stay open over the page
 * that follows.
 */
import { navigate } from '../../../core/navigation';
import { ModalView } from '../../../kit/ModalView';
import { Text } from '../../../kit/Text';
import { useAnalytics } from '../../../providers/AnalyticsProvider';
import { useLocations } from '../../../providers/LocationsProvider';
import { useWayToBag, type Wanted } from './useWayToBag';

/** With what the member was about to exchange */
interface NoStoreNearbyProps extends Partial<Wanted> {
  visible: boolean;
  /** Hides the window. */
  handleVisible: () => void;
  /** Whether nobody could be asked */
  hasError: boolean;
}

/** Says that no store is near, and lets the member go on all the same. */
export function NoStoreNearby({
  visible,
  handleVisible,
  hasError,
  productId,
  sku,
  variantText = '',
  phone = null,
}: NoStoreNearbyProps) {
  const { radius } = useLocations();
  const { trackLogEvent } = useAnalytics();
  const goToBag = useWayToBag();
  const report = (label: string) =>
    void trackLogEvent('disponibilidade-nao-disponivel', 'clique:botao', label);

  // Without a product or a sku there is nothing to put in the bag, so the press just hides the
  // window.
  const goOn = () => {
    report('continuar-mesmo-assim');
    handleVisible();
    if (productId && sku) goToBag({ productId, sku, variantText, phone });
  };
  const explore = () => {
    report('explorar-outros-premios');
    handleVisible();
    navigate('Explore');
  };

  // A failure takes precedence over the distance text, since no radius was really searched.
  // Boolean keeps a radius of 0 from being drawn as a bare number outside a Text, which React
  // Native rejects.
  return (
    <ModalView
      closeHeader
      hasImage
      hasIcon
      titleHeader="Disponibilidade"
      titleImage={hasError ? 'Ops!' : 'Não há lojas por perto'}
      visible={visible}
      onClose={handleVisible}
      hasPrimaryButton
      textPrimaryButton="Continuar mesmo assim"
      onPressPrimaryButton={goOn}
      hasSecondaryButton
      textSecondaryButton="Explorar outros prêmios"
      onPressSecondaryButton={explore}
    >
      {hasError ? (
        <Text align="center">Não foi possível localizar uma loja próxima. Tente novamente mais tarde</Text>
      ) : (
        Boolean(radius) && (
          <Text align="center">
            A loja mais próxima para retirar seu item fica a mais de <Text bold>{`${radius} km`}</Text> da sua
            localização ou CEP digitado.
          </Text>
        )
      )}
    </ModalView>
  );
}
