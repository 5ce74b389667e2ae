/*
 * Styles the accordion's parts from the theme and a few flags. The content wrapper is positioned
 * absolutely inside an area that clips it, so the area's height can be animated from 0 upwards
 * while the content keeps the height that is measured.
 */
import { Animated, Platform, View, type ViewStyle } from 'react-native';
import { styled } from '~/app/core/theme';
import { Touchable } from '../touchable';
import { H3 } from '../typography';

export const AccordionHeaderStyled = styled(Touchable)<{ isTransparent: boolean }>(
  ({ color, spacing }, { isTransparent }) => ({
    flexDirection: 'row',
    alignItems: 'center',
    padding: spacing.gutter,
    backgroundColor: isTransparent ? 'transparent' : color.white,
  }),
);

/**
 * Takes the room beside the chevron, and shrinks so that a long header doesn't push the chevron
 * out of the row.
 */
export const AccordionHeaderContentStyled = styled(View)({ flexGrow: 1, flexShrink: 1 });

export const AccordionHeaderChevronStyled = styled(View)(({ spacing }) => ({
  width: 24,
  height: 24,
  marginLeft: spacing.small,
}));

/**
 * The absolute wrapper lends it no height, so it is as high as the `height` style it is given.
 * Without `overflow: 'hidden'` a closed section would draw its content over whatever follows.
 */
export const AccordionContentStyled = styled(Animated.View)<{ hasDivisor: boolean }>(
  ({ border, color }, { hasDivisor }) => ({
    overflow: 'hidden',
    borderBottomWidth: hasDivisor ? border.width : 0,
    borderBottomColor: color.grayLight,
  }),
);

/** Browsers would lead the keyboard through content that only has no height. */
const unreachable = Platform.select<ViewStyle>({ web: { visibility: 'hidden' } as ViewStyle });

/** Keeps its natural height while the area around it is smaller. */
export const AccordionContentWrapperStyled = styled(View)<{ isShown: boolean }>((_theme, { isShown }) => ({
  position: 'absolute',
  left: 0,
  right: 0,
  ...(!isShown && unreachable),
}));

export const AccordionTitle = styled(H3)(({ fontFamily, fontHeight, color }) => ({
  fontFamily: fontFamily.Inter.bold,
  lineHeight: fontHeight.large,
  color: color.redesignTheme.black.medium,
}));

/** A list of accordions. */
export const AccordionGroupStyled = styled(View)<{ hasDivisor?: boolean; isSchedule?: boolean }>(
  ({ border, color, spacing }, { hasDivisor, isSchedule }) => ({
    borderTopWidth: hasDivisor ? border.width : 0,
    borderTopColor: color.grayLight,
    marginBottom: isSchedule ? spacing.xLarge : 0,
  }),
);
