import { useState } from 'react';
import { FormShimmer } from '~/app/components/form-shimmer';
import { Root } from '~/app/components/layout';
import { LoadingState } from '~/app/components/loading-state';
import { Placeholder } from '~/app/components/placeholder';
import { Container } from '~/app/core/container';
import type { QueryData, RequestFailure } from '~/app/core/graphql';
import { showError } from '~/app/core/messages';
import { useClosePage } from '~/app/core/navigation';
import { AppPageComponent, type PageProps } from '~/app/core/page';
import { useQuery } from '~/app/core/query';
import { useContainer } from '~/app/core/StateContainer';
import { Localized } from '~/app/core/texts';
import { reminderEvents } from '../reminderEvents';
import type { ReminderInput } from '../state/Reminder';
import { ReminderProvider } from '../state/ReminderProvider';
import { ReminderForm, type ReminderProduct } from './ReminderForm';
import { tellSaved } from './tellSaved';

function ReminderCreate({ product }: { product: ReminderProduct }) {
  const texts = Localized.strings.reminder.create;
  const loading = useContainer(ReminderProvider, state => state.create.loading);
  // With the search in which the product was found.
  const close = useClosePage(2);
  // The form keeps the answer that it began with, also while its customer logs in again.
  const [first, setFirst] = useState<QueryData<'reminder-suggestion'>>();
  const variables = { productId: product.sku, productIdString: product.skuString };
  const { data, error, retry } = useQuery('reminder-suggestion', first ? null : variables);
  if (data && !first) setFirst(data);

  const save = async (input: ReminderInput) => {
    reminderEvents.created(product.name);
    try {
      const created = await Container.get(ReminderProvider).create(input);
      if (!created) return;
      tellSaved(created, texts.success);
      close();
    } catch (failure) {
      const { message } = failure as RequestFailure;
      showError(message);
    }
  };
  return (
    <LoadingState loading={!error} error={error} data={Boolean(first)}>
      <LoadingState.Shimmer>
        <FormShimmer />
      </LoadingState.Shimmer>
      <LoadingState.ErrorPlaceholder>
        <Placeholder type={Placeholder.Type.Generic} onTap={() => void retry()} />
      </LoadingState.ErrorPlaceholder>
      {first && (
        <ReminderForm
          reminder={first.reminderSuggestion}
          product={product}
          loading={loading}
          submitButtonLabel={texts.submit}
          onSubmit={save}
        />
      )}
    </LoadingState>
  );
}

/** Makes a reminder for a product that the customer picked in the search. */
export class ReminderCreatePage extends AppPageComponent<PageProps<'ReminderCreatePage'>> {
  override render() {
    const { guard, route } = this.props;
    return (
      <Root>{guard?.authorized && route.params && <ReminderCreate product={route.params.product} />}</Root>
    );
  }
}
