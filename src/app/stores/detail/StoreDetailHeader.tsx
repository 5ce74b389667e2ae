import { View } from 'react-native';
import { AssetImage } from '~/app/components/asset-image';
import { VSeparator } from '~/app/components/layout';
import { HStoreDetails } from '~/app/components/typography';
import { capitalizeText } from '~/app/core/format';
import { Localized } from '~/app/core/texts';
import { useTheme } from '~/app/core/theme';
import { StoreDistance } from '../info/StoreDistance';
import type { Position, Store } from '../Store';

interface StoreDetailHeaderProps extends Pick<Store, 'name' | 'location' | 'popularPharmacy'> {
  userLocation?: Position | null;
}

export function StoreDetailHeader(props: StoreDetailHeaderProps) {
  const { name, location, popularPharmacy, userLocation } = props;
  const { spacing } = useTheme();
  return (
    <>
      <VSeparator />
      <View style={{ flexDirection: 'row', alignItems: 'center', minHeight: 70, gap: spacing.large }}>
        <View style={{ flex: 1, alignItems: 'flex-start' }}>
          <HStoreDetails role="heading" customFontSize={theme => theme.redesignTheme.fontSize.xlarge}>
            {capitalizeText(name)}
          </HStoreDetails>
          {userLocation && <StoreDistance userLocation={userLocation} location={location} showIcon={false} />}
        </View>
        {popularPharmacy && (
          <View style={{ width: 72, alignItems: 'center' }}>
            <AssetImage
              value="icon.custom.storeDetail.popularPharmacy"
              size="medium"
              accessibilityLabel={Localized.strings.stores.filter.popular}
            />
          </View>
        )}
      </View>
    </>
  );
}
