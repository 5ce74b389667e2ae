import { useColumn } from '@zq-bc/design-system';
import { Pressable, type PressableProps, type ViewStyle } from 'react-native';
import { hues, styled, ThemeFlavor, useLargeText } from '~/app/core/theme';

export interface CardFrameProps {
  shadow?: boolean;
  /** Room around the card for its shadow. */
  hasProductMargin?: boolean;
  customItemWidth?: ViewStyle['width'];
  /** Fills its row. */
  expanded?: boolean;
}

const Frame = styled(Pressable)<CardFrameProps>((theme, { shadow, hasProductMargin, expanded }) => {
  const [offset, blur] = theme.theme === ThemeFlavor.CALMITOV ? [2, 8] : [4, 10];
  return {
    minHeight: 400,
    flexGrow: expanded ? 1 : 0,
    margin: shadow && hasProductMargin ? 2 : 0,
    padding: theme.spacing.small,
    borderRadius: 4,
    backgroundColor: theme.color.white,
    boxShadow: shadow ? `0px ${offset}px ${blur}px ${hues.shadow.card}` : undefined,
  };
});

/** Two cards stand side by side on any screen. With large text each has the row to itself. */
export const useCardColumns = () => (useLargeText() ? 1 : 2);

/**
 * The frame of a product card. A tap anywhere opens the product, but the control that screen readers and keyboards find
 * is the product's name: a button may not hold the card's other buttons.
 */
export function ProductItemStyled({
  customItemWidth,
  ...props
}: CardFrameProps & Omit<PressableProps, 'style'>) {
  const { width } = useColumn();
  const columns = useCardColumns();
  const frame = {
    width: customItemWidth ?? (columns === 1 ? 256 : 160),
    maxWidth: (width - 32) / columns - 8,
  };
  return <Frame accessible={false} tabIndex={-1} {...props} style={frame} />;
}
