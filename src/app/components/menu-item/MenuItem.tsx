import type { ReactNode } from 'react';
import { styled } from '~/app/core/theme';
import { AssetImage } from '../asset-image';
import { Touchable } from '../touchable';
import { styledText } from '../typography';

interface MenuItemProps {
  /** Path of its picture */
  icon: string;
  iconColor?: string;
  children: ReactNode;
  onTap: () => void;
}

/** An entry of a sheet that asks what to do. */
export const MenuItem = ({ icon, iconColor = 'primary', children, onTap }: MenuItemProps) => (
  <Row accessibilityRole="button" onPress={onTap}>
    <AssetImage value={icon} size="xsmall" type={iconColor} />
    <Label>{children}</Label>
  </Row>
);

const Row = styled(Touchable)({
  minHeight: 48,
  flexDirection: 'row',
  alignItems: 'center',
  columnGap: 12,
  paddingHorizontal: 16,
});
const Label = styledText('small', 'bold', ({ color }) => ({ flexShrink: 1, color: color.black }));
