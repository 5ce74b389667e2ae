/*
 * Shows the available vouchers of the partner picked in the list, and opens the product page for
 * the one tapped. Name and logo come with the route and are there at once, while the vouchers are
 * fetched when the screen mounts. A small reducer holds the vouchers with the loading and failure
 * flags, and renderVouchers picks what to show from these three. The retry button runs the same
 * load again.
 */
import { useEffect, useEffectEvent, useReducer } from 'react';
import { View } from 'react-native';
import { apiClient } from '../../../core/clients';
import { ErrorApi } from '../../../kit/ErrorApi';
import { ErrorPrize } from '../../../kit/ErrorPrize';
import { ImageCustom } from '../../../kit/ImageCustom';
import { LoadingSticks } from '../../../kit/LoadingSticks';
import { Text } from '../../../kit/Text';
import { Touchable } from '../../../kit/Touchable';
import { useThemeContext } from '../../../kit/theme';
import { useAnalytics } from '../../../providers/AnalyticsProvider';
import type { ProductDetail, ProductSku } from '../../../providers/groupByPartner';
import { pointsOf } from '../../../providers/VoucherProvider';
import type { ScreenProps } from '../../../routes/family';
import { Page } from '../../../routes/Page';
import { isSkuAvailable } from '../product/skuChoice';
import type { GiftCard } from './useGiftCards';
import { Voucher } from './Voucher';

/**
 * Loading starts as true, so the first render, before the effect has run, shows the loading sign
 * and not the message that no voucher is available.
 */
const initial = { skus: [] as ProductSku[], isLoading: true, hasFailed: false };

interface ChangeState {
  type: 'change_state';
  payload: Partial<typeof initial>;
}

/**
 * Merges the payload over the old state, so fields it does not name are kept: { isLoading: true,
 * hasFailed: false } leaves skus as they were.
 */
const reduce = (state: typeof initial, { payload }: ChangeState) => ({ ...state, ...payload });

/** The vouchers of one partner, by their worth */
export function PartnerVouchers({ route, navigation }: ScreenProps<GiftCard>) {
  const { id, displayName, brand, childSKUs } = route.params;
  const { greys } = useThemeContext().theme.colorsZolt;
  const { trackLogEvent } = useAnalytics();
  const [{ skus, isLoading, hasFailed }, dispatch] = useReducer(reduce, initial);
  const changeState = (payload: ChangeState['payload']) => dispatch({ type: 'change_state', payload });

  // Sets both flags at the start, so a retry replaces the error with the loading sign. A failed
  // request ends in the catch, which lets the callers use void without an unhandled rejection.
  const load = async () => {
    changeState({ isLoading: true, hasFailed: false });
    try {
      // The id becomes one segment of the path, so it has to be encoded: "a/b" turns into "a%2Fb"
      // and does not add a segment.
      const { data } = await apiClient.get<ProductDetail>(`product/detail/${encodeURIComponent(id)}`);
      // A product without childSKUs counts as one with no vouchers and leads to the empty message,
      // not to the error.
      changeState({ isLoading: false, skus: (data.childSKUs ?? []).filter(isSkuAvailable) });
    } catch {
      changeState({ isLoading: false, hasFailed: true });
    }
  };
  // The effect event keeps load out of the dependencies, so the fetch starts on mount and not on
  // every render. The void matters too: an effect may return only a cleanup function, not a
  // promise.
  const begin = useEffectEvent(() => void load());
  useEffect(() => begin(), []);

  // The product page gets both ids: the partner's product, and the voucher chosen within it.
  const open = ({ repositoryId }: ProductSku) => {
    void trackLogEvent('vale-compras', 'clique:card:vale', brand);
    navigation.navigate('ProductDetail', { id, skuRepositoryId: repositoryId });
  };

  // The order of the checks counts. After a failed first load skus is empty as well, so testing
  // for emptiness before hasFailed would hide the error and its retry button.
  const renderVouchers = () => {
    if (isLoading) return <LoadingSticks />;
    if (hasFailed) return <ErrorApi hasButton buttonAction={() => void load()} />;
    if (skus.length === 0) return <ErrorPrize label="Nenhum vale-compra disponível nesta loja" />;
    return (
      <View style={{ flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', rowGap: 16 }}>
        {skus.map(sku => (
          <Touchable
            key={sku.repositoryId}
            onPress={() => open(sku)}
            style={{ width: 156, marginHorizontal: 4 }}
          >
            <Voucher
              prices={{
                zoltPriceGroup: pointsOf(sku),
                zoltPriceGroupReais: sku.listPrices?.zoltPriceGroupReais,
              }}
            />
          </Touchable>
        ))}
      </View>
    );
  };

  return (
    <Page title="Vale-compras">
      <View style={{ flexGrow: 1, alignItems: 'center', paddingVertical: 28, paddingHorizontal: 16 }}>
        <View
          style={{
            width: 112,
            height: 112,
            alignItems: 'center',
            justifyContent: 'center',
            borderWidth: 1,
            borderRadius: 8,
            borderColor: greys.grey2,
          }}
        >
          <ImageCustom
            imagePartner
            contentFit="contain"
            source={{ uri: childSKUs?.[0]?.partnerImgUrl }}
            style={{ width: 90, height: 57 }}
          />
        </View>
        <Text type="h4" bold align="center" role="heading" aria-level={2} style={{ marginTop: 24 }}>
          {displayName}
        </Text>
        <Text align="center" style={{ marginVertical: 16 }}>
          Escolha o valor do seu vale-compra
        </Text>
        {renderVouchers()}
      </View>
    </Page>
  );
}
