import { Icon } from '@zq-bc/design-system';
import { View } from 'react-native';
import { TouchableOpacityIcon } from '~/app/components/touchable';
import { formatDecimal } from '~/app/core/format';
import { Localized } from '~/app/core/texts';
import { useLargeText } from '~/app/core/theme';
import { TextFieldWithoutKeyboard } from '../components/TextFieldWithoutKeyboard';
import type { DoseRow } from '../state/scheduleInfo';

interface DoseFieldsProps {
  row: DoseRow;
  /** Its place, from 0 */
  position: number;
  /** The time follows from the first one. */
  isTimeDisabled?: boolean;
  pickHour?: () => void;
  pickQuantity: () => void;
  remove?: () => void;
  /** Other rows can be removed, and this one is as wide. */
  hasGap?: boolean;
}

/** One time of the day, and how much is taken then. */
export function DoseFields({
  row,
  position,
  isTimeDisabled,
  pickHour,
  pickQuantity,
  remove,
  hasGap,
}: DoseFieldsProps) {
  const texts = Localized.strings.adherence.scheduleReminder;
  const isLarge = useLargeText();
  const field = !isLarge && { flex: 1 };
  return (
    <View style={{ flexDirection: 'row', alignItems: 'center', gap: 8 }}>
      <View style={{ flex: 1, flexDirection: isLarge ? 'column' : 'row', gap: 8 }}>
        <View style={field}>
          <TextFieldWithoutKeyboard
            label={`${texts.hour} ${position + 1}`}
            leadingIcon="zqicon-clock"
            value={row.time}
            disabled={isTimeDisabled}
            onPress={pickHour}
          />
        </View>
        <View style={field}>
          <TextFieldWithoutKeyboard
            isSelect
            label={texts.quantity}
            value={formatDecimal(row.dose)}
            onPress={pickQuantity}
          />
        </View>
      </View>
      {remove && (
        <TouchableOpacityIcon accessibilityLabel={`${texts.removeHour} ${position + 1}`} onPress={remove}>
          <Icon symbol="zqicon-dismiss" size="medium" colorName="colorTagRed700" />
        </TouchableOpacityIcon>
      )}
      {hasGap && <View style={{ width: 44 }} />}
    </View>
  );
}
