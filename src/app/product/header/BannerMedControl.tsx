import { isThermolabile } from '@zq-bc-delivery/business-impl/contracts';
import { View } from 'react-native';
import { AssetImage } from '~/app/components/asset-image';
import { VSeparator } from '~/app/components/layout';
import { Body, H3 } from '~/app/components/typography';
import { Localized } from '~/app/core/texts';
import { styled } from '~/app/core/theme';
import { isControlledMedicine } from '~/app/prescription';
import type { ProductDetail } from '../ProductDetail';

/** Warns of a medicine that needs a prescription or has to stay cool; the prescription matters more. */
export function BannerMedControl({ product }: { product: ProductDetail }) {
  const { advice } = Localized.strings.controlled;
  const isByPrescription = isControlledMedicine(product);
  if (!isByPrescription && !isThermolabile(product)) return null;
  const kind = isByPrescription ? 'Control' : 'Gel';
  return (
    <>
      <Box>
        <AssetImage background value={`background.bgMed${kind}`} />
        <Icon>
          <AssetImage value={`icon.custom.med${kind}`} size="medium" />
        </Icon>
        <Texts>
          <H3 mb={isByPrescription}>
            {isByPrescription ? advice.controlled_medicine_title : advice.refrigerator_medicine_title}
          </H3>
          {isByPrescription && <Body>{advice.controlled_medicine}</Body>}
        </Texts>
      </Box>
      <VSeparator />
    </>
  );
}

const Box = styled(View)(theme => ({
  minHeight: 120,
  flexDirection: 'row',
  alignItems: 'center',
  overflow: 'hidden',
  borderRadius: theme.border.radiusMedium,
}));
const Icon = styled(View)({ width: '30%', alignItems: 'center' });
const Texts = styled(View)({ flex: 1, justifyContent: 'center', paddingVertical: 12, paddingRight: 8 });
