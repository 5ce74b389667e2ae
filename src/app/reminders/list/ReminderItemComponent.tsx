import { clock, useNow } from '@zq-bc/ports';
import dayjs from 'dayjs';
import { View } from 'react-native';
import { ProductSummary } from '~/app/components/product-header';
import { Touchable } from '~/app/components/touchable';
import { Container } from '~/app/core/container';
import { styled } from '~/app/core/theme';
import type { Reminder } from '../state/Reminder';
import { ReminderService } from '../state/ReminderService';
import {
  ReminderActivatedNotStartedOptions,
  ReminderActivatedOptions,
  ReminderBlockedOptions,
  ReminderCountEndingOptions,
} from './ReminderOptions';
import { ReminderPicture } from './ReminderPicture';

interface ReminderItemProps {
  reminder: Reminder;
  onTap?: () => void;
  onBuyOnlineTap: () => void;
  onShowStore: () => void;
}

function stageOf(reminder: Reminder) {
  const { isConfirmed, isActive, isProductEnding, isProductEnded } =
    Container.get(ReminderService).getReminderStatus(reminder);
  if (!isConfirmed) return 'blocked';
  if (!isActive) return 'off';
  if (!dayjs(clock.now()).isAfter(reminder.startDate)) return 'toCome';
  return isProductEnding || isProductEnded ? 'ending' : 'running';
}

/** How the reminder stands. */
function Status({ reminder, onBuyOnlineTap, onShowStore }: ReminderItemProps) {
  const stage = useNow(() => stageOf(reminder));
  switch (stage) {
    case 'blocked':
      return <ReminderBlockedOptions />;
    case 'toCome':
      return <ReminderActivatedNotStartedOptions reminder={reminder} />;
    case 'ending':
      return <ReminderCountEndingOptions {...{ reminder, onBuyOnlineTap, onShowStore }} />;
    case 'running':
      return <ReminderActivatedOptions reminder={reminder} />;
    default:
      return null;
  }
}

/** A reminder in a list. Its links stand beside the part that opens it, not inside. */
export function ReminderItemComponent(props: ReminderItemProps) {
  const { reminder, onTap } = props;
  const { productName, productBrand, productQuantity, isConfirmed } = reminder;
  return (
    <Row>
      <ReminderPicture reminder={reminder} isLocked={!isConfirmed} />
      <Texts>
        <Touchable activeOpacity={1} disabled={!onTap} onPress={onTap} hitSlop={{ left: 88, top: 16 }}>
          <ProductSummary
            title={productName ?? ''}
            brandName={productBrand ?? undefined}
            description={productQuantity}
          />
        </Touchable>
        <Status {...props} />
      </Texts>
    </Row>
  );
}

const Row = styled(View)(({ color, spacing }) => ({
  flexDirection: 'row',
  gap: spacing.medium,
  padding: spacing.gutter,
  backgroundColor: color.white,
}));
const Texts = styled(View)({ flex: 1, justifyContent: 'center', gap: 4 });
