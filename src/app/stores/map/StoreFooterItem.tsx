import { View } from 'react-native';
import { AssetImage } from '~/app/components/asset-image';
import { Touchable } from '~/app/components/touchable';
import { Body } from '~/app/components/typography';
import { Localized } from '~/app/core/texts';
import { hues, styled } from '~/app/core/theme';

const Frame = styled(Touchable)(({ border, color, spacing }) => ({
  flex: 1,
  alignItems: 'center',
  justifyContent: 'center',
  gap: spacing.small,
  marginVertical: spacing.medium,
  marginHorizontal: spacing.xSmall,
  paddingHorizontal: spacing.large,
  borderRadius: border.radiusSmall,
  backgroundColor: color.white,
  boxShadow: `0px 2px 5px ${hues.shadow.map}`,
}));

const Circle = styled(View)(({ color }) => ({
  width: 48,
  height: 48,
  alignItems: 'center',
  justifyContent: 'center',
  borderRadius: 24,
  backgroundColor: color.store.buttonBackground,
}));

/** Asks for more stores, after the last card. */
export const StoreFooterItem = ({ onPress }: { onPress: () => void }) => (
  <Frame onPress={onPress}>
    <Circle>
      <AssetImage value="icon.custom.store.seeMore" size="xsmall" type="store.buttonText" />
    </Circle>
    <Body>{Localized.strings.storesList.seeMore}</Body>
  </Frame>
);
