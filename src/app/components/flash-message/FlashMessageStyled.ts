import { Animated, Text, View } from 'react-native';
import { FlashMessageLayoutType, FlashMessageType } from '~/app/core/messages';
import { type AppTheme, styled } from '~/app/core/theme';
import { AssetImage } from '../asset-image';

interface Look {
  type: FlashMessageType;
  typeOfLayout: FlashMessageLayoutType;
  hasPaddingBottom?: boolean;
}

const ground = ({ color }: AppTheme): Record<FlashMessageType, string> => ({
  [FlashMessageType.Success]: color.success,
  [FlashMessageType.LgpdUpdate]: color.success,
  [FlashMessageType.Error]: color.alert,
  [FlashMessageType.Info]: color.grayXDark,
});

export const FlashMessageWrapper = styled(View)<{ bottom: number; isHidden: boolean }>(
  (_theme, { bottom, isHidden }) => ({
    position: 'absolute',
    left: 0,
    right: 0,
    bottom,
    zIndex: 200,
    flexDirection: 'column-reverse',
    pointerEvents: 'box-none',
    display: isHidden ? 'none' : 'flex',
  }),
);

export const FlashMessageAnimatableStyled = styled(Animated.View)<Look>((theme, props) => {
  const isModern = props.typeOfLayout === FlashMessageLayoutType.MODERN;
  return {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 48,
    paddingHorizontal: theme.spacing.gutter,
    paddingTop: theme.spacing.small,
    paddingBottom: theme.spacing.small + (props.hasPaddingBottom ? theme.spacing.large : 0),
    backgroundColor: ground(theme)[props.type],
    ...(isModern && {
      marginHorizontal: theme.spacing.gutter,
      marginBottom: theme.spacing.small,
      borderRadius: theme.border.radiusMedium,
      boxShadow: theme.cssShadow.redesign.both.boxShadow,
    }),
  };
});

/** A link that leaves the text too little room stands below it. */
export const FlashMessageWordsStyled = styled(View)({
  flex: 1,
  flexDirection: 'row',
  flexWrap: 'wrap',
  alignItems: 'center',
});

export const FlashMessageIconStyled = styled(AssetImage)<{ type: FlashMessageType }>(({ color }) => ({
  width: 24,
  height: 24,
  tintColor: color.white,
}));

export const FlashMessageTextStyled = styled(Text)<{ isLgpd: boolean }>((theme, { isLgpd }) => ({
  flexGrow: 1,
  flexShrink: 1,
  flexBasis: '50%',
  color: theme.color.white,
  fontFamily: isLgpd ? theme.fontFamily.OpenSans.medium : theme.fontFamily.primary.regular,
  fontSize: theme.fontSize.small,
  lineHeight: 20,
  textAlign: isLgpd ? 'center' : 'left',
}));

export const FlashMessageCancelStyled = styled(AssetImage)(({ color }) => ({
  width: 20,
  height: 20,
  tintColor: color.white,
}));
