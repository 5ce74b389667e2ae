import { Icon } from '@zq-bc/design-system';
import { useWindowDimensions, View } from 'react-native';
import { TouchableOpacityIcon } from '~/app/components/touchable';
import { formatDecimal } from '~/app/core/format';
import { Localized } from '~/app/core/texts';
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
  const { fontScale } = useWindowDimensions();
  // One goes below the other before its label would be cut.
  const field = { flexGrow: 1, flexShrink: 1, flexBasis: 132 * fontScale };
  return (
    <View style={{ flexDirection: 'row', alignItems: 'center', gap: 8 }}>
      <View style={{ flex: 1, flexDirection: 'row', flexWrap: 'wrap', gap: 8 }}>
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
