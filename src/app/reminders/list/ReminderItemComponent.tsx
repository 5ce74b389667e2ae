import { clock } from '@zq-bc/ports';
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

/** How the reminder stands. */
function Status({ reminder, onBuyOnlineTap, onShowStore }: ReminderItemProps) {
  const { isConfirmed, isActive, isProductEnding, isProductEnded } =
    Container.get(ReminderService).getReminderStatus(reminder);
  if (!isConfirmed) return <ReminderBlockedOptions />;
  if (!isActive) return null;
  if (!dayjs(clock.now()).isAfter(reminder.startDate))
    return <ReminderActivatedNotStartedOptions reminder={reminder} />;
  if (isProductEnding || isProductEnded)
    return <ReminderCountEndingOptions {...{ reminder, onBuyOnlineTap, onShowStore }} />;
  return <ReminderActivatedOptions reminder={reminder} />;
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
