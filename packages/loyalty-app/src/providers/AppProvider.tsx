import { type ReactNode, useEffect, useState } from 'react';
import { StatusBarProvider } from '../kit/StatusBarProvider';
import { ThemeProvider } from '../kit/theme';
import { PinProvider } from '../pin/PinProvider';
import { persistor } from '../store/store';
import { AnalyticsProvider } from './AnalyticsProvider';
import { ApiConfigProvider } from './ApiConfigProvider';
import { AuthOccProvider } from './AuthOccProvider';
import { AuthProvider } from './AuthProvider';
import { CatalogProvider } from './CatalogProvider';
import { FacebookSDKProvider } from './FacebookSDKProvider';
import { FilterProvider } from './FilterProvider';
import { FraudProvider } from './FraudProvider';
import { GeolocationProvider } from './GeolocationProvider';
import { InstitutionalProvider } from './InstitutionalProvider';
import { KepCoinProvider } from './KepCoinProvider';
import { LocationsProvider } from './LocationsProvider';
import { MainProvider } from './MainProvider';
import { MemberEmbeddedProvider } from './MemberEmbeddedProvider';
import { MemberVoucherProvider } from './MemberVoucherProvider';
import { MGMProvider } from './MGMProvider';
import { OrderProvider } from './OrderProvider';
import { ParamsProvider } from './ParamsProvider';
import { PartnerRedirectProvider } from './PartnerRedirectProvider';
import { PaymentProvider } from './PaymentProvider';
import { PointsTransferProvider } from './PointsTransferProvider';
import { ProductCategoriesProvider } from './ProductCategoriesProvider';
import { ProductDetailProvider } from './ProductDetailProvider';
import { ProductOptionsProvider } from './ProductOptionsProvider';
import { PushIOManagerProvider } from './PushIOManagerProvider';
import { RegulationProvider } from './RegulationProvider';
import { SecAuthProvider } from './SecAuthProvider';
import { SerasaProvider } from './SerasaProvider';
import { SortProvider } from './SortProvider';
import { StoreRateProvider } from './StoreRateProvider';
import { SugestionProvider } from './SugestionProvider';
import { TransactionProvider } from './TransactionProvider';
import { UserProvider } from './UserProvider';
import { VoucherProvider } from './VoucherProvider';
import { WelcomeProvider } from './WelcomeProvider';

interface Props {
  children: ReactNode;
}

/** Each may use those before it. */
const providers = [
  AuthProvider,
  AuthOccProvider,
  StatusBarProvider,
  ParamsProvider,
  MainProvider,
  ApiConfigProvider,
  WelcomeProvider,
  MemberEmbeddedProvider,
  ProductDetailProvider,
  ProductOptionsProvider,
  InstitutionalProvider,
  ProductCategoriesProvider,
  UserProvider,
  PaymentProvider,
  VoucherProvider,
  OrderProvider,
  GeolocationProvider,
  PushIOManagerProvider,
  FacebookSDKProvider,
  TransactionProvider,
  LocationsProvider,
  FraudProvider,
  FilterProvider,
  SortProvider,
  CatalogProvider,
  SugestionProvider,
  MemberVoucherProvider,
  MGMProvider,
  PointsTransferProvider,
  AnalyticsProvider,
  StoreRateProvider,
  ThemeProvider,
  RegulationProvider,
  SerasaProvider,
  KepCoinProvider,
  PartnerRedirectProvider,
  SecAuthProvider,
  PinProvider,
];

/** Holds everything back until the switches of the last visit are there. */
function RestoreGate({ children }: Props) {
  const [isRestored, setIsRestored] = useState(false);
  useEffect(() => void persistor.restore().then(() => setIsRestored(true)), []);
  return isRestored && children;
}

const wrap = (inner: ReactNode, Provider: (typeof providers)[number]) => <Provider>{inner}</Provider>;

/** What the programme's screens share. */
export const AppProvider = ({ children }: Props) => (
  <RestoreGate>{providers.reduceRight(wrap, children)}</RestoreGate>
);
