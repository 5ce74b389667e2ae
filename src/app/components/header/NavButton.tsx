import { memo } from 'react';
import { View } from 'react-native';
import { styled } from '~/app/core/theme';
import { AssetImage } from '../asset-image';
import { BadgeTextStyled } from '../badge';
import { Pulse } from '../pulse';
import { Touchable } from '../touchable';
import { useCartLines } from './useCartLines';

/** How many products the cart holds; `fallback` while it has no list. */
function useCartQuantity(fallback?: number): number | undefined {
  const lines = useCartLines();
  return lines?.length ? lines.reduce((sum, { qty }) => sum + qty, 0) : fallback;
}

export interface NavButtonProps {
  /** Path of the picture. */
  icon: string;
  onTap?: () => void;
  color?: string;
  /** Shows how many products the cart holds. */
  showProductQty?: boolean;
  /** The badge's number while the cart has no list. */
  badge?: number;
  accessible?: boolean;
  accessibilityLabel?: string;
  testID?: string;
}

const NavButtonContainer = styled(Touchable)({
  height: 48,
  minWidth: 48,
  alignItems: 'center',
  justifyContent: 'center',
});

const NavButtonIcon = styled(AssetImage)<{ color?: string }>(({ newHeader }, { color }) => ({
  width: 24,
  height: 24,
  tintColor: color ?? newHeader.iconColor,
}));

const BadgePlace = styled(View)({ position: 'absolute', right: 8, bottom: 8, pointerEvents: 'none' });

const NavButtonBadge = styled(View)(({ newHeader }) => ({
  height: 16,
  minWidth: 16,
  alignItems: 'center',
  justifyContent: 'center',
  paddingHorizontal: 2,
  borderRadius: 9,
  borderWidth: 2,
  borderColor: newHeader.backgroundColor,
  backgroundColor: newHeader.badgeColor,
}));

/** The icon button of every bar. */
export function NavButtonComponent({ icon, onTap, color, showProductQty, badge, ...area }: NavButtonProps) {
  const quantity = useCartQuantity(badge);
  return (
    <NavButtonContainer
      {...area}
      accessibilityValue={showProductQty && quantity ? { text: String(quantity) } : undefined}
      onPress={onTap}
    >
      <NavButtonIcon value={icon} color={color} />
      {showProductQty && Boolean(quantity) && (
        <BadgePlace>
          <Pulse>
            <NavButtonBadge>
              <BadgeTextStyled allowFontScaling={false} style={{ lineHeight: 12 }}>
                {quantity && quantity > 9 ? '9+' : String(quantity)}
              </BadgeTextStyled>
            </NavButtonBadge>
          </Pulse>
        </BadgePlace>
      )}
    </NavButtonContainer>
  );
}
NavButtonComponent.options = { name: 'NavButton' };

export const NavButton = memo(NavButtonComponent);
