import { Announced, ListItem } from '@zq-bc/design-system';
import {
  BrandText,
  Frame,
  Loaded,
  Rows,
  Tabs,
  useControllerState,
  useLoaded,
  useNotice,
  useRefInject,
} from '@zq-bc/ports';
import { type ReactNode, useState } from 'react';
import { AppointmentCard } from './AppointmentCard';
import { AppointmentDetails } from './AppointmentDetails';

const lists = [
  {
    title: 'Agendados',
    testID: 'healthhub_agendados',
    about: 'Serviços ainda não realizados.',
    empty: 'Você não tem serviços agendados.',
  },
  {
    title: 'Anteriores',
    testID: 'healthhub_anteriores',
    about: 'Agendamentos expirados ou cancelados.',
    empty: 'Você ainda não tem agendamentos anteriores.',
  },
];

/** The customer's bookings, and all that can be booked. */
export function HomeScreen() {
  const controller = useRefInject('HealthHubHomeController');
  const [isPast, setPast] = useState(false);
  const [notice, setNotice] = useNotice();
  const active = Number(isPast);
  return (
    <Frame notice={notice}>
      <Tabs
        active={active}
        buttons={lists.map(({ title, testID }, index) => ({
          title,
          testID,
          onAction: () => {
            controller.analyticsEventAppointment(index === 1);
            setPast(index === 1);
          },
        }))}
      />
      <BrandText isQuiet size={14}>
        {lists[active]?.about}
      </BrandText>
      <Appointments
        key={active}
        isPast={isPast}
        empty={lists[active]?.empty}
        onCancelled={message => setNotice({ message, isGood: true })}
      >
        {!isPast && (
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
                      accessibilityLabel={[`Agendar: ${name}`, description].filter(Boolean).join('. ')}
                      onPress={() => {
                        controller.analyticsEventSelected(name);
                        controller.goToServiceSelectorScreen(type, name);
                      }}
                    />
                  ))}
                </Rows>
              )}
            </Loaded>
          </>
        )}
      </Appointments>
    </Frame>
  );
}

interface AppointmentsProps {
  isPast: boolean;
  empty?: string;
  onCancelled: (message: string) => void;
  /** Stands below them, and would move if it came first. */
  children: ReactNode;
}

function Appointments({ isPast, empty, onCancelled, children }: AppointmentsProps) {
  const controller = useRefInject('HealthHubHomeController');
  const { pastSchedules, futureSchedules, selectedAppoitment: selected } = useControllerState(controller);
  const load = useLoaded(() => (isPast ? controller.getPastAppointments() : controller.getAppointments()));
  // A cancellation changes the controller's list.
  const data = load.data && (isPast ? pastSchedules : futureSchedules);
  const close = () => controller.selectAppointment('', isPast);
  return (
    <>
      <Loaded
        load={{ ...load, data }}
        empty={
          <Announced>
            <BrandText isQuiet>{empty}</BrandText>
          </Announced>
        }
      >
        {appointments =>
          appointments.map(appointment => (
            <AppointmentCard
              key={appointment.id}
              appointment={appointment}
              onPress={() => {
                controller.analyticsEventSeeMore(isPast);
                controller.selectAppointment(appointment.id, isPast);
              }}
            />
          ))
        }
      </Loaded>
      {(data || load.error !== undefined) && children}
      {selected.id !== '' && (
        <AppointmentDetails
          appointment={selected}
          canCancel={!isPast}
          onClose={close}
          onCancelled={message => {
            close();
            onCancelled(message);
          }}
        />
      )}
    </>
  );
}
