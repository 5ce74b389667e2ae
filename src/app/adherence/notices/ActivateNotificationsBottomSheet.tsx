import { Announced, Button } from '@zq-bc/design-system';
import { noDoseLeft } from '@zq-bc-adherence/business-impl/contracts';
import { useEffect, useState } from 'react';
import { Body, Bold } from '~/app/components/typography';
import { Container } from '~/app/core/container';
import { captureException } from '~/app/core/logging';
import type { PageProps } from '~/app/core/page';
import { PushNotificationService } from '~/app/core/push';
import { Localized } from '~/app/core/texts';
import { openAppSettings } from '~/app/core/validation';
import { doseReminderEvents } from '../analytics';
import type { SavedReminderParams } from '../reminder/SavedReminderParams';
import { HomeSheet } from '../sheet/HomeSheet';

function activate(): void {
  doseReminderEvents.activateNotifications();
  openAppSettings();
}

/** Says that the reminder is saved, and what it takes to hear of it. */
export function ActivateNotificationsBottomSheet({ route }: PageProps<SavedReminderParams>) {
  const texts = Localized.strings.adherence.homeAdherence;
  const [isPermitted, setPermitted] = useState(true);
  useEffect(() => {
    const asked = Container.get(PushNotificationService).requestPermission();
    asked.then(setPermitted).catch(captureException);
  }, []);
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
      {!isPermitted && (
        <>
          <Announced>
            <Body center>{texts.notificationsOff}</Body>
          </Announced>
          <Button
            fullWidth
            styleType="secondary"
            label={texts.activateNotifications}
            iconName="zqicon-notification"
            onPress={activate}
          />
        </>
      )}
    </HomeSheet>
  );
}
