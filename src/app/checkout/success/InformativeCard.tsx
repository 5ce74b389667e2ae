import { Icon, BRAND_TOKENS as tokens } from '@zq-bc/design-system';
import type { ReactNode } from 'react';
import { View, type ViewStyle } from 'react-native';
import { styled } from '~/app/core/theme';

interface CardLook {
  backgroundColor?: string;
  centralized?: boolean;
  marginTop?: ViewStyle['marginTop'];
  marginBottom?: ViewStyle['marginBottom'];
}

interface InformativeCardProps extends CardLook {
  /** Base of the test ids of its parts. */
  testID: string;
  icon?: string;
  iconColor?: string;
  children?: ReactNode;
}

const BADGE = 60;

/** A tinted card with its icon on the upper edge. */
export function InformativeCard({ testID, icon, iconColor, children, ...look }: InformativeCardProps) {
  return (
    <Frame {...look} testID={`${testID}-container`}>
      <Content {...look} testID={`${testID}-children-container`}>
        <View style={{ flexShrink: 1 }} testID={`${testID}-children`}>
          {children}
        </View>
      </Content>
      {icon && (
        <Badge {...look} testID={`${testID}-wrapper-icon`}>
          <Icon symbol={icon} size="medium" color={iconColor} />
        </Badge>
      )}
    </Frame>
  );
}

const Frame = styled(View)<CardLook>((_theme, { marginTop = 0, marginBottom = 0 }) => ({
  alignItems: 'center',
  marginTop,
  marginBottom,
  paddingTop: BADGE / 2,
}));
const Badge = styled(View)<CardLook>((_theme, { backgroundColor }) => ({
  position: 'absolute',
  top: 0,
  width: BADGE,
  height: BADGE,
  alignItems: 'center',
  justifyContent: 'center',
  borderRadius: BADGE / 2,
  borderWidth: tokens.borderWidthThick,
  borderColor: tokens.colorNeutralWhite,
  backgroundColor,
}));
const Content = styled(View)<CardLook>((_theme, { backgroundColor = 'transparent', centralized }) => ({
  width: '100%',
  alignItems: centralized ? 'center' : 'flex-start',
  paddingTop: BADGE / 2,
  paddingBottom: tokens.spacingInsetSmall,
  paddingHorizontal: tokens.spacingInsetTiny,
  borderRadius: tokens.borderRadiusRounded,
  backgroundColor,
}));
