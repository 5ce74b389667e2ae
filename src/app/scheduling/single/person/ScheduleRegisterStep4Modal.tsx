import { KeyboardArea } from '@zq-bc/design-system';
import { Button } from '~/app/components/button';
import { Form, type FormSubmitResult } from '~/app/components/form';
import { Root } from '~/app/components/layout';
import { Body, H1 } from '~/app/components/typography';
import { Container } from '~/app/core/container';
import { formatCpf, formatPhone } from '~/app/core/format';
import { Navigation } from '~/app/core/navigation';
import type { PageParams, PageProps } from '~/app/core/page';
import { useCustomer } from '~/app/core/session';
import { Localized } from '~/app/core/texts';
import { ButtonContainer, LeaveFlow } from '../../components';
import { BookingDraft, type TypedPerson } from '../BookingDraft';
import { singleBookingEvents } from '../singleBookingEvents';
import { PersonFields } from './PersonFields';

/** Asks for the data of who will be attended. */
export function ScheduleRegisterStep4Modal({ route: { params } }: PageProps<'ScheduleRegisterStep4Modal'>) {
  return params?.scheduleHour === undefined ? <LeaveFlow /> : <PersonForm {...params} />;
}

function PersonForm(params: PageParams<'ScheduleRegisterStep4Modal'>) {
  const { forMe = false, analyticsScheduleType } = params;
  const customer = useCustomer();
  const draft = Container.get(BookingDraft);
  const own = {
    name: customer?.name,
    cpf: formatCpf(customer?.cpf),
    email: customer?.email,
    phone: formatPhone(customer?.phoneMobile) ?? undefined,
  };

  const handleSubmit = ({ data, error }: FormSubmitResult<TypedPerson>) => {
    if (Object.keys(error).length > 0) return;
    draft.keepPerson(forMe, data);
    Navigation.push('ScheduleRegisterStep5Modal', {
      ...params,
      nameState: data.name,
      cpfState: data.cpf,
      emailState: data.email,
      phoneState: data.phone,
    });
  };

  return (
    <Root>
      <KeyboardArea>
        <Form onSubmit={handleSubmit}>
          <Form.Scroll keyboardAware contentContainerStyle={{ padding: 16 }}>
            <H1>
              {forMe
                ? Localized.strings.schedule.registerStep4.own
                : Localized.strings.schedule.registerStep4.other}
            </H1>
            <Body type="gray" style={{ marginBottom: 16 }}>
              {Localized.strings.schedule.registerStep4.why}
            </Body>
            <PersonFields
              initial={draft.personFor(forMe) ?? (forMe ? own : {})}
              isOwn={forMe}
              onFocus={field => singleBookingEvents.fieldEntered(analyticsScheduleType, forMe, field)}
            />
          </Form.Scroll>
          <ButtonContainer>
            <Form.Submit>
              <Button.Pure expanded text={Localized.strings.general.continue} />
            </Form.Submit>
          </ButtonContainer>
        </Form>
      </KeyboardArea>
    </Root>
  );
}
