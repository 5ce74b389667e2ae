import type { ComponentProps } from 'react';
import { Container } from '~/app/core/container';
import { FlashMessageLayoutType, FlashMessageService, FlashMessageType } from '~/app/core/messages';
import { Navigation, useClosePage, usePageKey } from '~/app/core/navigation';
import { Localized } from '~/app/core/texts';
import { SubscriptionConfirmationAttachment } from '../components/SubscriptionConfirmationAttachment';
import { SubscriptionDetailsProvider } from '../data/SubscriptionDetailsProvider';
import { tellNotChanged } from '../messages/tellNotChanged';

type Change = Parameters<SubscriptionDetailsProvider['updateCreditCardOrAddressSubscription']>[1];

interface ConfirmationParams {
  subscriptionId: number;
  strings: ComponentProps<typeof SubscriptionConfirmationAttachment>['strings'];
  /** The subscription's next address or card. */
  data: Change;
  /** Which of the texts tells how it went. */
  message: 'addressMessage' | 'paymentMessage';
  /** The page on which the customer has chosen; it closes after the answer. */
  listKey: string;
}

function tellChange(message: ConfirmationParams['message']): void {
  const { updateSuccess } = Localized.strings.subscriptions.edit;
  FlashMessageService.show({
    type: FlashMessageType.Success,
    message: updateSuccess[message],
    icon: updateSuccess.icon,
    typeOfLayout: FlashMessageLayoutType.MODERN,
    offsetHeight: 1,
  });
}

function Confirmation({ subscriptionId, strings, data, message, listKey }: ConfirmationParams) {
  const sheetKey = usePageKey();
  const closeSheet = useClosePage();
  async function attach(change: Change) {
    const details = Container.get(SubscriptionDetailsProvider);
    const { updateError } = Localized.strings.subscriptions.edit;
    const notice = { Message: updateError[message], Icon: updateError.icon };
    if (await details.updateCreditCardOrAddressSubscription(subscriptionId, change)) tellChange(message);
    else if (!(await tellNotChanged(subscriptionId, notice, sheetKey))) return;
    closeSheet();
    Navigation.close(listKey);
  }
  return <SubscriptionConfirmationAttachment strings={strings} data={data} onTap={attach} />;
}

/** Gives a subscription another address or card, once the customer has agreed. */
export function confirmForSubscription(params: ConfirmationParams): void {
  Navigation.showOverlay('SubscriptionBottomSheet', { children: <Confirmation {...params} /> });
}
