import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { CommonActions, useIsFocused } from '@react-navigation/native';
import { InFrontContext, TAB_ROLE, usePageName } from '@zq-bc/design-system';
import { useEffect, useRef, useState } from 'react';
import { TabBarButton, TabBarStrip } from './TabBarButton';

/** Whatever opens over the tab goes first. */
function TabName({ children }: { children: string }) {
  usePageName(children, true);
  return null;
}

/** The tab that a link or another page has led to. Whoever presses a tab hears its button. */
function useLedTo(index: number) {
  const [ledTo, setLedTo] = useState<number>();
  const last = useRef(index);
  useEffect(() => {
    if (last.current !== index) setLedTo(index);
    last.current = index;
  }, [index]);
  const tellPress = (next: number) => {
    last.current = next;
    setLedTo(undefined);
  };
  return { ledTo, tellPress };
}

/** The tab bar. A press is told to the tab's listeners first, which may prevent the change. */
export function BottomBar({ state, descriptors, navigation }: BottomTabBarProps) {
  const { ledTo, tellPress } = useLedTo(state.index);
  const name = ledTo !== undefined && descriptors[state.routes[ledTo]?.key ?? '']?.options.title;
  return (
    <TabBarStrip role="tablist">
      <InFrontContext value={useIsFocused()}>{name && <TabName>{name}</TabName>}</InFrontContext>
      {state.routes.map((route, index) => {
        const focused = state.index === index;
        const { title = route.name, tabBarIcon, tabBarButtonTestID } = descriptors[route.key]?.options ?? {};
        const select = () => {
          const press = navigation.emit({ type: 'tabPress', target: route.key, canPreventDefault: true });
          if (focused || press.defaultPrevented) return;
          tellPress(index);
          navigation.dispatch({ ...CommonActions.navigate(route.name, route.params), target: state.key });
        };
        return (
          <TabBarButton
            key={route.key}
            icon={tabBarIcon?.({ focused, color: '', size: 24 })}
            label={title}
            active={focused}
            role={TAB_ROLE}
            testID={tabBarButtonTestID}
            onPress={select}
          />
        );
      })}
    </TabBarStrip>
  );
}
