import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { useIsKeyboardShown } from '@zq-bc/design-system';
import { useEffect } from 'react';
import { useAuth } from '../providers/AuthProvider';
import { useUser } from '../providers/UserProvider';
import { screenOptions } from '../routes/screenOptions';
import { routes } from '../routes/table';
import { loadItemsBag } from '../store/bag';
import { dispatch, useSelector } from '../store/store';
import { TabBottomMenu, type TabOptions } from './TabBottomMenu';

const Tab = createBottomTabNavigator();

/** Stands behind a tab that opens a site. */
const Nothing = () => null;

/** The home of the programme's own app: its main screens, side by side */
export function HomeTabs() {
  const { isLogged = false, memberNumber } = useAuth();
  const { LoyMemberId } = useUser().user;
  const { taxReceipt, multItens } = useSelector(state => state.configFeatureReducer.configFeature);
  const hasTaxReceipt = taxReceipt === true;
  /** The tabs would stand on the keyboard. */
  const isTyping = useIsKeyboardShown();
  const forMembers: TabOptions = { tabBarVisible: isLogged };
  const withoutBar: TabOptions = { tabBarVisible: false };

  useEffect(() => {
    if (memberNumber && multItens) dispatch(loadItemsBag());
  }, [memberNumber, multItens]);

  return (
    <Tab.Navigator
      backBehavior="history"
      screenOptions={{ headerShown: false, sceneStyle: screenOptions.cardStyle }}
      tabBar={props => !isTyping && TabBottomMenu(props, LoyMemberId, hasTaxReceipt)}
    >
      <Tab.Screen name="HomePage" component={routes.Home} options={forMembers} />
      <Tab.Screen name="Explore" component={routes.Explore} options={forMembers} />
      <Tab.Screen name="MyExchanges" component={routes.MyExchanges} options={forMembers} />
      {hasTaxReceipt && <Tab.Screen name="TaxReceipt" component={Nothing} options={forMembers} />}
      <Tab.Screen name="HelpZolt" component={routes.HelpZolt} options={withoutBar} />
    </Tab.Navigator>
  );
}
