import { Button } from '@zq-bc/design-system';
import { View } from 'react-native';
import { AssetImage } from '~/app/components/asset-image';
import { Scroll } from '~/app/components/layout';
import { Touchable } from '~/app/components/touchable';
import { Body, BodyBold, H2 } from '~/app/components/typography';
import { addTestId } from '~/app/core/format';
import { Localized } from '~/app/core/texts';
import { styled, useTheme } from '~/app/core/theme';
import { NewBuyAndPickUpTabs } from '../PickUpStore';

const { LOCATION, ZIPCODE } = NewBuyAndPickUpTabs;

/** The sign of the other search, by the tab that it is on */
export const CALL_TO_ACTION_ICON_OPTIONS = {
  [LOCATION]: 'icon.custom.buyAndPickup.buyAndPickupMaps',
  [ZIPCODE]: 'icon.custom.buyAndPickup.buyAndPickupGps',
};

interface BuyAndPickupNotFoundStoresWarningProps {
  title: string;
  /** Stands above the other search, whose sign comes after it. */
  subTitle: string;
  callToActionIcon: string;
  showPharmacyPartial: boolean;
  buyAndPickupTab: NewBuyAndPickUpTabs;
  /** Looks for stores in another district. */
  onPressClear?: () => void;
  /** Goes to the other tab. */
  onPress: () => void;
}

function OtherSearch(props: BuyAndPickupNotFoundStoresWarningProps) {
  const { subTitle, callToActionIcon: icon, onPress } = props;
  const { storeNotFoundWarning } = Localized.strings.buyAndPickUp;
  const { bgButton } = useTheme().color.buyAndPickUp;
  return (
    <>
      <Body center>{subTitle}</Body>
      <CallToAction {...addTestId('findNearbyStoresBy')} onPress={onPress}>
        <AssetImage value={icon} size="xsmall" type={bgButton} />
        <BodyBold style={{ flexShrink: 1, color: bgButton }}>{storeNotFoundWarning(icon, false)}</BodyBold>
      </CallToAction>
    </>
  );
}

/** No store was found here; offers another way to look for one. */
export function BuyAndPickupNotFoundStoresWarning(props: BuyAndPickupNotFoundStoresWarningProps) {
  const { title, showPharmacyPartial, buyAndPickupTab, onPressClear, onPress } = props;
  const { searchForStores, searchOtherAddress, closeToMe } = Localized.strings.buyAndPickUp;
  return (
    <Scroll contentContainerStyle={{ padding: 24, gap: 16 }}>
      <View style={{ alignItems: 'center' }}>
        <AssetImage value="image.address.notFoundIllustrationWithoutBackground" size="xlarge" />
      </View>
      <H2 center>{title}</H2>
      {!showPharmacyPartial && <OtherSearch {...props} />}
      {showPharmacyPartial && buyAndPickupTab === LOCATION && (
        <Button fullWidth label={searchForStores} onPress={onPress} />
      )}
      {showPharmacyPartial && buyAndPickupTab === ZIPCODE && (
        <>
          <Button fullWidth label={searchOtherAddress} onPress={onPressClear} />
          <Button
            fullWidth
            styleType="secondary"
            iconName="zqicon-near-me"
            label={closeToMe}
            onPress={onPress}
          />
        </>
      )}
    </Scroll>
  );
}

const CallToAction = styled(Touchable)({
  flexDirection: 'row',
  alignItems: 'center',
  justifyContent: 'center',
  columnGap: 8,
  minHeight: 44,
});
