import type { ReactNode } from 'react';
import { BottomSheet } from '~/app/components/bottom-sheet';
import { VBox } from '~/app/components/layout';
import { Navigation } from '~/app/core/navigation';
import type { PageProps } from '~/app/core/page';

export interface SubscriptionBottomSheetParams {
  children?: ReactNode;
  /** Takes over what happens when the customer leaves the sheet, closing it too. */
  handlerClose?: () => void;
}

/** A sheet for whatever a subscription has to ask. */
export function SubscriptionBottomSheet({ route }: PageProps<'SubscriptionBottomSheet'>) {
  const { children, handlerClose = () => void Navigation.close(route.key) } = route.params ?? {};
  return (
    <BottomSheet hideDragIndicator onClose={handlerClose}>
      <VBox expanded>{children}</VBox>
    </BottomSheet>
  );
}
