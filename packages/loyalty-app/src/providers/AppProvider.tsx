import { type ReactNode, useEffect, useState } from 'react';
import { ThemeProvider } from '../kit/theme';
import { persistor } from '../store/store';
import { AnalyticsProvider } from './AnalyticsProvider';
import { ApiConfigProvider } from './ApiConfigProvider';
import { AuthProvider } from './AuthProvider';
import { MainProvider } from './MainProvider';
import { ParamsProvider } from './ParamsProvider';
import { UserProvider } from './UserProvider';

interface Props {
  children: ReactNode;
}

/** Each may use those before it. */
const providers = [
  AuthProvider,
  ParamsProvider,
  MainProvider,
  ApiConfigProvider,
  UserProvider,
  AnalyticsProvider,
  ThemeProvider,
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
