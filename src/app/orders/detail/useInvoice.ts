import { useTask } from '@zq-bc/ports';
import { queryLoosely } from '~/app/core/graphql';
import { captureException } from '~/app/core/logging';
import { FlashMessageDuration, FlashMessageService, FlashMessageType } from '~/app/core/messages';
import { Localized } from '~/app/core/texts';
import { openPdf } from '~/platform/files';
import { type OrderParams, orderNumber } from './orderNumber';

function showError(message: string): void {
  FlashMessageService.show({
    type: FlashMessageType.Error,
    message,
    messageDuration: FlashMessageDuration.Long,
  });
}

/** Fetches an order's invoice and opens it with the phone's own reader. */
export function useInvoice(idString: string, params: OrderParams) {
  const { invoice_not_found, download_error } = Localized.strings.components.invoice;
  const [isLoading, submit] = useTask();

  async function open() {
    const onError = ({ message }: Error) => showError(message);
    const answer = await queryLoosely('order-invoice', orderNumber(params), {
      fetchPolicy: 'no-cache',
      onError,
    });
    const danfe = answer?.orderInvoice?.danfe;
    if (danfe) {
      try {
        await openPdf(`NF_${idString}.pdf`, danfe);
      } catch (error) {
        captureException(error);
        showError(download_error);
      }
    } else if (answer) {
      showError(invoice_not_found);
    }
  }
  return [() => void submit(open), isLoading] as const;
}
