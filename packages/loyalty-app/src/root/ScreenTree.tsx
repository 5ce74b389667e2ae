import {
  type LinkingOptions,
  type NavigationAction,
  NavigationContainer,
  NavigationIndependentTree,
  type NavigationState,
  type ParamListBase,
} from '@react-navigation/native';
import { KeyboardArea } from '@zq-bc/design-system';
import { type ReactNode, useEffect, useLayoutEffect, useRef, useState } from 'react';
import { createTreeRef, goBack, navigationRef, openRoot, startNavigating } from '../core/navigation';
import { platform } from '../platform';
import { Routes } from '../routes/Routes';

interface ScreenTreeProps {
  linking?: LinkingOptions<ParamListBase>;
  /** Goes back from where no screen lies behind. */
  onLeave?: () => void;
  /** Told the name of each screen that comes to the front. */
  onShow?: (name: string) => void;
  /** Draws nothing, and may use the navigator. */
  children: ReactNode;
}

/** The programme's screens. They know nothing of any navigator around them. */
export function ScreenTree({ linking, onLeave, onShow, children }: ScreenTreeProps) {
  const [navigator] = useState(createTreeRef);
  const openScreens = useRef(0);
  const shown = useRef<string>(undefined);

  // Before its screens may lead on
  useLayoutEffect(() => openRoot(navigator), [navigator]);
  useEffect(
    () =>
      platform().onBackButton(() => {
        goBack();
        return true;
      }),
    [],
  );

  const noteScreens = (state?: NavigationState) => {
    const count = state?.routes.length ?? 0;
    if (count !== openScreens.current) platform().onScreens(count, openScreens.current);
    openScreens.current = count;

    const name = navigationRef.getCurrentRoute()?.name;
    if (name && name !== shown.current) onShow?.(name);
    shown.current = name;
  };
  const leave = ({ type }: NavigationAction) => {
    if (type === 'GO_BACK') onLeave?.();
  };

  return (
    <NavigationIndependentTree>
      <KeyboardArea>
        <NavigationContainer
          ref={navigator}
          documentTitle={{ enabled: false }}
          linking={linking}
          onReady={() => {
            shown.current = navigationRef.getCurrentRoute()?.name;
            startNavigating();
          }}
          onStateChange={noteScreens}
          onUnhandledAction={leave}
        >
          {children}
          <Routes />
        </NavigationContainer>
      </KeyboardArea>
    </NavigationIndependentTree>
  );
}
