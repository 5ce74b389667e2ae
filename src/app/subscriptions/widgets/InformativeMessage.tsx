/*
 * Draws a row with an optional icon, the caller's content and an optional second icon that can be
 * pressed. The component keeps the icons' own settings and hands the remaining props to Box, which
 * turns two of them into styles.
 */
import { Icon } from '@zq-bc/design-system';
import type { ReactNode } from 'react';
import { View, type ViewProps } from 'react-native';
import { TouchableOpacityIcon } from '~/app/components/touchable';
import { styled } from '~/app/core/theme';

interface InformativeMessageProps extends ViewProps {
  /** Base of the test ids of its parts. */
  testID?: string;
  icon?: string;
  iconColor?: string;
  /** A second icon, at the end, that can be pressed. */
  suffixIcon?: string;
  suffixIconColor?: string;
  suffixIconOnTap?: () => void;
  suffixIconLabel?: string;
  /**
   * Centres the parts vertically within the row; without it they line up at the top.
   */
  centralized?: boolean;
  backgroundColor?: string;
  children?: ReactNode;
}

/** A note with the colours of its kind. */
export function InformativeMessage({
  testID,
  icon,
  suffixIcon,
  children,
  ...props
}: InformativeMessageProps) {
  // The icon settings are taken out here so that they don't travel on to the container with the
  // view props.
  const { iconColor, suffixIconColor, suffixIconOnTap, suffixIconLabel, ...box } = props;
  return (
    <Box testID={`${testID}-container`} {...box}>
      {icon && (
        <View testID={`${testID}-wrapper-icon`}>
          <Icon symbol={icon} size="medium" color={iconColor} />
        </View>
      )}
      <Content testID={`${testID}-children`}>{children}</Content>
      {suffixIcon && (
        <TouchableOpacityIcon accessibilityLabel={suffixIconLabel} onPress={suffixIconOnTap}>
          <Icon symbol={suffixIcon} size="medium" color={suffixIconColor} />
        </TouchableOpacityIcon>
      )}
    </Box>
  );
}

const Box = styled(View)<{ centralized?: boolean; backgroundColor?: string }>(
  ({ border }, { centralized, backgroundColor }) => ({
    flexDirection: 'row',
    alignItems: centralized ? 'center' : 'flex-start',
    columnGap: 12,
    padding: 16,
    borderRadius: border.radius,
    backgroundColor,
  }),
);
/**
 * Takes the width that the icons leave, which keeps the second icon at the end.
 */
const Content = styled(View)({ flex: 1 });
