import { View } from 'react-native';
import { styled } from '~/app/core/theme';
import { Button } from '../button';

interface ActionFooterProps {
  text: string;
  onTap?: () => void;
  disabled?: boolean;
  load?: boolean;
  withPlus?: boolean;
}

/** A page's one action, at its foot. */
export const ActionFooter = ({ text, onTap, disabled, load, withPlus = true }: ActionFooterProps) => (
  <Footer>
    <Button.BuyAndPickup
      expanded
      text={text}
      accessibilityRole="button"
      image={withPlus ? 'icon.custom.plusWhite' : undefined}
      disabled={disabled}
      loading={load}
      onTap={onTap}
    />
  </Footer>
);

const Footer = styled(View)(({ color, spacing }) => ({
  height: 80,
  justifyContent: 'center',
  paddingHorizontal: spacing.gutter,
  backgroundColor: color.white,
  boxShadow: '0 -2px 8px rgba(0, 0, 0, 0.12)',
}));
