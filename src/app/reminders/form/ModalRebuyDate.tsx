import { TitleFocus } from '@zq-bc/design-system';
import { Loading } from '~/app/components/loading';
import { LoadingState } from '~/app/components/loading-state';
import { ModalComponent } from '~/app/components/modal';
import { H3, H4 } from '~/app/components/typography';
import { formatDate } from '~/app/core/format';
import { useQuery } from '~/app/core/query';
import { Localized } from '~/app/core/texts';
import type { ReminderInput } from '../state/Reminder';

/** When a reminder like this would tell to buy again. */
function RebuyDate({ asked }: { asked: ReminderInput }) {
  const { productId, dosage, interval, intervalType, startDate } = asked;
  const reminderRebuyDate = { productId, dosage, interval, intervalType, startDate };
  const { data, loading, error } = useQuery(
    'reminder-rebuy-date',
    { reminderRebuyDate },
    { fetchPolicy: 'no-cache' },
  );
  const { reminder, placeholder } = Localized.strings;
  return (
    <LoadingState loading={loading} error={error} data={Boolean(data)}>
      <LoadingState.Shimmer>
        <Loading />
      </LoadingState.Shimmer>
      <LoadingState.ErrorPlaceholder>
        <H4>{placeholder.error.title}</H4>
      </LoadingState.ErrorPlaceholder>
      <TitleFocus>
        <H3>{reminder.rebuyDateModal.title}</H3>
      </TitleFocus>
      <H4>{formatDate(data?.reminderRebuyDate)}</H4>
    </LoadingState>
  );
}

interface ModalRebuyDateProps {
  /** The form as it is; nothing while the dialog is closed. */
  asked?: ReminderInput;
  onClose: () => void;
}

export const ModalRebuyDate = ({ asked, onClose }: ModalRebuyDateProps) => (
  <ModalComponent isVisible={Boolean(asked)} onClose={onClose}>
    {asked && <RebuyDate asked={asked} />}
  </ModalComponent>
);
