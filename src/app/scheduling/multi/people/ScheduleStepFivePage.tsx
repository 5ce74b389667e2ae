import { placePeople } from '@zq-bc-healthhub/business-impl/contracts';
import { useState } from 'react';
import { Root, Scroll } from '~/app/components/layout';
import { Container } from '~/app/core/container';
import { Navigation } from '~/app/core/navigation';
import type { PageProps } from '~/app/core/page';
import { AnimatedCircleHeader, LeaveFlow, ScheduleHeaderTitle } from '../../components';
import { BookingDraft } from '../../single/BookingDraft';
import { ScheduleProvider } from '../../state/ScheduleProvider';
import { StepBody } from '../day/ScheduleStepTwoPage';
import type { ChosenHours, ResponsiblePerson } from '../MultiBookingParams';
import { multiBookingEvents } from '../multiBookingEvents';
import { leavingEvents, ScheduleStepAction } from '../ScheduleStepAction';
import { ScheduleCardUserData } from './ScheduleCardUserData';
import type { SchedulePerson } from './ScheduleUserFormParams';

const leaving = leavingEvents('schedulestepfive');

const toResponsible = ({ name, cpf, email, phone }: ResponsiblePerson): ResponsiblePerson => ({
  name,
  cpf,
  email,
  phone,
});

/** Step five: who comes at which hour. */
export function ScheduleStepFivePage({ route: { params } }: PageProps<'ScheduleStepFivePage'>) {
  return params?.slots === undefined ? <LeaveFlow /> : <PeopleStep {...params} />;
}

function PeopleStep(params: ChosenHours) {
  const { numberOfSchedule, slots, serviceName, topBar } = params;
  const [users, setUsers] = useState<readonly SchedulePerson[]>(() =>
    placePeople(Container.get(BookingDraft).state.people ?? [], slots),
  );
  const texts = Container.get(ScheduleProvider).getScheduleStrings.stepFive;

  const goOn = () => {
    multiBookingEvents.peopleConfirmed(serviceName);
    const schedules = users.map(({ hour, mainHour, ...person }) => ({
      ...toResponsible(person),
      hour: { mainHour, hour },
    }));
    const responsible = users.find(user => user.responsible);
    if (responsible) {
      const infoPersonResponsible = toResponsible(responsible);
      Navigation.navigate('SchedulePrivacyNoticePage', { ...params, schedules, infoPersonResponsible });
      return;
    }
    Navigation.navigate('ScheduleUserFormModalPage', {
      ...params,
      ...{ schedules, users },
      onAddUser: setUsers,
      responsibleForm: true,
      serviceTitle: topBar?.title?.text,
    });
  };
  return (
    <Root>
      <Scroll>
        <AnimatedCircleHeader
          title={texts.circleHeaderTitle}
          subtitle={texts.circleHeaderSubTitle}
          numberOfSteps={5}
          stepNumber={5}
        />
        <StepBody>
          <ScheduleHeaderTitle content={texts.title} />
          <ScheduleCardUserData data={slots} users={users} onAddUser={setUsers} />
        </StepBody>
      </Scroll>
      <ScheduleStepAction disabledNextBtn={users.length !== numberOfSchedule} onTapNext={goOn} {...leaving} />
    </Root>
  );
}
