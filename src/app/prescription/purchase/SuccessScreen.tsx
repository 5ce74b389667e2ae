import { AssetImage } from '~/app/components/asset-image';
import { Button } from '~/app/components/button';
import { Localized } from '~/app/core/texts';
import { Column, StepTitle } from './pieces';
import type { UploadType } from './recipe';

interface SuccessScreenProps {
  uploadType?: UploadType;
  dismissModal: () => void;
}

export function SuccessScreen({ uploadType, dismissModal }: SuccessScreenProps) {
  const { token, phone, attach } = Localized.strings.components.delivery.successScreen;
  const title = uploadType && { token, phone, upload: attach }[uploadType];
  return (
    <Column style={{ alignItems: 'center' }}>
      <AssetImage value="image.custom.successAttach" size="xlarge" />
      <StepTitle center>{title ?? Localized.strings.prescription.upload.sent}</StepTitle>
      <Button.Primary expanded text={Localized.strings.general.continue} onTap={dismissModal} />
    </Column>
  );
}
