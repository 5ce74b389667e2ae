import { useState } from 'react';
import type { ScreenProps } from '../../routes/family';
import { CodeEntry } from './CodeEntry';
import type { HeldRequest } from './useHeldRequest';

/** Asks for the code without which the programme doesn't do what the member wants. */
export function Mfa({ route, navigation }: ScreenProps<HeldRequest>) {
  const { fraudInfo } = route.params;
  // A wrong code may bring another check, while the screen is open.
  const [check, setCheck] = useState({ fraudInfo, count: 0 });
  if (check.fraudInfo !== fraudInfo) setCheck({ fraudInfo, count: check.count + 1 });
  return (
    <CodeEntry
      key={check.count}
      {...route.params}
      wasWrong={check.count > 0}
      isInFront={() => navigation.isFocused()}
    />
  );
}
