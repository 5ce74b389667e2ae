import { withSpokenPrefix } from '@zq-bc/design-system';
import { Text, View } from 'react-native';
import { styledText } from '~/app/components/typography';
import { Localized } from '~/app/core/texts';
import { type AppTheme, styled } from '~/app/core/theme';
import { type TimelineEntry, TimelineStatusValues } from '../state/Order';
import { descriptionTextFactory } from './descriptionTextFactory';
import { StatusDot } from './StatusDot';

interface StatusTimelineItemProps {
  data: TimelineEntry;
  isLast: boolean;
  /** Some step of the order went wrong. */
  hasError: boolean;
  deliveryType?: string;
  paymentType?: string;
  sellerIsZQ: boolean;
  showTrackOrderButton: boolean;
  isPaymentOver?: boolean;
}

type Look = Pick<StatusTimelineItemProps, 'hasError'> & { entry: TimelineEntry };
const { ERROR, PENDING, SUCCESS } = TimelineStatusValues;

function lineColor({ redesignTheme: { color } }: AppTheme, { entry, hasError }: Look): string {
  if (entry.isCurrentStatus || entry.status === PENDING) return color.neutral.light;
  if (entry.status === ERROR || hasError) return color.feedback.negative.medium;
  return color.feedback.positive.medium;
}

function titleColor({ redesignTheme: { color } }: AppTheme, { entry, hasError }: Look): string {
  if (hasError) return entry.isCurrentStatus ? color.feedback.negative.medium : color.neutral.light;
  return entry.status === SUCCESS ? color.feedback.positive.medium : color.background.shade500;
}

function timeColor({ redesignTheme: { color } }: AppTheme, { entry, hasError }: Look): string {
  if (hasError) return entry.isCurrentStatus ? color.feedback.negative.medium : color.neutral.light;
  return entry.status === SUCCESS ? color.background.shade800 : color.neutral.light;
}

function progressOf({ isCurrentStatus, status }: TimelineEntry) {
  if (isCurrentStatus || status === ERROR) return 'current';
  return status === SUCCESS ? 'done' : 'next';
}

function timeText(date?: string | null): string {
  const [day = '', ...time] = (date ?? '').split(' ');
  return day && `${day} - ${time.join(' ')}`;
}

/** One step of an order, with the way to the next. */
export function StatusTimelineItem({ data, isLast, hasError, ...order }: StatusTimelineItemProps) {
  const { status, date, isCurrentStatus } = data;
  const isOver = isCurrentStatus && order.isPaymentOver;
  const title = isOver ? Localized.strings.orderList.statusTag.paymentExpired.replace('\n', ' ') : data.title;
  const look = { entry: data, hasError };
  const showsTime = Boolean(date) && !isOver && (isCurrentStatus || status !== PENDING);
  const description =
    isCurrentStatus &&
    !isOver &&
    descriptionTextFactory(
      title,
      order.deliveryType,
      order.paymentType,
      order.sellerIsZQ,
      order.showTrackOrderButton,
    );
  return (
    <View>
      <Way {...look} isLast={isLast}>
        <Texts isLast={isLast} isPending={status === PENDING}>
          <Title
            {...look}
            {...withSpokenPrefix(Localized.strings.orderDetail.stepWords[progressOf(data)], title)}
          />
          {showsTime && <Time {...look}>{timeText(date)}</Time>}
          {Boolean(description) && <Description>{description}</Description>}
        </Texts>
      </Way>
      <DotPlace isCurrent={isCurrentStatus}>
        <StatusDot status={status} isActive={isCurrentStatus} hasError={hasError} />
      </DotPlace>
    </View>
  );
}

const Way = styled(View)<Look & { isLast: boolean }>((theme, { isLast, ...look }) => ({
  marginLeft: 7,
  paddingLeft: 7,
  borderLeftWidth: 1.5,
  borderLeftColor: isLast ? 'transparent' : lineColor(theme, look),
}));
const DotPlace = styled(View)<{ isCurrent: boolean }>((_theme, { isCurrent }) => ({
  position: 'absolute',
  top: 0,
  left: isCurrent ? -0.25 : 4.23,
}));
const Texts = styled(View)<{ isLast: boolean; isPending: boolean }>((_theme, { isLast, isPending }) => ({
  marginTop: -4,
  paddingLeft: 12,
  paddingBottom: isLast ? 0 : isPending ? 28 : 20,
}));
const Title = styled(Text)<Look>((theme, look) => ({
  color: titleColor(theme, look),
  fontFamily: theme.fontFamily.OpenSans.medium,
  fontSize: theme.fontSize.small,
  lineHeight: 20,
}));
const Time = styled(Text)<Look>((theme, look) => ({
  color: timeColor(theme, look),
  fontFamily: theme.fontFamily.OpenSans.regular,
  fontSize: theme.fontSize.xSmall,
  lineHeight: 18,
}));
const Description = styledText('xSmall', 'regular', ({ redesignTheme }) => ({
  marginTop: 4,
  color: redesignTheme.color.content.shade700,
  lineHeight: 18,
}));
