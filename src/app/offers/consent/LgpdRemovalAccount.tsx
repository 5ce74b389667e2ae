import { type ReactNode, useState } from 'react';
import { AlertContent } from '~/app/components/alert-content';
import { ModalComponent } from '~/app/components/modal';
import { Body, Link } from '~/app/components/typography';
import { Container } from '~/app/core/container';
import { captureException } from '~/app/core/logging';
import { PushNotificationUseCase } from '~/app/core/push';
import { UserProvider } from '~/app/core/session';
import { Localized } from '~/app/core/texts';

async function removeAccount(): Promise<void> {
  const session = Container.get(UserProvider);
  await session.removeAccount(async () => {
    await Container.get(PushNotificationUseCase).disassociateDevice();
    await session.logout();
  });
}

/** Ends the sentence that is given with the way out for those who want no data kept at all. */
export function LgpdRemovalAccount({ children }: { children: ReactNode }) {
  const [isAsked, setAsked] = useState(false);
  const { title, description, cancel, or, link, end } = Localized.strings.lgpd.removal;
  const close = () => setAsked(false);
  const confirm = () => {
    close();
    removeAccount().catch(captureException);
  };
  return (
    <>
      <Body>
        {children}
        {or}
        <Link role="link" onPress={() => setAsked(true)}>
          {link}
        </Link>
        {end}
      </Body>
      <ModalComponent isVisible={isAsked} onClose={close} accessibilityLabel={title}>
        <AlertContent
          title={title}
          description={description}
          neutral={{ text: cancel, onTap: close }}
          alert={{ text: Localized.strings.general.ok, onTap: confirm }}
        />
      </ModalComponent>
    </>
  );
}
