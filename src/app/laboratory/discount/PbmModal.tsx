import { TitleFocus } from '@zq-bc/design-system';
import { AssetImage } from '~/app/components/asset-image';
import { Button } from '~/app/components/button';
import { VBox, VSeparator } from '~/app/components/layout';
import { ModalComponent } from '~/app/components/modal';
import { Body2, H3 } from '~/app/components/typography';
import { Localized } from '~/app/core/texts';
import { commonTheme } from '~/app/core/theme';

export type AccountModalType = 'registerFound' | 'registerNotFound';

interface PbmModalProps {
  type?: AccountModalType;
  isVisible: boolean;
  onClose: () => void;
  onTapButton: () => void;
}

const { gutter, xGutter } = commonTheme.spacing;

/** Tells customers who aren't logged in whether their CPF has an account, and leads there. */
export default function PbmModal({ type, isVisible, onClose, onTapButton }: PbmModalProps) {
  if (!type) return null;
  const { title, message, buttonText } = Localized.strings.pbm.pbmModal[type];
  return (
    <ModalComponent isVisible={isVisible} onClose={onClose} accessibilityLabel={title}>
      <VBox noGutter hAlign="center">
        <VSeparator height={xGutter} />
        <AssetImage value="icon.custom.warning" type="grayXDark" size="small" />
        <VSeparator small />
        <TitleFocus>
          <H3 center>{title}</H3>
        </TitleFocus>
        <VSeparator small />
        <Body2 center>{message}</Body2>
        <VSeparator height={3 * gutter} />
      </VBox>
      <Button.Primary expanded text={buttonText} testID="pbmModalButton" onTap={onTapButton} />
      <VSeparator height={xGutter} />
    </ModalComponent>
  );
}
