import { zipCodeInText } from '@zq-bc/ports';
import { View } from 'react-native';
import { AssetImage } from '~/app/components/asset-image';
import { Button } from '~/app/components/button';
import { Body, BodyBold } from '~/app/components/typography';
import { capitalizeText } from '~/app/core/format';
import { Localized } from '~/app/core/texts';
import { styled } from '~/app/core/theme';

interface BuyAndPickupChangeZipcodeProps {
  /** The postal code or the district that was searched */
  zipcode: string;
  showPharmacyPartial: boolean;
  onTap: () => void;
}

/** Says where the stores are looked for, and lets the customer look elsewhere. */
export function BuyAndPickupChangeZipcode(props: BuyAndPickupChangeZipcodeProps) {
  const { zipcode, showPharmacyPartial, onTap } = props;
  const { buyAndPickUp, general } = Localized.strings;
  const { changeZipcodeTitle, neiborhood } = buyAndPickUp;
  const label = showPharmacyPartial
    ? neiborhood.title(zipcode)
    : `${changeZipcodeTitle(false)} para o CEP ${zipcode}`;
  return (
    <Row>
      <AssetImage value="icon.custom.buyAndPickup.pin" type="buyAndPickUp.content500" size="xxsmall" />
      <View accessible accessibilityRole="text" accessibilityLabel={label} style={{ flex: 1 }}>
        {!showPharmacyPartial && <BodyBold>{changeZipcodeTitle(false)}</BodyBold>}
        <Body>{showPharmacyPartial ? capitalizeText(zipcode) : zipCodeInText(zipcode)}</Body>
      </View>
      <Button.BuyAndPickupSecondary
        small
        noMinWidth
        text={general.change}
        accessibilityLabel={
          showPharmacyPartial
            ? neiborhood.cep(general.change)
            : `${general.change} ${Localized.strings.form.address.zipCode.label}`
        }
        onTap={onTap}
      />
    </Row>
  );
}

const Row = styled(View)(({ color, spacing }) => ({
  flexDirection: 'row',
  alignItems: 'center',
  columnGap: 8,
  paddingHorizontal: spacing.large,
  paddingVertical: spacing.small,
  borderBottomWidth: 1,
  borderColor: color.grayLight,
  backgroundColor: color.white,
}));
