/*
 * Shows one address as a radio option, with street and number above and the district, city, state
 * and postal code below. It keeps no state: its owner says whether it is chosen and what a tap
 * does.
 */
import { BrandText, joined, useRefInject, zipCodeInText } from '@zq-bc/ports';
import type { DeliveryAddress } from '@zq-bc-delivery/business-impl/contracts';
import { Pressable, StyleSheet } from 'react-native';

interface AddressOptionProps {
  address: DeliveryAddress;
  isChosen?: boolean;
  onPress: () => void;
}

/** An address that a tap chooses. */
export function AddressOption({ address, isChosen = false, onPress }: AddressOptionProps) {
  // An address may carry its state in either uf or state, and uf goes first. Without street and
  // number the city becomes the heading.
  const { street, number, district, city, uf, state, zipCode } = address;
  const theme = useRefInject('Theme');
  // The chosen option differs in border colour and also in width, 2 instead of 1.
  const borderColor = theme.get(isChosen ? 'colors.globalBrand500' : 'colors.globalBackground300');
  return (
    <Pressable
      role="radio"
      aria-checked={isChosen}
      style={[styles.option, { borderColor, borderWidth: isChosen ? 2 : 1 }]}
      onPress={onPress}
    >
      <BrandText isStrong>{joined(', ', street, number) || city}</BrandText>
      <BrandText isQuiet>
        {joined(' · ', district, joined(' - ', city, uf || state), zipCodeInText(zipCode))}
      </BrandText>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  option: { padding: 16, borderRadius: 8 },
});
