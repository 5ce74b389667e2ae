/*
 * Draws a page's button in a bar and hands the bar's measured height to `useMessageFloor`. Each
 * layout replaces the height, so a bar that grows with its content passes on the new value.
 */
import { useMessageFloor } from '@zq-bc/ports';
import { useState } from 'react';
import { View } from 'react-native';
import { hues, styled } from '~/app/core/theme';
import { Button } from '../button';

const LEAST_HEIGHT = 80;

interface ActionFooterProps {
  text: string;
  onTap?: () => void;
  disabled?: boolean;
  load?: boolean;
  withPlus?: boolean;
}

/** A page's one action, at its foot. */
export function ActionFooter({ text, onTap, disabled, load, withPlus = true }: ActionFooterProps) {
  // Starts at the footer's `minHeight`, so that the hook has a plausible height on the first
  // render, before `onLayout` has run.
  const [height, setHeight] = useState(LEAST_HEIGHT);
  useMessageFloor(height);
  return (
    <Footer onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}>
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
}

const Footer = styled(View)(({ color, spacing }) => ({
  minHeight: LEAST_HEIGHT,
  justifyContent: 'center',
  paddingVertical: spacing.small,
  paddingHorizontal: spacing.gutter,
  backgroundColor: color.white,
  boxShadow: `0 -2px 8px ${hues.shadow.foot}`,
}));
