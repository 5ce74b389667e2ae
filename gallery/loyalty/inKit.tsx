import { Analytics } from '@zq-bc/loyalty-app/src/core/Analytics';
import { ThemeProvider } from '@zq-bc/loyalty-app/src/kit';
import { lendPlatform, type TextStore } from '@zq-bc/loyalty-app/src/platform';
import { AnalyticsContext } from '@zq-bc/loyalty-app/src/providers/AnalyticsProvider';
import { buildEnvironment } from '~/platform/buildEnvironment';
import { WebView } from '~/platform/WebView';
import type { Family } from '../families';

const texts = new Map<string, string>();
const store: TextStore = {
  get: async key => texts.get(key),
  set: async (key, text) => void texts.set(key, text),
  remove: async key => void texts.delete(key),
};
const noop = () => undefined;

lendPlatform({
  settings: buildEnvironment,
  store,
  secrets: store,
  WebView,
  onBackButton: () => noop,
  onScreens: noop,
  getFingerprint: async () => '',
  createId: () => '',
  getIpAddress: async () => '',
  isConnected: async () => true,
  onConnectivityChange: () => () => {},
  onTokenRefused: noop,
  reportAnalytics: noop,
  reportCrash: noop,
});

const analytics = new Analytics();

/** Examples in the programme's own theme, which is the same in both brands. */
export const inKit = (family: Family): Family =>
  Object.fromEntries(
    Object.entries(family).map(([title, Example]) => [
      title,
      () => (
        <ThemeProvider>
          <AnalyticsContext value={analytics}>
            <Example />
          </AnalyticsContext>
        </ThemeProvider>
      ),
    ]),
  );
