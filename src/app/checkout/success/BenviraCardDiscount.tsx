import { Button } from '@zq-bc/design-system';
import { View } from 'react-native';
import { AssetImage } from '~/app/components/asset-image';
import { Body, Bold } from '~/app/components/typography';
import { Localized } from '~/app/core/texts';
import { styled } from '~/app/core/theme';

interface BenviraCardDiscountProps {
  companyName: string;
  /** The card is of the group's own programme. */
  isBenvira: boolean;
  openBenefitDetails: () => void;
}

/** Names the benefit whose discount the order used. */
export function BenviraCardDiscount(props: BenviraCardDiscountProps) {
  const { companyName, isBenvira, openBenefitDetails } = props;
  const texts = Localized.strings.checkoutSuccess.benviraCardDiscount;
  const image = isBenvira ? 'checkoutCardDiscountBenvira' : 'checkoutCardDiscount';
  return (
    <Card>
      <Row>
        <View style={{ flex: 1, justifyContent: 'center' }} testID={texts.testIdText}>
          <Body accessibilityLabel={texts.title}>{texts.title}</Body>
          <Bold accessibilityLabel={companyName}>{companyName}</Bold>
        </View>
        <AssetImage
          value={`image.custom.benvira.${image}`}
          height={80}
          testID={isBenvira ? texts.testIdImageBenvira : texts.testIdImage}
        />
      </Row>
      <Button
        fullWidth
        size="small"
        styleType="conversion-ghost"
        label={texts.button}
        accessibilityLabel={texts.button}
        testID={texts.testIdButton}
        onPress={openBenefitDetails}
      />
    </Card>
  );
}

const Card = styled(View)(({ border, color, cssShadow, spacing }) => ({
  gap: spacing.large,
  marginHorizontal: spacing.gutter,
  paddingTop: spacing.large,
  paddingHorizontal: spacing.large,
  paddingBottom: spacing.small,
  borderRadius: border.radiusMedium,
  backgroundColor: color.white,
  boxShadow: cssShadow.default.both.boxShadow,
}));
const Row = styled(View)({ flexDirection: 'row', justifyContent: 'space-between', columnGap: 16 });
