import { useState } from 'react';
import { useClosePage } from '~/app/core/navigation';
import type { PageProps } from '~/app/core/page';
import { usePreventDoubleTap } from '../sheet/usePreventDoubleTap';
import { ReminderRebuyOptions } from '../state/repetitions';
import { PickerSheet } from './PickerSheet';
import { SwipePicker } from './SwipePicker';

/** Asks how often the reminder to buy again comes back. */
export function RebuyBottomSheet({ route: { params } }: PageProps<'RebuyIntervalBottomSheet'>) {
  const [repetition, setRepetition] = useState(params?.defaultValue);
  const { debounce } = usePreventDoubleTap();
  const closePage = useClosePage();
  const confirm = () =>
    debounce(() => {
      if (repetition) params?.handleSetRebuyRepetition(repetition);
      closePage();
    });
  return (
    <PickerSheet title={params?.title} onConfirm={confirm}>
      <SwipePicker
        items={ReminderRebuyOptions}
        initialSelectedIndex={ReminderRebuyOptions.findIndex(({ value }) => value === params?.defaultValue)}
        accessibilityLabel={params?.title}
        onChange={({ item }) => setRepetition(item.value)}
      />
    </PickerSheet>
  );
}
