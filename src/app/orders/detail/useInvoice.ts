import { useTask } from '@zq-bc/ports';
import { query } from '~/app/core/graphql';
import { captureException } from '~/app/core/logging';
import { FlashMessageDuration, showError } from '~/app/core/messages';
import { Localized } from '~/app/core/texts';
import { openPdf } from '~/platform/files';
import { type OrderParams, orderNumber } from './orderNumber';

const look = { messageDuration: FlashMessageDuration.Long };

/** Fetches an order's invoice and opens it with the phone's own reader. */
export function useInvoice(idString: string, params: OrderParams) {
  const { invoice_not_found, download_error } = Localized.strings.components.invoice;
  const [isLoading, start] = useTask();

  async function open() {
    const answer = await query('order-invoice', orderNumber(params), { fetchPolicy: 'no-cache' });
    const danfe = answer.error ? undefined : answer.data.orderInvoice?.danfe;
    if (!danfe) {
      showError(answer.error?.message ?? invoice_not_found, look);
      return;
    }
    try {
      await openPdf(`NF_${idString}.pdf`, danfe);
    } catch (error) {
      captureException(error);
      showError(download_error, look);
    }
  }
  return [() => void start(open), isLoading] as const;
}
