import type { ReactNode } from 'react';
import { View } from 'react-native';
import { cardShadow } from '../theme/cardShadow';
import type { Theme } from '../theme/getTheme';
import { styled } from '../theme/styled';
import {
  type CardShapeColor,
  type CardShapeType,
  getContainerBG,
  getContainerBorderValues,
} from './cardShapeColors';

interface Look {
  type: CardShapeType;
  color: CardShapeColor;
}

const borderOf = (theme: Theme, { type, color }: Look) =>
  type === 'outlined' || type === 'selected' ? getContainerBorderValues(color, theme)[type] : undefined;

export const MainContainer = styled(View)<Look>((theme, look) => ({
  width: '100%',
  alignItems: 'center',
  borderRadius: theme.borderRadiusRounded,
  backgroundColor: getContainerBG(theme, look.color)[look.type],
  ...borderOf(theme, look),
  ...(look.type === 'elevated' ? cardShadow(theme) : undefined),
}));

/** Reaches over the border, so that the content keeps its place when the type changes. */
export const ContentContainer = styled(View)<Look>((theme, look) => ({
  alignSelf: 'stretch',
  alignItems: 'center',
  margin: -(borderOf(theme, look)?.borderWidth ?? 0),
}));

export interface CardShapeProps extends Partial<Look> {
  children?: ReactNode;
}

export function CardShape({ children, type = 'elevated', color = 'brand' }: CardShapeProps) {
  return (
    <MainContainer type={type} color={color}>
      <ContentContainer type={type} color={color}>
        {children}
      </ContentContainer>
    </MainContainer>
  );
}
