import { View } from 'react-native';
import { type AppTheme, styled } from '~/app/core/theme';
import { TimelineStatusValues } from '../state/Order';

const SMALL = 8;
const LARGE = 16;

interface StatusDotProps {
  status: string;
  isActive: boolean;
  /** Some step of the order went wrong. */
  hasError: boolean;
}

function dotColor({ redesignTheme: { color } }: AppTheme, { status, hasError }: StatusDotProps): string {
  if (status === TimelineStatusValues.ERROR) return color.feedback.negative.medium;
  if (status !== TimelineStatusValues.SUCCESS) return color.content.shade300;
  return hasError ? color.feedback.negative.medium : color.feedback.positive.medium;
}

const Dot = styled(View)<StatusDotProps>((theme, props) => ({
  width: SMALL,
  height: SMALL,
  borderRadius: SMALL / 2,
  backgroundColor: dotColor(theme, props),
}));

const Ring = styled(View)<StatusDotProps>((theme, props) => ({
  width: LARGE,
  height: LARGE,
  alignItems: 'center',
  justifyContent: 'center',
  borderRadius: LARGE / 2,
  borderWidth: 1.5,
  borderColor: dotColor(theme, props),
  backgroundColor: theme.color.white,
}));

/** A step's mark on the timeline; the current one has a ring. */
export const StatusDot = (props: StatusDotProps) =>
  props.isActive ? (
    <Ring {...props}>
      <Dot {...props} />
    </Ring>
  ) : (
    <Dot {...props} />
  );
