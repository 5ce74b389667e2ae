import { joined, zipCodeInText } from '@zq-bc/ports';
import { View } from 'react-native';
import { NewBadge } from '~/app/components/badge';
import { RadioFieldImage } from '~/app/components/radio-field';
import { Shimmer } from '~/app/components/shimmer';
import { Touchable } from '~/app/components/touchable';
import { Body, H3 } from '~/app/components/typography';
import { type AddressFields, findState } from '~/app/core/format';
import { Localized } from '~/app/core/texts';
import { styled } from '~/app/core/theme';
import { EditAddressButton } from './EditAddressButton';
import { ShimmerAddressCard } from './ShimmerAddressCard';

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
  /** Draws the card's outline in its place. */
  isLoading?: boolean;
  /** With `onEdit`, a button for it stands in the corner. */
  showEdit?: boolean;
  /** The short form, for choosing where the whole app delivers to. */
  globalAddress?: boolean;
}

/** What a card says, its title first. */
function describe(address: AddressCardProps['address'], isShort?: boolean): string[] {
  const { name, street, number, district, zipCode, city, state, uf } = address;
  const stateName = findState(state)?.label ?? state;
  const code = zipCodeInText(zipCode);
  const lines = isShort
    ? [street ? name || street : city, joined(', ', street && district, code), joined(' - ', city, state)]
    : [
        city,
        joined(', ', street, number),
        joined(', ', district, code),
        joined(' - ', stateName, uf || findState(state)?.value),
      ];
  return lines.flatMap(line => line || []);
}

/** One of the customer's addresses, or one that they may choose. */
export function AddressCard(props: AddressCardProps) {
  const {
    address,
    showSelection,
    isSelected,
    onTap,
    onEdit,
    position,
    globalAddress,
    showEdit = true,
  } = props;
  const { adjustment, default: byDefault, subscription } = Localized.strings.addressList;
  const { name, street, number, district, city } = address;
  const [title, ...lines] = describe(address, globalAddress);
  const badges = (
    [
      ['adjustment', adjustment, address.hasAdjustment],
      ['defaultAddress', byDefault, address.isDefault],
      ['subscription', subscription, address.isInActiveSubscription],
    ] as const
  ).filter(([, , isShown]) => isShown);
  if (props.isLoading) {
    return (
      <Shimmer>
        <ShimmerAddressCard />
      </Shimmer>
    );
  }
  const hasEdit = showEdit && onEdit;
  return (
    <Frame isSelected={showSelection && isSelected}>
      <Choice
        accessibilityRole={showSelection ? 'radio' : 'button'}
        aria-checked={showSelection ? Boolean(isSelected) : undefined}
        accessibilityLabel={joined(
          ', ',
          name,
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
        <View style={{ flex: 1 }}>
          <View style={{ maxWidth: hasEdit ? '86%' : undefined, gap: 2 }}>
            <H3>{title}</H3>
            {lines.map(line => (
              <Body key={line}>{line}</Body>
            ))}
          </View>
          <Badges>
            {badges.map(([color, text]) => (
              <NewBadge key={color} color={color}>
                {text}
              </NewBadge>
            ))}
          </Badges>
        </View>
      </Choice>
      {hasEdit && (
        <Corner>
          <EditAddressButton
            position={position}
            accessibilityLabel={`${Localized.strings.addressMenu.edit} ${name || street}`}
            onTap={onEdit}
          />
        </Corner>
      )}
    </Frame>
  );
}

const Frame = styled(View)<{ isSelected?: boolean }>(
  ({ border, color, redesignTheme, spacing }, { isSelected }) => ({
    marginBottom: spacing.medium,
    borderWidth: isSelected ? 2 : 1,
    borderColor: isSelected ? redesignTheme.color.brand.brand500 : color.grayLight,
    borderRadius: border.radiusMedium,
    backgroundColor: color.white,
  }),
);
const Choice = styled(Touchable)({ flexDirection: 'row', alignItems: 'center', padding: 16 });
const Corner = styled(View)({ position: 'absolute', top: 0, right: 0 });
const Badges = styled(View)({
  flexDirection: 'row',
  flexWrap: 'wrap',
  justifyContent: 'flex-end',
  rowGap: 4,
  marginTop: 4,
});
