import { TitleFocus } from '@zq-bc/design-system';
import { Button } from '~/app/components/button';
import { HBox, VSeparator } from '~/app/components/layout';
import { ModalComponent } from '~/app/components/modal';
import { Body2, ModalTitle } from '~/app/components/typography';
import { Localized } from '~/app/core/texts';

interface PbmDiscountConflictAlertProps {
  isVisible: boolean;
  onCancelTap: () => void;
  onContinueTap: () => void;
}

/** The cart has the discount of another laboratory's programme: the product can be bought without its own. */
export function PbmDiscountConflictAlert(props: PbmDiscountConflictAlertProps) {
  const { components, general } = Localized.strings;
  const { title, conflictText } = components.conflictAlert;
  return (
    <ModalComponent isVisible={props.isVisible} onClose={props.onCancelTap}>
      <TitleFocus>
        <ModalTitle>{title}</ModalTitle>
      </TitleFocus>
      <VSeparator small />
      <Body2 center>{conflictText}</Body2>
      <VSeparator />
      <HBox>
        <HBox.Item>
          <Button.Secondary expanded noMinWidth text={general.cancel} onTap={props.onCancelTap} />
        </HBox.Item>
        <HBox.Separator small />
        <HBox.Item>
          <Button.Primary expanded noMinWidth text={general.continue} onTap={props.onContinueTap} />
        </HBox.Item>
      </HBox>
    </ModalComponent>
  );
}
