import { ListItem } from '@zq-bc/design-system';
import { BrandText, Frame, Loaded, Rows, Tabs, useLoaded, useNotice, useRefInject } from '@zq-bc/ports';
import type { AppointmentList, HealthHubAppointment } from '@zq-bc-healthhub/business-impl/contracts';
import { useState } from 'react';
import { AppointmentCard } from './AppointmentCard';
import { AppointmentDetails } from './AppointmentDetails';

const lists = [
  {
    list: 'agendados',
    title: 'Agendados',
    about: 'Serviços ainda não realizados.',
    empty: 'Você não tem serviços agendados.',
  },
  {
    list: 'anteriores',
    title: 'Anteriores',
    about: 'Agendamentos expirados ou cancelados.',
    empty: 'Você ainda não tem agendamentos anteriores.',
  },
] as const;

/** The customer's bookings, and all that can be booked. */
export function HomeScreen() {
  const controller = useRefInject('HealthHubHomeController');
  const [active, setActive] = useState(0);
  const [notice, setNotice] = useNotice();
  const { list, about, empty } = lists[active] ?? lists[0];
  return (
    <Frame notice={notice}>
      <Tabs
        active={active}
        buttons={lists.map(({ title, list: name }, index) => ({
          title,
          testID: `healthhub_${name}`,
          onAction: () => {
            controller.analyticsEventAppointment(name);
            setActive(index);
          },
        }))}
      />
      <BrandText isQuiet size={14}>
        {about}
      </BrandText>
      <Appointments
        key={list}
        list={list}
        empty={empty}
        onCancelled={message => setNotice({ message, isGood: true })}
      />
      {list === 'agendados' && (
        <>
          <BrandText isHeading size={18}>
            Agende um serviço
          </BrandText>
          <Loaded load={() => controller.getCategories()} empty="Não há serviços para agendar agora.">
            {categories => (
              <Rows>
                {categories.map(({ type, name, description }) => (
                  <ListItem
                    key={type}
                    withActionIcon
                    label={name}
                    description={description ?? undefined}
                    accessibilityLabel={`Agendar: ${name}`}
                    onPress={() => controller.goToServiceSelectorScreen(type, name)}
                  />
                ))}
              </Rows>
            )}
          </Loaded>
        </>
      )}
    </Frame>
  );
}

interface AppointmentsProps {
  list: AppointmentList;
  empty: string;
  onCancelled: (message: string) => void;
}

function Appointments({ list, empty, onCancelled }: AppointmentsProps) {
  const controller = useRefInject('HealthHubHomeController');
  const load = useLoaded(() => controller.getAppointments(list));
  const [selected, select] = useState<HealthHubAppointment>();
  return (
    <>
      <Loaded load={load} empty={<BrandText isQuiet>{empty}</BrandText>}>
        {appointments =>
          appointments.map(appointment => (
            <AppointmentCard
              key={appointment.id}
              appointment={appointment}
              onPress={() => {
                controller.analyticsEventSeeMore(list);
                select(appointment);
              }}
            />
          ))
        }
      </Loaded>
      {selected && (
        <AppointmentDetails
          appointment={selected}
          canCancel={list === 'agendados'}
          onClose={() => select(undefined)}
          onCancelled={message => {
            select(undefined);
            onCancelled(message);
            load.retry();
          }}
        />
      )}
    </>
  );
}
