/*
 * Puts a reward's page together and decides what its main button does. The choice of partner and
 * variant, the phone number and the exchange each live in a hook; this component passes their
 * results to the parts that draw them. A press on the button hands the chosen sku to redeem, and
 * what the store check then needs comes back through stores, which drives the two windows at the
 * end of the page.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { View } from 'react-native';
import { contentPage } from '../../../core/content';
import { navigate } from '../../../core/navigation';
import { BannerCarousel } from '../../../kit/BannerCarousel';
import { Button } from '../../../kit/Button';
import { ProductRecommendations } from '../../../kit/ProductRecommendations';
import { Text } from '../../../kit/Text';
import { useAnalytics } from '../../../providers/AnalyticsProvider';
import { useAuth } from '../../../providers/AuthProvider';
import type { PartnerGroup, ProductDetail } from '../../../providers/groupByPartner';
import { useProductOptions } from '../../../providers/ProductOptionsProvider';
import { useBalance } from '../../../providers/useBalance';
import { pointsOf } from '../../../providers/VoucherProvider';
import { Page } from '../../../routes/Page';
import { itemAnalitycs } from '../../exchange/itemAnalitycs';
import { HelpBar } from '../HelpBar';
import { AvailabilityModal } from './AvailabilityModal';
import { Choices } from './Choices';
import { Entries } from './Entries';
import { NoStoreNearby } from './NoStoreNearby';
import { PhoneField, usePhone } from './PhoneField';
import { Pictures } from './Pictures';
import { isChosen, isSkuAvailable } from './skuChoice';
import { useRedemption } from './useRedemption';
import { useSkuChoice } from './useSkuChoice';

export interface RewardProps {
  product: Partial<ProductDetail>;
  partners: readonly PartnerGroup[];
}

/** A reward, what it costs at whom, and the way to exchange points for it */
export function Reward({ product, partners }: RewardProps) {
  const choice = useSkuChoice(partners);
  const { sku, partner, variantText } = choice;
  // When no number is needed the value is null and the status stays "default", so the phone can't
  // block the button.
  const phone = usePhone(product.showExtraInfoForRedemption === true);
  const { redeem, stores } = useRedemption(product);
  const { commerceBanners, productRecommendations, loading } = useProductOptions();
  const { isLogged } = useAuth();
  const { trackLogEvent, trackLogExtraEvent } = useAnalytics();
  const balance = useBalance();
  // Held here and not in the window, so the typed code is still there when the window opens again.
  const [zipCode, setZipCode] = useState('');

  const trackTap = (kind: string, label: string) =>
    void trackLogEvent('pdp-produto', `clique:${kind}`, label);
  // Undefined until a variant is settled, and the trigger for the report below. Going from one
  // variant to another and back reports three views.
  const shownId = isChosen(sku) ? sku.repositoryId : undefined;
  // Reads the sku of the latest render without making it a dependency, so a new sku object with
  // the same id isn't reported twice.
  const reportShown = useEffectEvent(() => {
    if (!isChosen(sku)) return;
    void trackLogExtraEvent('view_item', {
      value: undefined,
      currency: 'BRL',
      metric1: undefined,
      items: [itemAnalitycs(sku.displayName, sku.repositoryId, pointsOf(sku))],
    });
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each variant
  useEffect(() => reportShown(), [shownId]);

  // A variant that isn't settled yet still counts as available. The member then sees a disabled
  // "Trocar agora" and can go on choosing, while "Indisponível" is kept for a missing partner or
  // sku, or a settled variant that can't be had.
  const canBeHad = partner && sku && (!isChosen(sku) || isSkuAvailable(sku));
  // 0 while no variant is settled or when the sku has no list price. It only feeds the balance
  // check for the help bar, not the exchange.
  const listPrice = (isChosen(sku) && sku.listPrices?.zoltPriceGroup) || 0;

  const renderButton = () => {
    // Comes before the stock check, so a guest is asked to log in even for a reward that is
    // unavailable.
    if (!isLogged) {
      const logIn = () => {
        trackTap('botao', 'acesse-sua-conta-para-trocar');
        navigate('Login');
      };
      return <Button text="Acesse sua conta para trocar" onPress={logIn} />;
    }
    if (!canBeHad) return <Button disabled text="Indisponível" />;
    return (
      <Button
        text="Trocar agora"
        loading={stores.isChecking}
        disabled={phone.status === 'error' || !isChosen(sku)}
        onPress={() => {
          // Narrows the types that redeem needs, and does nothing when the record, which may be
          // partial, has no id.
          if (!isChosen(sku) || !product.id) return;
          redeem({ productId: product.id, sku, variantText, phone: phone.value });
        }}
      />
    );
  };

  // Entries gets the sku only once it is settled, since its stores link searches for one exact
  // variant. The help bar is left out only when covers gives exactly false; any other answer keeps
  // it. The windows stay mounted and take their visibility from stores.
  return (
    <Page title="Detalhes do prêmio" foot={renderButton()}>
      <Pictures product={product} />
      <Choices product={product} partners={partners} choice={choice} />
      {product.showExtraInfoForRedemption && <PhoneField phone={phone} />}
      <Entries
        product={product}
        sku={isChosen(sku) ? sku : undefined}
        variantOptions={partner?.variantOptions}
      />
      <View style={{ gap: 24, paddingVertical: 24 }}>
        <BannerCarousel contentPage={contentPage.PDP} banners={commerceBanners.slides} isLoading={loading} />
        <ProductRecommendations
          contentPage={contentPage.PDP}
          productData={productRecommendations}
          isLoading={loading}
        />
      </View>
      {balance.covers(listPrice) !== false && (
        <HelpBar onPress={() => trackTap('botao', 'precisa-de-ajuda')}>
          <Text bold>Precisa de ajuda?</Text>
          <Text>Fale com a gente pelo chat.</Text>
        </HelpBar>
      )}
      <AvailabilityModal zipCode={zipCode} handleChange={setZipCode} {...stores.question} />
      <NoStoreNearby {...stores.refusal} />
    </Page>
  );
}
