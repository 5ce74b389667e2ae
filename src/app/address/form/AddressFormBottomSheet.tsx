import { TitleFocus } from '@zq-bc/design-system';
import { View } from 'react-native';
import { BottomSheet } from '~/app/components/bottom-sheet';
import { Button } from '~/app/components/button';
import { useCloseOnBack } from '~/app/components/header';
import { LinkButton } from '~/app/components/link-button';
import { Body, H2 } from '~/app/components/typography';
import { Navigation } from '~/app/core/navigation';
import type { PageProps } from '~/app/core/page';
import { Localized } from '~/app/core/texts';
import { addressEvents } from '../addressEvents';

/** Asks before an address is left without saving what was changed. */
export function AddressFormBottomSheet({ route: { key } }: PageProps) {
  const texts = Localized.strings.form.address.bottomsheet;
  const goOn = () => {
    if (Navigation.close(key)) addressEvents.stayed();
  };
  /** The form lies right beneath. */
  const leave = () => {
    if (!Navigation.close(key)) return;
    addressEvents.left();
    Navigation.pop();
  };
  useCloseOnBack(true, goOn);
  return (
    <BottomSheet hideDragIndicator onClose={goOn}>
      <View style={{ alignItems: 'center', gap: 16, padding: 16 }}>
        <TitleFocus>
          <H2 center>{texts.exitWithoutSaving}</H2>
        </TitleFocus>
        <Body center>{texts.exit}</Body>
        <Button.CallToAction expanded text={texts.continue} onTap={goOn} />
        <LinkButton
          disableUnderline
          imageOnRight
          image="icon.atomic.chevronRight"
          iconSize={22}
          text={texts.doExitWithoutSaving}
          onTap={leave}
        />
      </View>
    </BottomSheet>
  );
}
