import { zipCodeInText } from '@zq-bc/ports';
import { View } from 'react-native';
import { AssetImage } from '~/app/components/asset-image';
import { LinkButton } from '~/app/components/link-button';
import { Body, H3 } from '~/app/components/typography';
import type { AddressFields } from '~/app/core/format';
import { Localized } from '~/app/core/texts';

interface CrumpledAddressProps {
  address: AddressFields;
  /** Shows a link that leads to the address's correction. */
  edit?: boolean;
  onTap?: () => void;
}

/** What is known of a postal code, on two lines; at first that may be the code alone. */
export function CrumpledAddressInformation({ address, edit, onTap }: CrumpledAddressProps) {
  const { street, district, city, uf, zipCode } = address;
  const town = [city, uf].filter(Boolean).join(' - ');
  return (
    <View style={{ flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 16 }}>
      <AssetImage value="icon.custom.addressFoward" size="xsmall" />
      <View style={{ flex: 1 }}>
        <H3>{street || city || zipCodeInText(zipCode)}</H3>
        {town && (
          <Body>
            {[district, town].filter(Boolean).join(', ')} - {zipCodeInText(zipCode)}
          </Body>
        )}
      </View>
      {edit && (
        <LinkButton
          disableUnderline
          imageOnRight
          image="icon.atomic.chevronRight"
          iconSize={22}
          text={Localized.strings.general.editSave}
          onTap={onTap}
        />
      )}
    </View>
  );
}
