/*
 * Shows the hours of customer service with buttons for calling and writing, and a way into the
 * chat if its feature flag allows it. The page class deals with navigation and analytics, while
 * the function component inside it holds the state, since hooks can't be used in a class.
 */
import { openAddress } from '@zq-bc/ports';
import { useEffect, useState } from 'react';
import { Root, VBox, VSeparator } from '~/app/components/layout';
import { LinkButton } from '~/app/components/link-button';
import { Body } from '~/app/components/typography';
import { Container } from '~/app/core/container';
import { addTestId } from '~/app/core/format';
import { captureException } from '~/app/core/logging';
import { Navigation } from '~/app/core/navigation';
import { AppPageComponent } from '~/app/core/page';
import { RemoteConfigService } from '~/app/core/remote-config';
import { Localized } from '~/app/core/texts';
import { ChatBotProvider } from '../chat/ChatBotProvider';
import { ChatBotMoreMenu } from './ChatBotMoreMenu';
import { contactEvents } from './contactEvents';

/**
 * Returns a handler, so that calling it during render opens nothing until the button is tapped.
 */
const open = (address: string) => () => openAddress(address);

/** How to reach customer service, and when. */
export class ContactPage extends AppPageComponent {
  override componentDidMount(): void {
    // Needed for `componentDidAppear` to be called on this instance.
    Navigation.events().bindComponent(this);
  }

  override componentDidAppear(): void {
    // Sent on appearing rather than on mounting, so coming back to the page counts again.
    contactEvents.pageShown();
  }

  override render() {
    return <Contact />;
  }
}

function Contact() {
  const { contact, automationTestId } = Localized.strings;
  // The initializer runs once per mount; a configuration that changes later shows when the page is
  // mounted anew.
  const [hours] = useState(() =>
    Container.get(RemoteConfigService).getString('contact_available_hours_text'),
  );
  // Starts out false, so the chat entry stays hidden until the flag arrives, and also when asking
  // for it fails: the error is logged and the state is left as it is.
  const [hasChat, setHasChat] = useState(false);
  useEffect(() => {
    Container.get(ChatBotProvider).getChatBotFeatureFlag().then(setHasChat, captureException);
  }, []);

  return (
    <Root bgColor>
      <VBox>
        <VSeparator />
        <Body>{hours}</Body>
        <VSeparator />
        <LinkButton
          image="icon.custom.phone"
          text={contact.phone}
          onTap={open(`tel:${contact.phoneNumber}`)}
          {...addTestId(automationTestId.contact.phone)}
        />
        <LinkButton
          image="icon.custom.mail"
          text={contact.email}
          onTap={open(`mailto:${contact.email}`)}
          {...addTestId(automationTestId.contact.email)}
        />
        {hasChat && (
          <>
            <VSeparator />
            <ChatBotMoreMenu onPress={() => Navigation.showModal('ChatBotPage')} marginHorizontal={false} />
          </>
        )}
      </VBox>
    </Root>
  );
}
