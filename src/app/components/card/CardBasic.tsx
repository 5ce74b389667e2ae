import type { ReactNode } from 'react';
import { View } from 'react-native';
import { styled } from '~/app/core/theme';
import { VBox, VSeparator } from '../layout';
import { Touchable } from '../touchable';

interface CardBasicProps {
  onTap?: () => void;
  children?: ReactNode;
}

/** A grey card, which may lead somewhere. */
export function CardBasic({ onTap, children }: CardBasicProps) {
  const content = (
    <VBox>
      <VSeparator />
      {children}
      <VSeparator />
    </VBox>
  );
  if (!onTap) return <GreyGround>{content}</GreyGround>;
  return (
    <Touchable onPress={onTap}>
      <GreyGround>{content}</GreyGround>
    </Touchable>
  );
}

export const GreyGround = styled(View)(({ border, color }) => ({
  borderRadius: border.radiusLarge,
  backgroundColor: color.grayXLight,
}));
