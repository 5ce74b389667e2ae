import type { ScreenInfo } from '@zq-bc/ports';
import type { ReactElement } from 'react';

/** Makes what the root stack holds for one group of package screens. */
export interface NavigatorFactory {
  create(): ReactElement;
}

export type NavigatorFactoryClass = new (
  groupName: string,
  screens: ScreenInfo[],
  initialRoute?: string,
) => NavigatorFactory;
