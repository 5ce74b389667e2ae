import { TitleFocus } from '@zq-bc/design-system';
import { useState } from 'react';
import { View } from 'react-native';
import { Button } from '~/app/components/button';
import { VSeparator } from '~/app/components/layout';
import { ModalComponent } from '~/app/components/modal';
import { Body2, H1 } from '~/app/components/typography';
import { Navigation } from '~/app/core/navigation';
import type { PageProps } from '~/app/core/page';
import { Localized } from '~/app/core/texts';
import { orderDetailEvents } from '../detail/orderDetailEvents';

export interface PixAlertParams {
  visible?: boolean;
  onClose?: () => void;
  origin?: string;
}

/** Says that an instant payment hasn't arrived yet. */
export function PixConfirmationAlert({ route: { key, params } }: PageProps<'PixConfirmationAlert'>) {
  const { title, description, buttonText } = Localized.strings.components.pix.confirmationAlert;
  const [isVisible, setIsVisible] = useState(params?.visible ?? false);

  function close() {
    orderDetailEvents.missingPixClosed();
    params?.onClose?.();
    setIsVisible(false);
    Navigation.close(key);
  }

  return (
    <ModalComponent isVisible={isVisible} onClose={close}>
      <View style={{ paddingHorizontal: 18 }}>
        <TitleFocus>
          <H1>{title}</H1>
        </TitleFocus>
        <VSeparator height={24} />
        <Body2>{description}</Body2>
        <VSeparator height={24} />
        <Button.Primary expanded text={buttonText} onTap={close} />
      </View>
      <VSeparator height={24} />
    </ModalComponent>
  );
}
