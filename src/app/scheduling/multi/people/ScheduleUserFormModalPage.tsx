import { TitleFocus } from '@zq-bc/design-system';
import { useRef, useState } from 'react';
import { useWindowDimensions, View } from 'react-native';
import { BottomSheet } from '~/app/components/bottom-sheet';
import { Button } from '~/app/components/button';
import { CheckboxField } from '~/app/components/checkbox-field';
import { Form, type FormHandle, type FormSubmitResult } from '~/app/components/form';
import { Body, BodyBold, BodySecondary, styledText } from '~/app/components/typography';
import { Container } from '~/app/core/container';
import { formatCpf, formatPhone } from '~/app/core/format';
import { Navigation, useClosePage } from '~/app/core/navigation';
import type { PageProps } from '~/app/core/page';
import { useCustomer } from '~/app/core/session';
import { Localized } from '~/app/core/texts';
import { LeaveFlow } from '../../components';
import { BookingDraft, type TypedPerson } from '../../single/BookingDraft';
import { PersonFields } from '../../single/person/PersonFields';
import type { ScheduleUserFormParams } from './ScheduleUserFormParams';

const toTyped = (person?: { [Field in keyof TypedPerson]?: string | null }): Partial<TypedPerson> => ({
  name: person?.name ?? undefined,
  cpf: formatCpf(person?.cpf) ?? undefined,
  email: person?.email ?? undefined,
  phone: formatPhone(person?.phone) ?? undefined,
});

/** Asks who comes at one of the hours, or else who stands for the whole booking. */
export function ScheduleUserFormModalPage({ route: { params } }: PageProps<'ScheduleUserFormModalPage'>) {
  return params?.users === undefined ? <LeaveFlow /> : <PersonForm {...params} />;
}

function PersonForm(params: ScheduleUserFormParams) {
  const texts = Localized.strings.scheduleFlow.components.scheduleUserForm;
  const customer = useCustomer();
  const close = useClosePage();
  const form = useRef<FormHandle>(null);
  const { height } = useWindowDimensions();
  const isForResponsible = params.responsibleForm === true;
  const person = params.responsibleForm ? undefined : params.users.find(({ hour }) => hour === params.hour);
  const known = person ?? (isForResponsible ? Container.get(BookingDraft).state.responsible : undefined);
  const [responsible, setResponsible] = useState(person?.responsible ?? false);
  const [useUserLogginData, setUseUserLogginData] = useState(person?.useUserLogginData ?? false);

  const fillIn = (isTicked: boolean) => {
    setUseUserLogginData(isTicked);
    const own = toTyped({ ...customer, phone: customer?.phoneMobile });
    form.current?.setState(isTicked ? own : { name: '', cpf: '', email: '', phone: '' });
  };
  const handleSubmit = ({ data, error }: FormSubmitResult<TypedPerson>) => {
    if (Object.keys(error).length > 0) return;
    if (params.responsibleForm) {
      const { onAddUser, users, responsibleForm, serviceTitle, ...booking } = params;
      Navigation.navigate('SchedulePrivacyNoticePage', { ...booking, infoPersonResponsible: data });
      return;
    }
    const { hour, mainHour, users, onAddUser } = params;
    const others = users.filter(user => user.hour !== hour);
    onAddUser([...others, { ...data, responsible, useUserLogginData, hour, mainHour }]);
    close();
  };
  const tag = params.responsibleForm
    ? params.serviceTitle
    : Localized.strings.scheduleFlow.components.scheduleCardUserData.scheduleFor(
        params.numberSchedule,
        params.hour,
      );
  return (
    <BottomSheet onClose={close} maxHeight={height - 40}>
      <Form ref={form} onSubmit={handleSubmit}>
        <View style={{ padding: 24, gap: 8 }}>
          <TitleFocus>
            <Title role="heading">{isForResponsible ? texts.responsibleTitle : texts.personTitle}</Title>
          </TitleFocus>
          {isForResponsible && (
            <Body center>
              <BodyBold>{`${texts.responsibleDescription} `}</BodyBold>
              {texts.responsibleDetail}
            </Body>
          )}
          {tag ? <Tag>{tag}</Tag> : null}
          {customer && (
            <CheckboxField checked={useUserLogginData} onValueChange={(_id, isTicked) => fillIn(isTicked)}>
              {texts.useMyData}
            </CheckboxField>
          )}
          <PersonFields initial={toTyped(known)} isOwn={false} onFocus={() => {}} />
          {!isForResponsible && (
            <CheckboxField checked={responsible} onValueChange={(_id, isTicked) => setResponsible(isTicked)}>
              {texts.isResponsible}
            </CheckboxField>
          )}
          <BodySecondary>{texts.disclaimer}</BodySecondary>
          <Form.Submit>
            <Button.Pure expanded text={isForResponsible ? texts.next : texts.save} />
          </Form.Submit>
        </View>
      </Form>
    </BottomSheet>
  );
}

const Title = styledText('xMedium', 'bold', { textAlign: 'center' });

const Tag = styledText('small', 'bold', ({ color }) => ({
  alignSelf: 'center',
  paddingHorizontal: 12,
  paddingVertical: 4,
  borderRadius: 12,
  overflow: 'hidden',
  color: color.brand.pure,
  backgroundColor: color.brand.lightest,
}));
