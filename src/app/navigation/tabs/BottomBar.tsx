import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { CommonActions } from '@react-navigation/native';
import { Platform } from 'react-native';
import { TabBarButton, TabBarStrip } from './TabBarButton';

/** An iPhone says nothing of a "tab". */
const TAB_ROLE = Platform.OS === 'ios' ? 'button' : 'tab';

/** The tab bar. A press is told to the tab's listeners first, which may prevent the change. */
export function BottomBar({ state, descriptors, navigation }: BottomTabBarProps) {
  return (
    <TabBarStrip role="tablist">
      {state.routes.map((route, index) => {
        const focused = state.index === index;
        const { title = route.name, tabBarIcon, tabBarButtonTestID } = descriptors[route.key]?.options ?? {};
        const select = () => {
          const press = navigation.emit({ type: 'tabPress', target: route.key, canPreventDefault: true });
          if (focused || press.defaultPrevented) return;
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
