import { withSpokenPrefix } from '@zq-bc/design-system';
import { View } from 'react-native';
import { Bullet, BulletItem, type BulletProps } from '~/app/components/bullet';
import { Progress } from '~/app/components/progress';
import { BodyBold } from '~/app/components/typography';
import { Localized } from '~/app/core/texts';
import { type AppTheme, styled, useTheme } from '~/app/core/theme';
import type { Order } from '../state/Order';
import { PulsingBullet } from './PulsingBullet';

const Position = { Done: 0, Current: 1, Future: 2, Canceled: 3 } as const;

const bulletOf = ({ color }: AppTheme, position: number): BulletProps => {
  switch (position) {
    case Position.Done:
      return { bgColor: color.success, image: 'icon.atomic.check' };
    case Position.Current:
      return { bgColor: color.primary };
    case Position.Canceled:
      return { bgColor: color.alert, image: 'icon.custom.cancel' };
    default:
      return { bgColor: color.gray, image: 'icon.custom.threeDots' };
  }
};

interface StatusItemActiveProps {
  text: string;
  bullet: BulletProps;
  /** Nothing comes after it. */
  last: boolean;
  isCanceled: boolean;
}

function StatusItemActive({ text, bullet, last, isCanceled }: StatusItemActiveProps) {
  const { done, current } = Localized.strings.orderDetail.stepWords;
  return (
    <ActiveRow last={last}>
      {last ? <Bullet {...bullet} /> : <PulsingBullet />}
      <BodyBold
        style={{ flexShrink: 1 }}
        {...(isCanceled ? { children: text } : withSpokenPrefix(last ? done : current, text))}
      />
    </ActiveRow>
  );
}

interface StatusListProps {
  items: Order['statusHistory'];
  canceled: boolean;
}

/** The steps of an order under a bar that says how many are done. */
export function StatusList({ items, canceled }: StatusListProps) {
  const theme = useTheme();
  const { done, next } = Localized.strings.orderDetail.stepWords;
  const current = items.findIndex(({ position }) => position === Position.Current);
  const last = current + 1 === items.length;
  return (
    <View>
      <Progress max={items.length} current={canceled ? items.length : current + 1} alert={canceled} />
      {items.map(({ title, position }, index) => {
        const bullet = bulletOf(theme, canceled ? Position.Canceled : last ? Position.Done : position);
        return (
          <Item key={title} isFaded={position === Position.Future}>
            {canceled || index === current ? (
              <StatusItemActive text={title} isCanceled={canceled} {...{ bullet, last }} />
            ) : (
              <BulletItem
                text={title}
                bullet={bullet}
                spokenPrefix={position === Position.Future ? next : done}
              />
            )}
          </Item>
        );
      })}
    </View>
  );
}

const Item = styled(View)<{ isFaded: boolean }>(({ opacity, spacing }, { isFaded }) => ({
  marginVertical: spacing.xSmall,
  opacity: isFaded ? opacity.disabled : 1,
}));
const ActiveRow = styled(View)<{ last: boolean }>(({ spacing }, { last }) => ({
  flexDirection: 'row',
  alignItems: 'center',
  gap: spacing.small,
  marginVertical: last ? spacing.small : spacing.xSmall,
}));
