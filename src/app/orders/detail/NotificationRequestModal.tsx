import { sayAfterTitle, TitleFocus } from '@zq-bc/design-system';
import { useEffect, useState } from 'react';
import { Dimensions, View } from 'react-native';
import { AssetImage } from '~/app/components/asset-image';
import { Button } from '~/app/components/button';
import { VSeparator } from '~/app/components/layout';
import { ModalComponent } from '~/app/components/modal';
import { Pulse } from '~/app/components/pulse';
import { Link, ModalSubtitle, ModalTitle } from '~/app/components/typography';
import { captureException } from '~/app/core/logging';
import { Localized } from '~/app/core/texts';
import { openAppSettings } from '~/app/core/validation';
import { onReturnToApp } from '~/platform/appState';
import { orderDetailEvents } from './orderDetailEvents';
import { thankForNotifications } from './thankForNotifications';

const SHORT_WINDOW = 600;

/** Asks customers who get no notifications to allow them. */
export function NotificationRequestModal() {
  const { title, description, buttons } = Localized.strings.orderDetail.notificationRequestModal;
  const [isVisible, setIsVisible] = useState(false);
  const [isShort] = useState(() => Dimensions.get('window').height <= SHORT_WINDOW);

  // Readers begin with the page's own title.
  useEffect(() => sayAfterTitle(() => setIsVisible(true)), []);

  // Perhaps from the settings, where they have been allowed.
  useEffect(() => onReturnToApp(() => thankForNotifications().catch(captureException)), []);

  function answer(isAllowed: boolean) {
    setIsVisible(false);
    if (isAllowed) openAppSettings();
    orderDetailEvents.notificationsAnswered(isAllowed);
  }

  return (
    <ModalComponent isVisible={isVisible} hideCloseButton onClose={() => answer(false)}>
      <View style={{ alignItems: 'center' }}>
        <Pulse duration={1200}>
          <AssetImage value="image.custom.notificationRequest" height={isShort ? 150 : 220} />
        </Pulse>
      </View>
      <VSeparator />
      <TitleFocus>
        <ModalTitle titleFontSize={isShort ? 15 : 24}>{title}</ModalTitle>
      </TitleFocus>
      <VSeparator />
      <ModalSubtitle customTextSize={isShort ? 15 : 18}>{description}</ModalSubtitle>
      <VSeparator />
      <Button.Primary expanded text={buttons.allow} onTap={() => answer(true)} />
      <Link center role="button" style={{ margin: 16 }} onPress={() => answer(false)}>
        {buttons.notAllow}
      </Link>
    </ModalComponent>
  );
}
