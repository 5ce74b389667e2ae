import type { ComponentType } from 'react';
import type { OpenedWith } from '~/app/core/page';
import { SubscriptionBottomSheet } from './SubscriptionBottomSheet';

/** A page that shows in a sheet what others show in one of their own. */
export const withSheet =
  <Props extends object>(Content: ComponentType<Props>) =>
  ({ route }: OpenedWith<Props>) => (
    <SubscriptionBottomSheet
      route={{ ...route, params: { children: <Content {...(route.params as Props)} /> } }}
    />
  );
