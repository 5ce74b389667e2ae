import { useNow } from '@zq-bc/ports';
import { View } from 'react-native';
import { LinkButton } from '~/app/components/link-button';
import { Body } from '~/app/components/typography';
import { Container } from '~/app/core/container';
import { Localized } from '~/app/core/texts';
import { styled, useTheme } from '~/app/core/theme';
import type { Reminder } from '../state/Reminder';
import { ReminderService } from '../state/ReminderService';

const ICON = 20;

interface OfReminder {
  reminder: Reminder;
}

const textsOf = () => Localized.strings.reminder.list.description;

export const ReminderBlockedOptions = () => <Body type="alert">{textsOf().blocked.label}</Body>;

export function ReminderActivatedNotStartedOptions({ reminder }: OfReminder) {
  const days = useNow(() => Container.get(ReminderService).getWhenReminderStart(reminder));
  return days > 0 ? <Body>{textsOf().willStart.labelWithQuantity(days)}</Body> : null;
}

export function ReminderActivatedOptions({ reminder }: OfReminder) {
  const remaining = useNow(() => Container.get(ReminderService).getReminderProgress(reminder).remaining);
  return remaining > 0 ? <Body>{textsOf().activated.labelWithQuantity(remaining)}</Body> : null;
}

interface CountEndingProps extends OfReminder {
  onBuyOnlineTap: () => void;
  onShowStore: () => void;
}

export function ReminderCountEndingOptions({ reminder, onBuyOnlineTap, onShowStore }: CountEndingProps) {
  const { asset } = useTheme();
  const { countEnding, countEnded } = textsOf();
  const name = reminder.productName ?? '';
  const isProductEnding = useNow(
    () => Container.get(ReminderService).getReminderStatus(reminder).isProductEnding,
  );
  return (
    <>
      <Body>{isProductEnding ? countEnding.label : countEnded}</Body>
      <Links>
        <LinkButton
          image={asset.navBar.cart}
          iconSize={ICON}
          text={countEnding.buyOnline}
          accessibilityLabel={`${countEnding.buyOnline}: ${name}`}
          onTap={onBuyOnlineTap}
        />
        <LinkButton
          image="icon.atomic.gps"
          iconSize={ICON}
          text={countEnding.closestStore}
          accessibilityLabel={`${countEnding.closestStore}: ${name}`}
          onTap={onShowStore}
        />
      </Links>
    </>
  );
}

const Links = styled(View)(({ spacing }) => ({
  flexDirection: 'row',
  flexWrap: 'wrap',
  columnGap: spacing.large,
}));
