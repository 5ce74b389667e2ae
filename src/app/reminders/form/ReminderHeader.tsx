import { BRAND_TOKENS, convertRGBToRGBA } from '@zq-bc/design-system';
import { View } from 'react-native';
import { ProductSummary } from '~/app/components/product-header';
import { Touchable } from '~/app/components/touchable';
import { Body } from '~/app/components/typography';
import { Localized } from '~/app/core/texts';
import { styled } from '~/app/core/theme';
import { ReminderPicture } from '../list/ReminderPicture';
import type { ReminderLooks } from '../state/Reminder';
import type { ReminderFormProps } from './ReminderForm';

interface ReminderHeaderProps extends Pick<ReminderFormProps, 'reminder' | 'product'> {
  looks: ReminderLooks;
  onEdit: () => void;
}

/** Which product it is about, with its look, which a tap changes. */
export function ReminderHeader({ reminder, product, looks, onEdit }: ReminderHeaderProps) {
  const { general, reminder: texts } = Localized.strings;
  const isLocked = Boolean(reminder && 'reminderId' in reminder && !reminder.isConfirmed);
  return (
    <Block>
      <Row>
        <Touchable accessibilityLabel={general.edit} onPress={onEdit}>
          <ReminderPicture reminder={reminder} isLocked={isLocked} look={looks} usualAlert={10} />
          <EditStrip>
            <EditText>{general.edit}</EditText>
          </EditStrip>
        </Touchable>
        <ProductSummary
          title={reminder?.productName ?? product?.name ?? ''}
          brandName={reminder?.productBrand ?? product?.brand ?? undefined}
          description={reminder?.productQuantity ?? product?.packageQty}
        />
      </Row>
      <Body>{texts.header.description}</Body>
    </Block>
  );
}

const Block = styled(View)(({ color, spacing }) => ({
  padding: spacing.gutter,
  gap: spacing.medium,
  backgroundColor: color.global.neutral.background,
}));
const Row = styled(View)(({ spacing }) => ({ flexDirection: 'row', gap: spacing.medium }));
const EditStrip = styled(View)(({ iconSize, opacity }) => ({
  position: 'absolute',
  bottom: -8,
  alignSelf: 'center',
  alignItems: 'center',
  justifyContent: 'center',
  width: '100%',
  minHeight: iconSize.medium,
  backgroundColor: convertRGBToRGBA(BRAND_TOKENS.colorBackgroundDarker, opacity.active),
}));
const EditText = styled(Body)(({ color }) => ({ color: color.white }));
