import type { ReactNode } from 'react';
import { Platform, View } from 'react-native';
import { styled } from '~/app/core/theme';
import { CardCoverHeaderDetailFlaws } from './CardHeader';

interface FrameLook {
  /** White in place of see-through. */
  bgColor?: boolean;
  /** Takes the free height. */
  vGrow?: boolean;
  /** Leaves room for the shadow. */
  shadowMargin?: boolean;
}

export interface CardFrameProps extends FrameLook {
  children?: ReactNode;
  /** Draws a decorative cover above the content. */
  hasHeader?: boolean;
  isBlackFriday?: boolean;
  isRedesign?: boolean;
  /** Lets the content reach over the surface, and with `isAdherence` over the whole card. */
  isZolt?: boolean;
  isAdherence?: boolean;
}

/** A card with large corners and a shadow. */
export function CardFrame({ children, hasHeader, isBlackFriday, ...props }: CardFrameProps) {
  const { isRedesign, isZolt, isAdherence, vGrow, shadowMargin, bgColor } = props;
  return (
    <Shadow shadow={isRedesign ? 'redesign' : 'default'} isOpen={isAdherence} {...{ vGrow, shadowMargin }}>
      {hasHeader && <CardCoverHeaderDetailFlaws isBlackFriday={isBlackFriday} />}
      <Surface isOpen={isZolt || isAdherence} {...{ vGrow, bgColor }}>
        {children}
      </Surface>
    </Shadow>
  );
}

interface CardZoltMechanicProps extends FrameLook {
  children?: ReactNode;
  /** Only iOS keeps its soft shadow. */
  noShadow?: boolean;
}

/** The card of the loyalty programme's screens. */
export const CardZoltMechanic = ({ children, noShadow, bgColor, ...look }: CardZoltMechanicProps) => (
  <Shadow shadow={noShadow && Platform.OS !== 'ios' ? undefined : 'default'} {...look}>
    <Surface bgColor={bgColor} vGrow={look.vGrow}>
      {children}
    </Surface>
  </Shadow>
);

const Shadow = styled(View)<FrameLook & { shadow?: 'default' | 'redesign'; isOpen?: boolean }>(
  ({ border, cssShadow, spacing }, { shadow, isOpen, vGrow, shadowMargin }) => ({
    flexGrow: vGrow ? 1 : undefined,
    margin: shadowMargin ? spacing.xSmall / 2 : 0,
    overflow: isOpen ? 'visible' : 'hidden',
    borderRadius: border.radiusLarge,
    ...(shadow && cssShadow[shadow].both),
  }),
);

const Surface = styled(View)<FrameLook & { isOpen?: boolean }>(
  ({ border, color }, { isOpen, vGrow, bgColor }) => ({
    flexGrow: vGrow ? 1 : undefined,
    overflow: isOpen ? 'visible' : 'hidden',
    borderRadius: border.radiusLarge,
    backgroundColor: bgColor ? color.white : 'transparent',
  }),
);
