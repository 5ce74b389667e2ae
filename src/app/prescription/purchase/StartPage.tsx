import { useColumn } from '@zq-bc/design-system';
import { View } from 'react-native';
import { AssetImage } from '~/app/components/asset-image';
import { DividerGray } from '~/app/components/layout';
import { Bold } from '~/app/components/typography';
import { Localized } from '~/app/core/texts';
import { styled } from '~/app/core/theme';
import { prescriptionEvents } from '../prescriptionEvents';
import { Choice, Column, StepTitle } from './pieces';

interface StartPageProps {
  sku: number;
  addToCart: (sku: number) => Promise<unknown>;
  chooseDelivery: () => void;
  onClose: () => void;
  cepPage: () => void;
}

/** Asks how the customer wants to get the medicine. */
export function StartPage({ sku, addToCart, chooseDelivery, onClose, cepPage }: StartPageProps) {
  const texts = Localized.strings.components.delivery.deliveryOption;
  const pickUp = () => {
    prescriptionEvents.pickUpChosen();
    void addToCart(sku);
    chooseDelivery();
    onClose();
  };
  const receive = () => {
    cepPage();
    prescriptionEvents.deliveryChosen();
  };
  return (
    <Column>
      <StepTitle>{texts.title}</StepTitle>
      {/* Or its picture would be cut where it is wide. */}
      <Banner style={{ minHeight: useColumn().width / 5 }}>
        <AssetImage background value="background.recipeBanner" />
        <Bold style={{ maxWidth: '70%' }}>{texts.banner}</Bold>
      </Banner>
      <Choice icon="icon.custom.bagIcon" title={texts.storeTitle} text={texts.store} onPress={pickUp} />
      <DividerGray />
      <Choice
        icon="icon.custom.locationIcon"
        title={texts.deliveryTitle}
        text={texts.delivery}
        onPress={receive}
      />
    </Column>
  );
}

const Banner = styled(View)(({ border, spacing }) => ({
  justifyContent: 'center',
  overflow: 'hidden',
  padding: spacing.medium,
  borderRadius: border.radius,
}));
