import { TitleFocus } from '@zq-bc/design-system';
import { Button } from '~/app/components/button';
import { VSeparator } from '~/app/components/layout';
import { ModalComponent } from '~/app/components/modal';
import { Body, H3 } from '~/app/components/typography';
import { Localized } from '~/app/core/texts';

/** Explains how a laboratory's discount works. */
export function PbmDiscountInfo({ isVisible, onClose }: { isVisible: boolean; onClose: () => void }) {
  const { header, body, buttonText } = Localized.strings.tooltipModal;
  return (
    <ModalComponent isVisible={isVisible} onClose={onClose} accessibilityLabel={header}>
      <TitleFocus>
        <H3>{header}</H3>
      </TitleFocus>
      <VSeparator small />
      <Body>{body}</Body>
      <VSeparator />
      <Button.Secondary expanded text={buttonText} onTap={onClose} />
    </ModalComponent>
  );
}
