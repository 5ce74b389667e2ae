import { Text, View } from 'react-native';
import { TextUpperCase } from '~/app/components/typography';
import { styled } from '~/app/core/theme';

/** A row centred on what it is laid over. */
export const Centred = styled(View)({
  flexDirection: 'row',
  alignItems: 'center',
  justifyContent: 'center',
});

export const Pill = styled(View)<{ width: number; height: number; color?: string }>(
  (theme, { width, height, color }) => ({
    minWidth: width,
    minHeight: height,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: theme.spacing.small,
    borderRadius: height / 2,
    backgroundColor: color ?? theme.color.discount,
  }),
);

export const PillText = styled(TextUpperCase)(theme => ({
  color: theme.color.white,
  fontFamily: theme.fontFamily.primary.bold,
  fontSize: 12,
}));

/** One half of a tag of two colours. */
export const Segment = styled(View)<{ color: string; corners: 'left' | 'right'; radius?: number }>(
  (_theme, { color, corners, radius = 4 }) => ({
    flexShrink: 1,
    justifyContent: 'center',
    paddingHorizontal: 6,
    paddingVertical: 4,
    backgroundColor: color,
    ...(corners === 'left'
      ? { borderTopLeftRadius: radius, borderBottomLeftRadius: radius }
      : { borderTopRightRadius: radius, borderBottomRightRadius: radius }),
  }),
);

export const SegmentText = styled(Text)<{ color: string; size?: number }>((theme, { color, size = 12 }) => ({
  color,
  fontFamily: theme.fontFamily.primary.bold,
  fontSize: size,
}));
