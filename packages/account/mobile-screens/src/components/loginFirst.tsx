import { type RouteName, type ScreenComponent, type ScreenProps, useRefInject } from '@zq-bc/ports';
import { useState } from 'react';

/**
 * A screen for customers who are logged in. Others, whom a link may have led here, get to log in first. With another
 * customer the screen starts anew.
 */
export const loginFirst = (Screen: ScreenComponent): ScreenComponent =>
  function LoginFirst(props: ScreenProps<object>) {
    const users = useRefInject('UserRepository');
    const login = useRefInject('LoginNavigation');
    const navigator = useRefInject('Navigator');
    const moreMenu = useRefInject('MoreMenuNavigation');
    const screen = useRefInject('ScreenNavHook');
    const [customer, setCustomer] = useState<string>();
    const { name, params } = props.route;

    const check = async () => {
      if (await users.isUserLoggedIn()) {
        setCustomer(String((await users.getUser()).id));
        return;
      }
      setCustomer(undefined);
      moreMenu.navigate();
      login.navigate(() => {
        moreMenu.navigate();
        navigator.navigate(name as RouteName, params as never);
      });
    };
    screen.useFocusEffect(() => void check(), [name, params]);

    return customer ? <Screen key={customer} {...props} /> : null;
  };
