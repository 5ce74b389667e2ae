import { type ReactElement, useEffect, useEffectEvent, useState } from 'react';
import { RowList } from '~/app/components/row-list';
import {
  FlashMessageDuration,
  FlashMessageLayoutType,
  FlashMessageService,
  FlashMessageType,
} from '~/app/core/messages';
import { Navigation } from '~/app/core/navigation';
import { Localized } from '~/app/core/texts';
import { normalizeForAnalytics, ScheduleFooterSpacing, TestCardOption } from '../../components';
import type { ScheduleService } from '../../state/records';
import { multiBookingEvents } from '../multiBookingEvents';

interface ScheduleCardServiceProps {
  data: readonly ScheduleService[];
  /** The service that is chosen from the start */
  defaultValue?: string;
  serviceSelected: (id: string, name: string) => void;
  /** Stands above the list, and in its place while it is empty. */
  header: ReactElement;
  placeholder: ReactElement;
}

/** Tells what there is to know before somebody books the service. One message shows at a time, so all stands in one. */
function announce({ disableForeign, serviceDetails }: ScheduleService): void {
  const { scheduleCardService: texts } = Localized.strings.scheduleFlow.components;
  const notices = [disableForeign && texts.disableForeign, serviceDetails?.alert].filter(Boolean);
  if (notices.length === 0) return;
  FlashMessageService.show({
    type: FlashMessageType.Info,
    message: notices.join(' '),
    messageDuration: FlashMessageDuration.Long,
    typeOfLayout: FlashMessageLayoutType.MODERN,
  });
}

function openDetails(service: ScheduleService): void {
  const { name, description, type, serviceDetails } = service;
  multiBookingEvents.serviceExplained(service);
  Navigation.showOverlay('ScheduleBottomSheetWithWarning', {
    title: name,
    description,
    longDescription: serviceDetails?.longDescription,
    warningText: serviceDetails?.message,
    analyticsScheduleType: type,
  });
}

/** The services of which one is chosen. */
export function ScheduleCardService(props: ScheduleCardServiceProps) {
  const { data, defaultValue, serviceSelected, header, placeholder } = props;
  const [selected, setSelected] = useState('');

  const select = (service: ScheduleService) => {
    const name = normalizeForAnalytics(service.name);
    multiBookingEvents.serviceChosen(service.type, name);
    setSelected(service.id);
    serviceSelected(service.id, name);
    announce(service);
  };
  const preselect = useEffectEvent((id: string) => {
    setSelected(id);
    serviceSelected(id, 'deeplink');
  });
  useEffect(() => {
    if (defaultValue) preselect(defaultValue);
  }, [defaultValue]);

  return (
    <RowList
      data={data}
      keyExtractor={({ id }) => id}
      ListHeaderComponent={header}
      ListEmptyComponent={placeholder}
      ListFooterComponent={ScheduleFooterSpacing}
      renderItem={({ item }) => (
        <TestCardOption
          isFirstFeatured
          type={item.name}
          description={item.serviceDetails?.shortDescription}
          tags={item.serviceDetails?.tags ?? []}
          selected={item.id === selected}
          onPressInfo={() => openDetails(item)}
          onPressRadio={() => select(item)}
        />
      )}
    />
  );
}
