import { Announced, Button } from '@zq-bc/design-system';
import { useState } from 'react';
import { Body } from '~/app/components/typography';
import { Container } from '~/app/core/container';
import { captureException } from '~/app/core/logging';
import { useVisitEffect } from '~/app/core/page';
import { PushNotificationService } from '~/app/core/push';
import { useOnReturn } from '~/app/core/query';
import { Localized } from '~/app/core/texts';
import { openAppSettings } from '~/app/core/validation';
import { doseReminderEvents } from '../analytics';

function activate(): void {
  doseReminderEvents.activateNotifications();
  openAppSettings();
}

/** Tells customers that their phone shows no notices, until they have allowed them. */
export function NotificationsOff() {
  const texts = Localized.strings.adherence.homeAdherence;
  const [isPermitted, setPermitted] = useState(true);
  const push = Container.get(PushNotificationService);
  const follow = (answer: Promise<boolean>) => void answer.then(setPermitted).catch(captureException);
  useVisitEffect(() => follow(push.requestPermission()));
  useOnReturn(() => follow(push.checkPermission()));
  if (isPermitted) return null;
  return (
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
  );
}
