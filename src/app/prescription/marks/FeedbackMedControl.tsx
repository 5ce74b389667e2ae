import { TitleFocus } from '@zq-bc/design-system';
import { View } from 'react-native';
import { AlertContent } from '~/app/components/alert-content';
import { AssetImage } from '~/app/components/asset-image';
import { VSeparator } from '~/app/components/layout';
import { ModalComponent } from '~/app/components/modal';
import { Body, Bold, H2 } from '~/app/components/typography';
import { Localized } from '~/app/core/texts';
import { styled, ThemeFlavor, useTheme } from '~/app/core/theme';

interface FeedbackMedControlProps {
  visible: boolean;
  /** Called however the customer leaves the reminder. */
  onClose: () => void;
}

/** Reminds who buys a controlled medicine of what to do in the store. */
export function FeedbackMedControl({ visible, onClose }: FeedbackMedControlProps) {
  const { theme } = useTheme();
  const brand = theme === ThemeFlavor.CALMIQUOR ? 'Calmiquor' : 'Calmitov';
  const steps = [
    Localized.strings.prescription.feedback.checkValidity,
    Localized.strings.prescription.feedback.goTo(brand),
    Localized.strings.prescription.feedback.bring,
  ];
  return (
    <ModalComponent isVisible={visible} onClose={onClose}>
      <AlertContent neutral={{ text: Localized.strings.prescription.feedback.button, onTap: onClose }}>
        <Column>
          <AssetImage value="image.custom.modalMedControl" size="xlarge" />
          <Body type="secondary">{Localized.strings.prescription.feedback.title}</Body>
          <TitleFocus>
            <H2>{Localized.strings.prescription.feedback.remember} </H2>
          </TitleFocus>
          <VSeparator small />
          {steps.map((step, index) => (
            <Step key={step}>
              <Body type="secondary" style={{ minWidth: 12 }}>
                <Bold>{index + 1}</Bold>
              </Body>
              <Body style={{ flex: 1 }}>{step}</Body>
            </Step>
          ))}
        </Column>
      </AlertContent>
    </ModalComponent>
  );
}

const Column = styled(View)({ minHeight: 350, alignItems: 'center', justifyContent: 'center' });
const Step = styled(View)({ flexDirection: 'row', alignSelf: 'stretch', columnGap: 8, paddingVertical: 4 });
