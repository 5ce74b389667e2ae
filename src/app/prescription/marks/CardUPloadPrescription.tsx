import { openAddress } from '@zq-bc/ports';
import { View } from 'react-native';
import { AssetImage } from '~/app/components/asset-image';
import { Card } from '~/app/components/card';
import { Touchable } from '~/app/components/touchable';
import { Bold } from '~/app/components/typography';
import { Container } from '~/app/core/container';
import { EnvironmentService } from '~/app/core/environment';
import { useContainer } from '~/app/core/StateContainer';
import { Localized } from '~/app/core/texts';
import { APP_THEME, styled, ThemeFlavor } from '~/app/core/theme';
import { UploadPrescriptionProvider } from '../state/UploadPrescriptionProvider';

/** Opens the brand's page for prescriptions, outside the app. */
function openPrescriptionPage(sku: number): void {
  const page = Container.get(EnvironmentService).getString('PRESCRIPTION_SITE_URL');
  const isCalmiquor = Container.get(APP_THEME).theme === ThemeFlavor.CALMIQUOR;
  openAddress(isCalmiquor ? `${page}?sku=${sku}&screen=PDP` : page);
}

/** Sends a product's prescription outside the app, or says that it was sent. */
export function CardUPloadPrescription({ skuProduct }: { skuProduct: number }) {
  const isSent = useContainer(UploadPrescriptionProvider, state =>
    state.savedPrescriptions.includes(skuProduct),
  );
  const { send_the_prescription, send, sended } = Localized.strings.controlled.prescription;
  return (
    <Card.UploadPrescription>
      <Panel>
        <Bold style={{ flex: 1 }}>{send_the_prescription}</Bold>
        <SendButton
          accessibilityRole="button"
          disabled={isSent}
          onPress={() => openPrescriptionPage(skuProduct)}
        >
          <AssetImage
            value={isSent ? 'icon.atomic.check' : 'icon.custom.iconSubmitPrescription'}
            size="xxsmall"
            type="white"
          />
          <Label>{isSent ? sended : send}</Label>
        </SendButton>
      </Panel>
    </Card.UploadPrescription>
  );
}

const Panel = styled(View)(({ color, spacing }) => ({
  flexDirection: 'row',
  alignItems: 'center',
  columnGap: spacing.small,
  padding: spacing.small,
  backgroundColor: color.grayXLight,
}));
const SendButton = styled(Touchable)(({ border, color }) => ({
  flex: 1,
  flexDirection: 'row',
  alignItems: 'center',
  justifyContent: 'center',
  columnGap: 8,
  minHeight: 42,
  borderRadius: border.radius,
  backgroundColor: color.discount,
}));
const Label = styled(Bold)(({ color }) => ({ color: color.white }));
