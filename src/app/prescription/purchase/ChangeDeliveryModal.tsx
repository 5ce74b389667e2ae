import { TitleFocus } from '@zq-bc/design-system';
import { AssetImage } from '~/app/components/asset-image';
import { Button } from '~/app/components/button';
import { ModalComponent } from '~/app/components/modal';
import { H1 } from '~/app/components/typography';
import { Localized } from '~/app/core/texts';
import { Column } from './pieces';

interface ChangeDeliveryModalProps {
  deliveryType: keyof typeof Localized.strings.components.delivery.changeDeliveryType;
  isVisible: boolean;
  onClose: () => void;
  onTap?: () => void;
}

/** Says that the purchase now reaches the customer another way than they wanted before. */
export function ChangeDeliveryModal({ deliveryType, isVisible, onClose, onTap }: ChangeDeliveryModalProps) {
  return (
    <ModalComponent isVisible={isVisible} onClose={onClose}>
      <Column style={{ alignItems: 'center' }}>
        <AssetImage value="image.custom.successAttach" size="xlarge" />
        <TitleFocus>
          <H1 center>{Localized.strings.components.delivery.changeDeliveryType[deliveryType]}</H1>
        </TitleFocus>
        <Button.Primary expanded text={Localized.strings.general.continue} onTap={onTap ?? onClose} />
      </Column>
    </ModalComponent>
  );
}
