import { Announced } from '@zq-bc/design-system';
import { formatCity } from '@zq-bc-healthhub/business-impl/contracts';
import { View } from 'react-native';
import { WarnContainer } from '~/app/components/bottom-sheet';
import { HBox } from '~/app/components/layout';
import { Body, BodyBold } from '~/app/components/typography';
import { Localized } from '~/app/core/texts';
import type { Position } from '~/app/stores';
import { distanceText } from '~/app/stores/shared';
import { HourButton, IconMessage, ScheduleEmptyInformation, ScheduleShimmer } from '../../components';
import { StoreDetailCardOption } from '../../single/store/StoreDetailCardOption';
import type { ScheduleStore } from '../../state/records';
import type { Hours } from './useHours';

interface ComponentRenderSlotsProps {
  store: ScheduleStore;
  numberOfSchedule: number;
  hours: Hours;
  /** Where the customer is, when the stores were found by that */
  position?: Position;
  onMapPress: () => void;
}

/** A store, with its hours once it is chosen. */
export function ComponentRenderSlots(props: ComponentRenderSlotsProps) {
  const { store, numberOfSchedule, hours, position, onMapPress } = props;
  const { id, name, address, location } = store;
  const place = [address?.street, address?.district].filter(Boolean).join(' - ');
  const isChosen = id === hours.storeId;
  return (
    <>
      <StoreDetailCardOption
        city={formatCity(address)}
        name={name}
        address={[place, distanceText(position, location)].filter(Boolean).join(' • ')}
        selected={isChosen}
        onPressRadio={() => hours.choose(id)}
        onMapPress={onMapPress}
      />
      {isChosen && <Slots numberOfSchedule={numberOfSchedule} hours={hours} />}
    </>
  );
}

function Slots({ numberOfSchedule, hours }: Pick<ComponentRenderSlotsProps, 'numberOfSchedule' | 'hours'>) {
  const { scheduleFlow } = Localized.strings;
  const texts = scheduleFlow.components.scheduleCardAddress;
  const { slots } = hours;
  const isComplete = slots.length === numberOfSchedule;
  if (hours.isLoading) return <ScheduleShimmer />;
  if (hours.hasFailed)
    return <ScheduleEmptyInformation info={scheduleFlow.stepFour.hoursFailed} onRetry={hours.retry} />;
  return (
    <View style={{ paddingHorizontal: 16, marginBottom: 16 }}>
      <HBox justifyContent="space-between" alignItems="center" wrap>
        <BodyBold>
          {hours.hours.length === 0 ? texts.noTimeAvailable : texts.availableSchedules(hours.hours.length)}
        </BodyBold>
        <Announced isChange>
          <Body type={isComplete ? 'success' : 'gray'}>
            {texts.selectedSchedules(slots.length, numberOfSchedule)}
          </Body>
        </Announced>
      </HBox>
      <HBox wrap style={{ marginVertical: 8 }}>
        {hours.hours.map(slot => (
          <HourButton
            key={slot.hour}
            isOneOfMany
            hour={slot.hour}
            isChosen={slots.some(({ hour }) => hour === slot.hour)}
            disabled={!slot.available}
            onPress={() => hours.addToSlot(slot)}
          />
        ))}
      </HBox>
      <WarnContainer>
        <IconMessage bold icon="icon.custom.infoSchedule" type="regionWarning">
          {texts.infoSchedule}
        </IconMessage>
      </WarnContainer>
    </View>
  );
}
