import type { ReactElement } from 'react';
import type { NavigatorFactoryClass } from './NavigatorFactory';
import type { ScreenGroups } from './ScreenGroups';
import { StackNavFactory } from './StackNavFactory';

/** Turns the packages' screens into entries of the root stack, each group in its own way. */
export class ScreenFactoryFactory {
  private readonly factories = new Map<string, NavigatorFactoryClass>();

  register(group: string, factory: NavigatorFactoryClass): this {
    this.factories.set(group, factory);
    return this;
  }

  /** A group without a factory of its own is shown as cards, so that no screen is out of reach. */
  create(groups: ScreenGroups): ReactElement[] {
    return [...groups.getScreensByGroup()].map(([group, screens]) => {
      const Factory = this.factories.get(group) ?? StackNavFactory;
      return new Factory(group, screens, groups.getGroupInitialRoute(group)).create();
    });
  }
}
