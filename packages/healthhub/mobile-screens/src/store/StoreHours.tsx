import { Announced, useLargeText } from '@zq-bc/design-system';
import { BrandText, Loaded, useRefInject } from '@zq-bc/ports';
import { addToSlot, noneFound, type TimeSchedule } from '@zq-bc-healthhub/business-impl/contracts';
import { StyleSheet, View } from 'react-native';
import { Choice } from '../components/Choice';

type Hours = readonly TimeSchedule[];

export interface StoreHoursState {
  /** All that the store has on the chosen day; none until they are known */
  hours: Hours;
  picked: Hours;
}

interface StoreHoursProps extends StoreHoursState {
  storeId: string;
  onChange: (change: Partial<StoreHoursState>) => void;
}

/** The hours that a store has on the chosen day. */
export function StoreHours({ storeId, hours, picked, onChange }: StoreHoursProps) {
  const controller = useRefInject('NewAppointmentStoreSelectionController');
  const isLarge = useLargeText();
  const { serviceId, multiSchedules: wanted, scheduleDate } = controller.getSavedAppointmentInfo();
  const load = async () => {
    const found = await controller.getScheduleStoreSelection(storeId, serviceId, wanted, scheduleDate);
    onChange({ hours: found });
    return found;
  };
  return (
    <Loaded load={load} empty={noneFound.storeSelectionResults}>
      {() => (
        <View style={styles.hours}>
          <Announced isChange>
            <BrandText size={14}>
              {wanted === 1
                ? 'Escolha o horário.'
                : `Escolha um horário para cada pessoa: ${picked.length} de ${wanted}.`}
            </BrandText>
          </Announced>
          <View style={styles.row}>
            {hours.map(slot => (
              <Choice
                key={slot.hour}
                isOneOfMany
                label={slot.hour}
                isChosen={picked.some(({ hour }) => hour === slot.hour)}
                disabled={!slot.available}
                style={[styles.hour, isLarge && styles.wide]}
                onPress={() => onChange({ picked: addToSlot(picked, slot, wanted) })}
              />
            ))}
          </View>
        </View>
      )}
    </Loaded>
  );
}

const styles = StyleSheet.create({
  hours: { gap: 12, paddingVertical: 16 },
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  hour: { flexGrow: 1, flexBasis: '22%', maxWidth: '23.1%', paddingHorizontal: 4 },
  wide: { flexBasis: '30%', maxWidth: '31.5%' },
});
