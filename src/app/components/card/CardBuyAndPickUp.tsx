import { View } from 'react-native';
import { brandName } from '~/app/core/format';
import { Localized } from '~/app/core/texts';
import { styled, ThemeFlavor, useTheme } from '~/app/core/theme';
import { AssetImage } from '../asset-image';
import { Body } from '../typography';

/** Says that the product can be bought here and picked up in a store. */
export function CardBuyAndPickUp() {
  const { theme } = useTheme();
  return (
    <Ground>
      <Icon>
        <AssetImage
          value="icon.custom.cart"
          size="xsmall"
          type={theme === ThemeFlavor.CALMIQUOR ? 'primary' : 'callToAction'}
        />
      </Icon>
      <Body style={{ flex: 1 }}>
        {Localized.strings.productDetail.buyAndPickUpCard.message(brandName(theme))}
      </Body>
    </Ground>
  );
}

const Ground = styled(View)(theme => ({
  flexDirection: 'row',
  alignItems: 'center',
  gap: theme.spacing.regular,
  padding: theme.spacing.regular,
  borderRadius: theme.border.radiusMedium,
  backgroundColor: theme.color.buyAndPickUp.bgLightest,
}));

const Icon = styled(View)(theme => ({
  width: 48,
  height: 48,
  alignItems: 'center',
  justifyContent: 'center',
  borderRadius: theme.border.radiusMedium,
  backgroundColor: theme.color.white,
}));
