import type { ReactNode } from 'react';
import { BottomSheet } from '~/app/components/bottom-sheet';
import { VBox } from '~/app/components/layout';
import { Navigation } from '~/app/core/navigation';
import { AppPageComponent, type PageProps } from '~/app/core/page';

export interface SubscriptionBottomSheetParams {
  children?: ReactNode;
  /** Takes over what happens when the customer leaves the sheet, closing it too. */
  handlerClose?: () => void;
}

/** A sheet for whatever a subscription has to ask. */
export class SubscriptionBottomSheet extends AppPageComponent<PageProps<SubscriptionBottomSheetParams>> {
  private readonly close = (): void => {
    const { params, key } = this.props.route;
    if (params?.handlerClose) params.handlerClose();
    else Navigation.close(key);
  };

  override render() {
    return (
      <BottomSheet hideDragIndicator onClose={this.close}>
        <VBox expanded>{this.props.route.params?.children}</VBox>
      </BottomSheet>
    );
  }
}
