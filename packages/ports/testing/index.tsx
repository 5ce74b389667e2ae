import { render } from '@testing-library/react-native';
import { getTheme, ThemeProvider } from '@zq-bc/design-system';
import { Fragment, type ReactNode, useEffect, useLayoutEffect } from 'react';
import { ScrollView } from 'react-native';
import {
  DIContainerImpl,
  DIProvider,
  type EndpointConfig,
  type FetchOptions,
  forgetChanges,
  HoldScreen,
  type PackageMain,
  type ScreenInfo,
} from '../src';

/** What screens have sent without waiting for its end: whoever leaves them never hears of it. `useSubmission` holds them. */
const unheld = new Set<string>();
afterEach(() => {
  const keys = [...unheld];
  unheld.clear();
  expect(keys).toEqual([]);
});

/** Counts as open while it is drawn. */
function Open({ keys, name, children }: { keys: string[]; name: string; children: ReactNode }) {
  useLayoutEffect(() => {
    keys.push(name);
    return () => void keys.splice(keys.indexOf(name), 1);
  }, [keys, name]);
  return children;
}

/**
 * A host for a package's tests: registers the packages under test over stand-ins of what the app lends them.
 * `navigate`, `logEvent` and `getFlag` tell and say what a test needs, and `ask` answers for the back end: it gets an
 * endpoint's key and its variables. `single` puts anything else in place.
 */
export function startPackages(brand: 'Calmitov' | 'Calmiquor', ...packages: PackageMain[]) {
  forgetChanges();
  const screens = new Map<string, ScreenInfo>();
  const navigate = jest.fn();
  const openKeys: string[] = [];
  let held = 0;
  const hold = () => {
    held += 1;
    return () => {
      held -= 1;
    };
  };
  const navigator = {
    navigate,
    addToStack: jest.fn(),
    endFlow: jest.fn(() => true),
    goBack: jest.fn(),
    topKey: () => openKeys.at(-1),
    isOpen: (key?: string) => key !== undefined && openKeys.includes(key),
    removeFromStack: jest.fn(),
  };
  const closePage = jest.fn(() => true);
  const logEvent = jest.fn(async () => {});
  const getFlag = jest.fn(() => ({ asBoolean: false, asNumber: 0, asString: '' }));

  const ask = jest.fn(async (_key?: string, _variables?: unknown): Promise<unknown> => undefined);
  const entries = new Map<string, FetchOptions>();
  const endpoints: EndpointConfig = {
    addEndpoint(key, config) {
      entries.set(key, config);
      return endpoints;
    },
    getEndpoint: key => ({ ...entries.get(key), path: key }),
  };
  const interceptors = { add: () => interceptors } as never;

  const container = new DIContainerImpl();
  const writer = {
    addScreen(screen: ScreenInfo) {
      screens.set(screen.getRoute(), screen);
      return writer;
    },
  };
  container
    .single('NavigationMapWriter', () => writer as never)
    .single('Navigator', () => navigator)
    .single('EndpointConfigMapper', () => endpoints)
    .single('EndpointConfig', () => endpoints)
    .single('InterceptorWriter', () => interceptors)
    .single('ErrorInterceptorWriter', () => interceptors)
    .single('Networking', () => ({
      fetch(_url, config) {
        const key = config?.path ?? '';
        const isChange = entries.get(key)?.path?.startsWith('mutation');
        if (isChange && openKeys.length > 0 && held === 0) unheld.add(key);
        return ask(key, config?.body) as never;
      },
      resetLink() {},
    }))
    .single('ScreenNavHook', () => ({
      useVisitEffect: useEffect,
      useFocusEffect: useEffect,
      useLeaveQuestion() {},
      useClosePage: () => closePage,
    }))
    .single('Analytics', () => ({ logEvent }))
    .single('FeatureFlag', () => ({ get: getFlag }))
    .single('EnvironmentConfig', () => {
      return { getFlagName: () => brand, getByKey: (key: string) => `<${key}>` } as never;
    })
    .single('Theme', () => ({ get: () => 'black' }))
    .single('LoginFirst', () => Screen => Screen)
    .single('KeyboardAvoidingViewFactory', () => ({ create: content => <>{content}</> }))
    .single('LazyScrollView', () => ScrollView)
    .single('Spared', () => Fragment)
    .single('BottomBarFactory', () => ({ get: () => <></> }));
  for (const main of packages) main(container);

  return {
    container,
    navigate,
    navigator,
    closePage,
    logEvent,
    getFlag,
    ask,
    /** Draws the screen that a package registered under this route. */
    async open(route: string, params: object = {}) {
      const Screen = screens.get(route)?.getComponent();
      if (!Screen) throw new Error(`No screen "${route}"`);
      return render(
        <DIProvider container={container}>
          <ThemeProvider theme={getTheme(brand.toLowerCase())}>
            <HoldScreen value={hold}>
              <Open keys={openKeys} name={route}>
                <Screen route={{ key: route, name: route, params }} />
              </Open>
            </HoldScreen>
          </ThemeProvider>
        </DIProvider>,
      );
    },
  };
}
