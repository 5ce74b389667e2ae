import { Button } from '@zq-bc/design-system';
import { useState } from 'react';
import { View } from 'react-native';
import { AssetImage } from '~/app/components/asset-image';
import { Touchable } from '~/app/components/touchable';
import { Body, Body2, InputCaptionError, InputLabel } from '~/app/components/typography';
import { capitalizeText } from '~/app/core/format';
import { Navigation } from '~/app/core/navigation';
import { Localized } from '~/app/core/texts';
import { styled } from '~/app/core/theme';
import { ModalHeader } from './ModalHeader';
import { stateBRArray } from './stateBRArray';

export interface Region {
  /** Two letters */
  state: string;
  city: string;
  district: string;
}

export type RegionField = keyof Region;

/** What the fields are called, which is how the search of their values tells them apart. */
export const LabelByProps: Record<string, RegionField> = {
  Estado: 'state',
  Cidade: 'city',
  Bairro: 'district',
};

interface ChoiceFieldProps {
  label: string;
  value: string;
  isMissing: boolean;
  disabled: boolean;
  onPress: () => void;
}

/** Looks like an input; its value is chosen on a page of its own. */
const ChoiceField = ({ label, value, isMissing, disabled, onPress }: ChoiceFieldProps) => (
  <View>
    <Box isMissing={isMissing} disabled={disabled} onPress={onPress}>
      <View style={{ flex: 1 }}>
        {value ? (
          <>
            <InputLabel>{label}</InputLabel>
            <Body2>{value}</Body2>
          </>
        ) : (
          <Body>{label}</Body>
        )}
      </View>
      <AssetImage value="icon.atomic.chevronRight" size="xsmall" />
    </Box>
    {isMissing && <InputCaptionError>{Localized.strings.buyAndPickUp.regionRequired}</InputCaptionError>}
  </View>
);

interface BuyAndPickUpSearchByRegionProps {
  region: Region;
  handleNeighborhoodSubmit: (region: Region) => void;
}

/** Asks for the district in which to look for stores. */
export function BuyAndPickUpSearchByRegion(props: BuyAndPickUpSearchByRegionProps) {
  const [values, setValues] = useState(props.region);
  const [missing, setMissing] = useState<RegionField>();
  const { searchByRegion, searchForStores, stateInputLabel, cityInputLabel, districtInputLabel } =
    Localized.strings.buyAndPickUp;

  const handleChangeInput = (value: string, label: string) => {
    const field = LabelByProps[label];
    setMissing(undefined);
    // Another state has other cities, and another city other districts.
    if (field === 'state') setValues({ state: value, city: '', district: '' });
    else if (field === 'city') setValues({ ...values, city: value, district: '' });
    else setValues({ ...values, district: value });
  };
  const handleBlurInput = (label: string) => {
    const field = LabelByProps[label];
    if (field) setMissing(values[field] ? undefined : field);
  };
  const { state, city, district } = values;
  const open = (label: string) => () =>
    Navigation.navigate('BuyAndPickUpSearchPage', { label, state, city, handleChangeInput, handleBlurInput });

  const stateName = stateBRArray.find(({ abbreviation }) => abbreviation === state)?.name ?? '';
  return (
    <ModalHeader icon="icon.custom.buyAndPickup.buyAndPickupMaps" {...searchByRegion}>
      <ChoiceField
        label={stateInputLabel}
        value={stateName}
        isMissing={missing === 'state'}
        disabled={false}
        onPress={open(stateInputLabel)}
      />
      <ChoiceField
        label={cityInputLabel}
        value={capitalizeText(city)}
        isMissing={missing === 'city'}
        disabled={!state}
        onPress={open(cityInputLabel)}
      />
      <ChoiceField
        label={districtInputLabel}
        value={capitalizeText(district)}
        isMissing={missing === 'district'}
        disabled={!city}
        onPress={open(districtInputLabel)}
      />
      <Button
        fullWidth
        label={searchForStores}
        disabled={!state || !city || !district}
        onPress={() => props.handleNeighborhoodSubmit(values)}
      />
    </ModalHeader>
  );
}

const Box = styled(Touchable)<{ isMissing: boolean; disabled: boolean }>(
  ({ border, color, opacity, spacing }, { isMissing, disabled }) => ({
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 56,
    paddingHorizontal: spacing.medium,
    paddingVertical: spacing.small,
    borderWidth: border.width,
    borderColor: isMissing ? color.alert : color.grayDark,
    borderRadius: border.radiusMedium,
    opacity: disabled ? opacity.disabled : 1,
  }),
);
