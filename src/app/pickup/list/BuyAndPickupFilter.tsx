import { View } from 'react-native';
import { Button } from '~/app/components/button';
import { Localized } from '~/app/core/texts';
import { styled } from '~/app/core/theme';

/** How a button looks, which says whether its choice is the one that counts. */
export const filterLook = (isActive: boolean) =>
  isActive ? 'buyAndPickup.Secondary.border' : 'buyAndPickup.Disable';

type Look = ReturnType<typeof filterLook>;

interface BuyAndPickupFilterProps {
  allPharmacy: Look;
  allItems: Look;
  onTapAllPharmacy: () => void;
  onTapAllItems: () => void;
}

/** All stores, or only those that have the whole cart. */
export function BuyAndPickupFilter(props: BuyAndPickupFilterProps) {
  const { allPharmacy, allItems } = Localized.strings.buyAndPickUp.filterButtons;
  const choices = [
    { text: allPharmacy, look: props.allPharmacy, onTap: props.onTapAllPharmacy },
    { text: allItems, look: props.allItems, onTap: props.onTapAllItems },
  ];
  return (
    <Row>
      {choices.map(({ text, look, onTap }) => (
        <View key={text} style={{ flex: 1 }}>
          <Button.BuyAndPickupCustom
            expanded
            small
            noMinWidth
            type={look}
            text={text}
            accessibilityLabel={
              look === filterLook(true) ? Localized.strings.buyAndPickUp.chosen(text) : text
            }
            style={{ flexGrow: 1 }}
            onTap={onTap}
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
