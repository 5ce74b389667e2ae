import { Icon, BRAND_TOKENS as tokens } from '@zq-bc/design-system';
import type { ReactNode } from 'react';
import { View, type ViewProps } from 'react-native';
import { TouchableOpacityIcon } from '~/app/components/touchable';
import { styled } from '~/app/core/theme';

interface BoxLook {
  /** Centres the icons beside the content. */
  centralized?: boolean;
  backgroundColor?: string;
  borderColor?: string;
  paddingVertical?: number;
  paddingHorizontal?: number;
  marginTop?: number;
  marginBottom?: number;
}

interface InformativeMessageProps extends ViewProps, BoxLook {
  /** Base of the test ids of its parts. */
  testID?: string;
  icon?: string;
  iconColor?: string;
  /** A second icon, at the end, that can be pressed. */
  suffixIcon?: string;
  suffixIconColor?: string;
  suffixIconOnTap?: () => void;
  suffixIconLabel?: string;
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
  const { iconColor, suffixIconColor, suffixIconOnTap, suffixIconLabel, ...box } = props;
  const idOf = (part: string) => testID && `${testID}-${part}`;
  return (
    <Box testID={idOf('container')} {...box}>
      {icon && (
        <View testID={idOf('wrapper-icon')}>
          <Icon symbol={icon} size="medium" color={iconColor} />
        </View>
      )}
      <Content testID={idOf('children')}>{children}</Content>
      {suffixIcon && (
        <TouchableOpacityIcon
          accessibilityLabel={suffixIconLabel}
          onPress={suffixIconOnTap}
          testID={idOf('wrapper-icon')}
        >
          <Icon symbol={suffixIcon} size="medium" color={suffixIconColor} />
        </TouchableOpacityIcon>
      )}
    </Box>
  );
}

const Box = styled(View)<BoxLook>((_, { centralized, paddingVertical, paddingHorizontal, ...look }) => ({
  flexDirection: 'row',
  flexWrap: 'wrap',
  alignItems: centralized ? 'center' : 'flex-start',
  columnGap: 12,
  width: '100%',
  paddingVertical: paddingVertical ?? 16,
  paddingHorizontal: paddingHorizontal ?? 16,
  marginTop: look.marginTop,
  marginBottom: look.marginBottom,
  borderRadius: tokens.borderRadiusRounded,
  borderWidth: tokens.borderWidthHairline,
  borderColor: look.borderColor ?? 'transparent',
  backgroundColor: look.backgroundColor,
}));
// Large letters put it below the icon.
const Content = styled(View)({ flexGrow: 1, flexShrink: 1, flexBasis: 80 });
