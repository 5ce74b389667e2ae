import { zipCodeInText } from '@zq-bc/ports';
import { View } from 'react-native';
import { NewBadge } from '~/app/components/badge';
import { RadioFieldImage } from '~/app/components/radio-field';
import { Touchable } from '~/app/components/touchable';
import { Body, H3 } from '~/app/components/typography';
import type { AddressFields } from '~/app/core/format';
import { Localized } from '~/app/core/texts';
import { styled } from '~/app/core/theme';
import { EditAddressButton } from './EditAddressButton';

interface AddressCardProps {
  address: AddressFields & {
    hasAdjustment?: boolean | null;
    isDefault?: boolean | null;
    isInActiveSubscription?: boolean | null;
  };
  /** Shows a radio, and marks the chosen card. */
  showSelection?: boolean;
  isSelected?: boolean;
  onTap: () => void;
  onEdit?: () => void;
  /** Place in the customer's list. */
  position?: number;
}

const joined = (separator: string, ...texts: unknown[]) => texts.filter(Boolean).join(separator);

/** One of the customer's addresses, or one that they may choose. */
export function AddressCard({
  address,
  showSelection,
  isSelected,
  onTap,
  onEdit,
  position,
}: AddressCardProps) {
  const { adjustment, default: byDefault, subscription } = Localized.strings.addressList;
  const { name, street, number, district, zipCode, city, state, uf } = address;
  const title = name || street || city || '';
  const place = joined(', ', street, number);
  const badges = (
    [
      ['adjustment', adjustment, address.hasAdjustment],
      ['defaultAddress', byDefault, address.isDefault],
      ['subscription', subscription, address.isInActiveSubscription],
    ] as const
  ).filter(([, , isShown]) => isShown);
  return (
    <Frame isSelected={showSelection && isSelected}>
      <Choice
        accessibilityRole={showSelection ? 'radio' : 'button'}
        aria-checked={showSelection ? Boolean(isSelected) : undefined}
        accessibilityLabel={joined(
          ', ',
          title,
          street,
          number,
          district,
          city,
          ...badges.map(([, text]) => text),
        )}
        onPress={onTap}
        testID="address-card-container"
      >
        {showSelection && <RadioFieldImage selected={isSelected} />}
        <View style={{ flex: 1, gap: 2 }}>
          <H3>{title}</H3>
          {place !== title && <Body>{place}</Body>}
          <Body>{joined(', ', district, zipCodeInText(zipCode))}</Body>
          <Body>{joined(' - ', city, uf || state)}</Body>
          <Badges>
            {badges.map(([color, text]) => (
              <NewBadge key={color} color={color}>
                {text}
              </NewBadge>
            ))}
          </Badges>
        </View>
      </Choice>
      {onEdit && (
        <EditAddressButton
          position={position}
          accessibilityLabel={`${Localized.strings.addressMenu.edit} ${title}`}
          onTap={onEdit}
        />
      )}
    </Frame>
  );
}

const Frame = styled(View)<{ isSelected?: boolean }>(
  ({ border, color, redesignTheme, spacing }, { isSelected }) => ({
    flexDirection: 'row',
    alignItems: 'flex-start',
    marginBottom: spacing.medium,
    borderWidth: isSelected ? 2 : 1,
    borderColor: isSelected ? redesignTheme.color.brand.brand500 : color.grayLight,
    borderRadius: border.radiusMedium,
    backgroundColor: color.white,
  }),
);
const Choice = styled(Touchable)({ flex: 1, flexDirection: 'row', alignItems: 'center', padding: 16 });
const Badges = styled(View)({
  flexDirection: 'row',
  flexWrap: 'wrap',
  justifyContent: 'flex-end',
  rowGap: 4,
  marginTop: 4,
});
