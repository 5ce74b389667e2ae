import type { BottomTabBarProps, BottomTabNavigationOptions } from '@react-navigation/bottom-tabs';
import { CommonActions } from '@react-navigation/native';
import { View } from 'react-native';
import { BottomMenu } from '../kit/BottomMenu';
import type { IconName } from '../kit/KitIcon';
import { platform } from '../platform';
import { BagButtonMenu } from './BagButtonMenu';
import { callTaxReceipt } from './callTaxReceipt';

export interface TabOptions extends BottomTabNavigationOptions {
  /** Whether the bar is there while the tab is open. */
  tabBarVisible?: boolean;
}

interface Tab {
  label: string;
  icon: IconName;
  /** Of all tabs that there may be */
  position: number;
}

const tabs: Record<string, Tab | undefined> = {
  HomePage: { label: 'Início', icon: 'home', position: 0 },
  Explore: { label: 'Explorar', icon: 'search', position: 1 },
  MyExchanges: { label: 'Trocas', icon: 'box-open', position: 2 },
  TaxReceipt: { label: 'Ler cupom', icon: 'qrcode', position: 3 },
  HelpZolt: { label: 'Ajuda', icon: 'comments', position: 4 },
};

function hintOf({ label, position }: Tab, selected: number, count: number): string {
  const state = selected === position ? 'Selecionado,' : '';
  const place = `[tabulação], ${Math.min(position + 1, count)} de ${count}.`;
  // The two blanks stand in another place here.
  if (label === 'Trocas') return `[barra de abas]${state}  ${label}, ${place}`;
  return `[barra de abas] ${state} ${label}, ${place}`;
}

/** The tabs of the programme's own app, with the bag above them. A tab begins anew when it is opened. */
export function TabBottomMenu(
  { state, descriptors, navigation }: BottomTabBarProps,
  memberId: number | undefined,
  hasTaxReceipt: boolean,
) {
  const current = state.routes[state.index];
  const options: TabOptions | undefined = current && descriptors[current.key]?.options;
  if (!current || options?.tabBarVisible === false) return null;

  const press = (route: (typeof state.routes)[number], isCurrent: boolean) => {
    const { defaultPrevented } = navigation.emit({
      type: 'tabPress',
      target: route.key,
      canPreventDefault: true,
    });
    // The reader is a site and no tab.
    if (route.name === 'TaxReceipt') {
      void callTaxReceipt('readTaxReceitp', platform().settings.DIST, memberId, navigation);
    } else if (!isCurrent && !defaultPrevented) {
      const begin = CommonActions.reset({ index: 0, routes: [{ name: route.name }] });
      navigation.dispatch({ ...begin, target: state.key });
    }
  };

  return (
    <View>
      <BagButtonMenu onPressIt={() => navigation.navigate('Bag', { origin: current.name })} />
      <View role="tablist" style={{ flexDirection: 'row' }}>
        {state.routes.map((route, index) => {
          const tab = tabs[route.name];
          const isCurrent = index === state.index;
          return (
            <View key={route.key} style={{ flex: 1 }}>
              <BottomMenu
                accessible
                accessibilityHint={tab && hintOf(tab, state.index, hasTaxReceipt ? 5 : 4)}
                active={isCurrent}
                iconSource={tab?.icon ?? 'home'}
                text={tab?.label ?? ''}
                onPress={() => press(route, isCurrent)}
              />
            </View>
          );
        })}
      </View>
    </View>
  );
}
