import { View } from 'react-native';
import { Button } from '~/app/components/button';
import { Localized } from '~/app/core/texts';
import { styled } from '~/app/core/theme';

interface BuyAndPickupFilterProps {
  onlyWithAllItems: boolean;
  onChange: (onlyWithAllItems: boolean) => void;
}

const typeOf = (isActive: boolean) => (isActive ? 'buyAndPickup.Secondary.border' : 'buyAndPickup.Disable');

/** All stores, or only those that have the whole cart. */
export function BuyAndPickupFilter({ onlyWithAllItems, onChange }: BuyAndPickupFilterProps) {
  const { allPharmacy, allItems } = Localized.strings.buyAndPickUp.filterButtons;
  const choices = [
    { text: allPharmacy, value: false },
    { text: allItems, value: true },
  ];
  return (
    <Row>
      {choices.map(({ text, value }) => (
        <View key={text} style={{ flex: 1 }}>
          <Button.BuyAndPickupCustom
            expanded
            small
            noMinWidth
            type={typeOf(value === onlyWithAllItems)}
            text={text}
            accessibilityLabel={value === onlyWithAllItems ? `${text}, selecionado` : text}
            style={{ flexGrow: 1 }}
            onTap={() => onChange(value)}
          />
        </View>
      ))}
    </Row>
  );
}

const Row = styled(View)(({ color, spacing }) => ({
  flexDirection: 'row',
  columnGap: 8,
  paddingHorizontal: spacing.large,
  paddingVertical: spacing.small,
  backgroundColor: color.white,
}));
