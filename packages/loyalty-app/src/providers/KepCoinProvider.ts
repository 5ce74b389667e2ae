import { cryptoCatalogClient, cryptoClient } from '../core/clients';
import { type Decided, Decision, decide } from '../core/decisions';
import { platform } from '../platform';
import { loadBalance } from '../store/balance';
import { dispatch, useSelector } from '../store/store';
import { createProvider } from './createProvider';
import { usePointsTransfer } from './PointsTransferProvider';
import type { ProviderState } from './ProviderState';
import { type Member, useUser } from './UserProvider';
import { useProviderState } from './useProviderState';

export const KepCoinConversionType = {
  ZOLT_TO_KEP_COIN: 'PTSKEP',
  KEP_COIN_TO_ZOLT: 'KEPPTS',
} as const;

export type ConversionType = (typeof KepCoinConversionType)[keyof typeof KepCoinConversionType];

const NOTHING = '---';
const QUARTER_HOUR = 900_000;
/** What a conversion takes at least */
const LEAST_POINTS = 1000;

const initial = {
  kepCoinAmount: '',
  /** In reais */
  kepCoinCurrencyValue: '',
  millisecondsToRefresh: QUARTER_HOUR,
  /** In per cent; null while it isn't known */
  zoltFee: null as number | null,
  kepCoinFee: null as number | null,
  showValuesAsUnit: true,
  /** Which page asks for the balance again and again */
  refreshRequestOnPage: { kepCoinHome: true, kepCoinConversion: false },
  loading: false,
  loadingBalance: false,
  loadingPrices: false,
  loadingRates: false,
  /** As the programme gave them; an order names both. */
  priceValue: null as number | string | null,
  priceDate: null as string | null,
};

interface BalanceAnswer {
  balance?: { kepCoinAmount?: string | number; kepCoinCurrencyValue?: string | number };
  millisecondsToRefresh?: string | number;
}

interface FeesAnswer {
  convertFeePercentage?: number;
  deconvertFeePercentage?: number;
  showKepcoinAsUnit?: boolean;
}

export interface KepCoinTerms {
  status?: number;
  version?: string;
  /** With markup */
  text?: string;
}

/** What has been given and received, where the programme says so */
interface Converted {
  amountZoltPoints?: number;
  kepCoinAmount?: number;
}

const textOf = (value?: string | number | null) => String(value ?? '') || NOTHING;

const createOperations = (self: ProviderState<typeof initial, { user: Partial<Member> }>) => ({
  /** Tells what has become of it. A price has to be known. */
  async convert(
    amount: number,
    conversionType: ConversionType,
    decision = new Decision(),
  ): Promise<Decided<Converted> | undefined> {
    const { MemberNumber: memberNumber } = self.inputs.user;
    const { priceValue, priceDate } = self.read();
    if (!memberNumber || priceValue === null || priceDate === null) return undefined;

    const isToCoins = conversionType === KepCoinConversionType.ZOLT_TO_KEP_COIN;
    const body = {
      conversionType,
      cryptoCurrencyValueMoment: priceValue,
      cryptoCurrencyDateMoment: priceDate,
      memberNumber,
      amountZoltPoints: isToCoins ? amount : null,
      kepCoinAmount: isToCoins ? null : amount,
    };
    const wish = [memberNumber, conversionType, amount];
    self.change({ loading: true });
    const outcome = await decide<Converted>({
      decision,
      path: 'api/v1/orders',
      body,
      wish,
      subject: `${memberNumber} ${conversionType}`,
      isDone: ({ status }) => status === 201,
      client: cryptoClient,
    });
    self.change({ loading: false });
    // Also after a failure, which may have come too late.
    dispatch(loadBalance(self.memberNumber));
    return outcome;
  },

  async agreeTermsOfUse(termVersion?: string): Promise<unknown> {
    const { MemberNumber: memberNumber, ContactName: memberName } = self.inputs.user;
    if (!memberNumber) return undefined;
    const { answer, failure } = await self.load({
      what: 'agreement',
      flag: 'loading',
      async send() {
        const deviceIpAdress = await platform().getIpAddress();
        return cryptoClient.post('api/v1/agreements', {
          deviceIpAdress,
          memberName,
          memberNumber,
          termVersion,
        });
      },
      done: () => ({}),
    });
    return answer?.status === 201 ? { status: 201 } : failure;
  },

  /** Gives the terms; what went wrong has no text. */
  async getTermsOfUse(): Promise<KepCoinTerms> {
    const { answer, failure } = await self.load<KepCoinTerms>({
      what: 'terms',
      flag: 'loading',
      send: () => cryptoClient.get('api/v1/agreements/terms/latest'),
      done: () => ({}),
    });
    if (!answer) return Object(failure);
    const { version, text } = answer.data;
    return answer.status === 200 ? { status: 200, version, text } : {};
  },

  async getKepCoinBalance(): Promise<void> {
    await self.load<BalanceAnswer>({
      what: 'balance',
      flag: 'loadingBalance',
      send: () =>
        cryptoClient.get(`api/v1/member/${self.inputs.user.MemberNumber || self.memberNumber}/balance`),
      done: ({ status, data: { balance, millisecondsToRefresh } }) =>
        status === 200
          ? {
              kepCoinAmount: textOf(balance?.kepCoinAmount),
              kepCoinCurrencyValue: textOf(balance?.kepCoinCurrencyValue),
              millisecondsToRefresh: Number(millisecondsToRefresh) || QUARTER_HOUR,
            }
          : {},
      failed: () => ({
        kepCoinAmount: NOTHING,
        kepCoinCurrencyValue: NOTHING,
        millisecondsToRefresh: QUARTER_HOUR,
      }),
    });
  },

  async getFees(): Promise<void> {
    await self.load<FeesAnswer>({
      what: 'fees',
      flag: 'loadingRates',
      send: () => cryptoClient.get('api/v1/orders/fees'),
      done: ({ status, data }) =>
        status === 200
          ? {
              zoltFee: data.convertFeePercentage || null,
              kepCoinFee: data.deconvertFeePercentage || null,
              showValuesAsUnit: data.showKepcoinAsUnit ?? true,
            }
          : {},
      failed: () => ({ zoltFee: null, kepCoinFee: null, showValuesAsUnit: true }),
    });
  },

  async getPrices(): Promise<void> {
    await self.load<{ price?: number | string; datePrice?: string }>({
      what: 'price',
      flag: 'loadingPrices',
      send: () => cryptoCatalogClient.get('prices'),
      done: ({ data }) => ({ priceValue: data.price ?? null, priceDate: data.datePrice ?? null }),
      failed: () => ({ priceValue: null, priceDate: null }),
    });
  },

  updateRefreshRequestOnPage(page: string): void {
    const isKnown = ['KepCoinHome', 'KepCoinConversion', 'NoRefresh'].includes(page);
    const refreshRequestOnPage = {
      kepCoinHome: page === 'KepCoinHome',
      kepCoinConversion: page === 'KepCoinConversion',
    };
    if (isKnown) self.change({ refreshRequestOnPage });
  },
});

function useKepCoinValue() {
  const { user } = useUser();
  const { points } = usePointsTransfer();
  const balance = useSelector(state => state.balance.balance);
  const { priceValue, priceDate, ...value } = useProviderState(initial, createOperations, { user });

  const finalBalance = balance - (Number(points) || 0);
  const coins = Number(value.kepCoinAmount);
  return {
    ...value,
    price: Number(priceValue) || 0,
    /** What isn't about to be sent to somebody */
    finalBalance,
    buyDisabled: finalBalance < LEAST_POINTS && !(coins >= 1),
  };
}

/** Points as the programme's own coin, and back */
export const [KepCoinProvider, useKepCoin] = createProvider(useKepCoinValue);
