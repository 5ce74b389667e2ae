import { noDoseLeft } from '@zq-bc-adherence/business-impl/rules';
import { Bold } from '~/app/components/typography';
import type { PageProps } from '~/app/core/page';
import { Localized } from '~/app/core/texts';
import { HomeSheet } from '../sheet/HomeSheet';
import { NotificationsOff } from './NotificationsOff';

/** Says that the reminder is saved, and what it takes to hear of it. */
export function ActivateNotificationsBottomSheet({ route }: PageProps<'ActivateNotificationsBottomSheet'>) {
  const texts = Localized.strings.adherence.homeAdherence;
  const subtitle =
    route.params?.rings === false ? (
      noDoseLeft
    ) : (
      <>
        {`${texts.subtitleUnabledLabel} `}
        <Bold>{texts.enableNotificationsLabel}</Bold>
        {` ${texts.reminderMedication}`}
      </>
    );
  return (
    <HomeSheet title={texts.isAlrightNotification} subtitle={subtitle} closeButton={texts.closeLabel}>
      <NotificationsOff />
    </HomeSheet>
  );
}
