import { useNow } from '@zq-bc/ports';
import { Thumbnail } from '~/app/components/thumbnail';
import { Container } from '~/app/core/container';
import { useTheme } from '~/app/core/theme';
import type { Reminder, ReminderLooks, ReminderSuggestion } from '../state/Reminder';
import { ReminderService } from '../state/ReminderService';
import { ProgressCircle } from './ProgressCircle';

interface ReminderPictureProps {
  reminder?: Reminder | ReminderSuggestion | null;
  /** A reminder that still has to be completed shows a lock in an empty ring. */
  isLocked?: boolean;
  /** The look that the customer has just chosen. */
  look?: ReminderLooks;
  /** After how many days the ring warns of a reminder that doesn't say so; without it, never. */
  usualAlert?: number;
}

/** What the medicine looks like, and how much of it has been taken. */
export function ReminderPicture({ reminder, isLocked, look, usualAlert }: ReminderPictureProps) {
  const { color } = useTheme();
  const aspect = look?.aspect ?? (isLocked ? undefined : reminder?.aspect);
  const chosen = look?.color ?? (isLocked ? undefined : reminder?.color);
  const readProgress = () =>
    Container.get(ReminderService).getReminderProgress(
      !isLocked && reminder && 'startDate' in reminder ? reminder : undefined,
    );
  const { total, rebuyAlert } = readProgress();
  const current = useNow(() => readProgress().current);
  return (
    <ProgressCircle totalCount={total || 10} currentCount={current} alertThreshold={rebuyAlert || usualAlert}>
      <Thumbnail
        fixedWidth
        size="small"
        img={
          aspect ? { uri: aspect.value } : isLocked ? 'icon.custom.lock' : 'image.placeholder.emptyReminder'
        }
        tintColor={chosen?.value ?? (isLocked ? color.alert : color.primary)}
      />
    </ProgressCircle>
  );
}
