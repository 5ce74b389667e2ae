import { TitleFocus } from '@zq-bc/design-system';
import { useState } from 'react';
import { View } from 'react-native';
import { AssetImage } from '~/app/components/asset-image';
import { Button } from '~/app/components/button';
import { VSeparator } from '~/app/components/layout';
import { LinkButton } from '~/app/components/link-button';
import { ModalComponent } from '~/app/components/modal';
import { TouchableOpacityIcon } from '~/app/components/touchable';
import { H3 } from '~/app/components/typography';
import { NewHomePageAnalytics } from '~/app/core/analytics';
import { Container } from '~/app/core/container';
import { holdPage, Navigation, toPackage } from '~/app/core/navigation';
import { Localized } from '~/app/core/texts';
import { LgpdProvider } from './LgpdProvider';

/** The page opens when the modal has gone. */
const DELAY = 600;

interface HomeLgpdModalProps {
  /** There is no way around it. */
  isMandatory: boolean;
  onClose: () => void;
}

/** Invites customers to say what may be done with their data. */
export function HomeLgpdModal({ isMandatory, onClose }: HomeLgpdModalProps) {
  const { modalTitle, buttonText, updateLater } = Localized.strings.lgpd;
  const [isLeaving, setLeaving] = useState(false);

  const openConsents = () => {
    Container.get(NewHomePageAnalytics).handleOpenModalLgpd();
    const isPackageInCharge = Container.get(LgpdProvider).isPackageInCharge();
    const toPackageScreen = toPackage(
      'account/lgpd/data-privacy-onboarding-screen',
      'OnBoardingDataPrivacyNavigation',
      consents => consents.navigate(),
    );
    if (isPackageInCharge && toPackageScreen) {
      onClose();
      toPackageScreen();
      return;
    }
    setLeaving(true);
    // Until then a second tap must not reach the home page beneath.
    const release = holdPage(Navigation.topKey() ?? '');
    const params = isMandatory ? { navigationType: 'modal' as const } : { dontShowForm: true };
    setTimeout(() => {
      release();
      onClose();
      Navigation.showModal('LgpdPage', params);
    }, DELAY);
  };

  return (
    <ModalComponent
      isVisible={!isLeaving}
      hideCloseButton
      dontCloseOnTapOutside
      accessibilityLabel={modalTitle}
    >
      {!isMandatory && (
        <TouchableOpacityIcon
          accessibilityLabel={Localized.strings.general.close}
          onPress={onClose}
          style={{ alignSelf: 'flex-end' }}
        >
          <AssetImage value="icon.atomic.close" size="xxsmall" />
        </TouchableOpacityIcon>
      )}
      <View style={{ alignItems: 'center' }}>
        <AssetImage value="image.custom.lgpdImage" size="xlarge" />
      </View>
      <VSeparator />
      <TitleFocus>
        <H3 center>{modalTitle}</H3>
      </TitleFocus>
      <VSeparator />
      <Button.CallToAction expanded text={buttonText} onTap={openConsents} />
      {!isMandatory && (
        <View style={{ alignItems: 'center', marginTop: 16 }}>
          <LinkButton alert text={updateLater} onTap={onClose} />
        </View>
      )}
    </ModalComponent>
  );
}
