import { type ComponentType, useEffect } from 'react';
import { Navigation, TAB_BAR } from '~/app/core/navigation';
import type { PageProps } from '~/app/core/page';

/**
 * A page that can't be drawn without what the step before hands on, and gets it as properties. Opened without, it gives
 * way to the tab bar.
 */
export function withRecord<Params extends object>(
  needed: keyof Params,
  Content: ComponentType<Params>,
): ComponentType<PageProps<Params>> {
  return ({ route: { params } }) => (params?.[needed] === undefined ? <Leave /> : <Content {...params} />);
}

function Leave() {
  useEffect(() => Navigation.navigate(TAB_BAR), []);
  return null;
}
