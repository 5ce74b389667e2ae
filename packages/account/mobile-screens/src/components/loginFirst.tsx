import { type ScreenComponent, type ScreenProps, useRefInject } from '@zq-bc/ports';
import { useEffect, useState } from 'react';

/** A screen for customers who are logged in. Others, whom a link may have led here, get to log in first. */
export const loginFirst = (Screen: ScreenComponent): ScreenComponent =>
  function LoginFirst(props: ScreenProps<object>) {
    const users = useRefInject('UserRepository');
    const login = useRefInject('LoginNavigation');
    const navigator = useRefInject('Navigator');
    const moreMenu = useRefInject('MoreMenuNavigation');
    const [isLoggedIn, setLoggedIn] = useState(false);
    const { name, params } = props.route;

    useEffect(() => {
      void users.isUserLoggedIn().then(isIn => {
        setLoggedIn(isIn);
        if (isIn) return;
        moreMenu.navigate();
        login.navigate(() => {
          moreMenu.navigate();
          navigator.navigate(name, params);
        });
      });
    }, [users, login, navigator, moreMenu, name, params]);

    return isLoggedIn ? <Screen {...props} /> : null;
  };
