import { apiClient } from '../core/clients';
import { isInFront, navigate, reset } from '../core/navigation';
import { dnaStorage } from '../core/session';
import { useApiConfig } from './ApiConfigProvider';
import { useAuth } from './AuthProvider';
import type { ApiConfig } from './apiConfig';
import { createProvider } from './createProvider';
import { groupByPartner, type PartnerGroup, type ProductDetail } from './groupByPartner';
import { useParams } from './ParamsProvider';
import type { ProviderState } from './ProviderState';
import { useProviderState } from './useProviderState';

const initial = {
  productDetail: {} as Partial<ProductDetail>,
  productDetailFormated: [] as readonly PartnerGroup[],
  loading: false,
};

interface Inputs {
  initialRoute: string;
  onGoBack: () => void;
  config: ApiConfig;
  loginSignup(config: ApiConfig): Promise<string | undefined>;
}

/** Leads back to the host where it had opened the reward itself. */
function showFailure({ initialRoute, onGoBack }: Inputs): void {
  if (initialRoute !== 'ProductDetail') {
    navigate('ErrorStatus', { redirect: () => reset({ index: 0, routes: [{ name: 'Home' }] }) });
    return;
  }
  navigate('ErrorStatus', {
    title: 'Erro inesperado',
    subtitle:
      'O serviço acessado está temporariamente indisponível ou passando por instabilidade. Desculpe o transtorno.',
    redirect: () => onGoBack(),
  });
}

const createOperations = (self: ProviderState<typeof initial, Inputs>) => ({
  /** Is over once the device's fingerprint is there; `loading` tells of the reward. The newest call counts. */
  async getProductDetail(productId: string, selectedSkuId = ''): Promise<void> {
    void self.load<ProductDetail>({
      what: 'reward',
      flag: 'loading',
      send: () => apiClient.get(`product/detail/${encodeURIComponent(productId)}`),
      done: ({ data }) => ({
        productDetail: data,
        productDetailFormated: groupByPartner(data, selectedSkuId),
      }),
      failed(_, { productDetail }) {
        // The member may have left, or maintenance may have been announced. What is there already stays.
        if (isInFront('ProductDetail') && productDetail.id !== productId) showFailure(self.inputs);
        return {};
      },
    });
    const { loginSignup, config } = self.inputs;
    if (!(await dnaStorage.getItem())) await loginSignup(config);
  },
  setProductDetail: (productDetail: Partial<ProductDetail>) => self.change({ productDetail }),
  setProductDetailFormatted: (productDetailFormated: readonly PartnerGroup[]) =>
    self.change({ productDetailFormated }),
});

function useProductDetailValue() {
  const { initialRoute, onGoBack } = useParams();
  const { config } = useApiConfig();
  const { loginSignup } = useAuth();
  return useProviderState(initial, createOperations, { initialRoute, onGoBack, config, loginSignup });
}

/** The reward whose page is open */
export const [ProductDetailProvider, useProductDetail] = createProvider(useProductDetailValue);
