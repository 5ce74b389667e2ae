import { Button } from '@zq-bc/design-system';
import {
  BrandText,
  backendNow,
  Frame,
  formatDay,
  Message,
  type ScreenProps,
  useControllerState,
  useNow,
  useRefInject,
} from '@zq-bc/ports';
import type { AdherenceEvents, CaregiverList } from '@zq-bc-adherence/business-impl/contracts';
import { useState } from 'react';
import { ConfirmationSheet } from '../components/ConfirmationSheet';
import { Header } from '../components/Header';
import { BondCard } from './BondCard';
import { SharedCares } from './SharedCares';
import { useBackToProgramme } from './useBackToProgramme';
import { usePeopleChange } from './usePeopleChange';
import { sinceText } from './wholeDays';

type Props = ScreenProps<'adherence/caregiver-details-adherence'>;

/** What the screen says and tells while an invitation is open, and once it was accepted. */
const pending = {
  edit: { label: 'Editar convite', event: 'EditInvite' },
  end: { label: 'Cancelar convite', event: 'CancelInvite' },
  back: 'BackNavigate',
  question: 'Cancelar convite?',
  consequence: 'O código enviado deixará de valer e este cuidador não receberá seus lembretes de recompra.',
  done: 'Convite cancelado',
} as const;
const active = {
  edit: { label: 'Editar medicamentos', event: 'ActiveMemberEditInvite' },
  end: { label: 'Descadastrar cuidador', event: 'ActiveMemberCancelInvite' },
  back: 'ActiveMemberBack',
  question: 'Descadastrar cuidador?',
  consequence: 'Este cuidador deixará de receber seus lembretes de recompra.',
  done: 'Cuidador descadastrado',
} as const;

function describe({ caregiver_name: name, accepted_at: since, ...caregiver }: CaregiverList): string {
  if (caregiver.caregiver_status !== 'PENDING') {
    return since ? `${name} cuida de você ${sinceText(since)}.` : `${name} cuida de você.`;
  }
  const end = caregiver.expiration_date;
  if (!end) return `${name} ainda não aceitou o convite.`;
  return Date.parse(end) < backendNow()
    ? `${name} não aceitou o convite a tempo. Envie um novo código.`
    : `${name} ainda não aceitou o convite. O código vale até ${formatDay(end)}.`;
}

/** Somebody whom the customer has invited, with what can be done about it. */
export function CaregiverDetailsAdherenceScreen({ route }: Props) {
  const controller = useRefInject('CaregiverAdherenceController');
  const analytics = useRefInject('AnalyticsAdherenceController');
  const navigator = useRefInject('Navigator');
  const screen = useRefInject('ScreenNavHook');
  const closePage = screen.useClosePage();
  const { caregivers } = useControllerState(controller);
  const { isChanging, notice, tell, change, findLink } = usePeopleChange();
  const goHome = useBackToProgramme();
  const [isAsking, setAsking] = useState(false);
  const [isRemoved, setRemoved] = useState(false);
  screen.useFocusEffect(() => void controller.listAll(), []);

  const { member_caregiver_id: id } = route.params.caregiver;
  // The invitation may have been accepted since the list was shown.
  const caregiver = caregivers.find(one => one.member_caregiver_id === id) ?? route.params.caregiver;
  const title = useNow(() => describe(caregiver));
  const isPending = caregiver.caregiver_status === 'PENDING';
  const texts = isPending ? pending : active;
  const log = (event: AdherenceEvents['CaregiverDetails']) =>
    void analytics.getEvent('CaregiverDetails', event)();
  const goToCaregivers = () => {
    log('GoToCaregivers');
    goHome(true);
  };
  if (isRemoved) {
    return (
      <Frame header={<Header title="Cuidador" onBackPress={goToCaregivers} />}>
        <Message isAlert symbol="zqicon-people" sign="zqicon-checkmark-circle-filled" title={texts.done}>
          <Button fullWidth label="Ver meus cuidadores" onPress={goToCaregivers} />
        </Message>
      </Frame>
    );
  }

  const goBack = () => {
    log(texts.back);
    closePage();
  };
  const edit = () => {
    log(texts.edit.event);
    navigator.navigate('adherence/caregiver-edit-adherence', { caregiver });
  };
  const resend = () => {
    log('ResendInvite');
    void change(
      async () => controller.resendCaregiverToken(await findLink(id)),
      () => {
        tell('Enviamos um novo código.');
        void controller.listAll();
      },
    );
  };
  const handleCancel = () => {
    setAsking(!isAsking);
    log(texts.end.event);
  };
  const keep = () => {
    setAsking(false);
    log('CancelMemberRemoveCaregiver');
  };
  const remove = () => {
    log('MemberRemoveCaregiver');
    void change(
      async () => controller.memberRemoveCaregiver(await findLink(id)),
      () => setRemoved(true),
    );
  };
  return (
    <Frame
      notice={isAsking ? undefined : notice}
      header={<Header title="Cuidador" testIDTitle="rot_header" onBackPress={goBack} />}
    >
      <BondCard sign={isPending ? 'zqicon-clock' : 'zqicon-checkmark-circle-filled'} title={title}>
        {isPending && (
          <Button fullWidth label="Reenviar código" loading={isChanging && !isAsking} onPress={resend} />
        )}
        <Button
          fullWidth
          styleType="secondary"
          label={texts.edit.label}
          disabled={isChanging}
          onPress={edit}
        />
        <Button
          fullWidth
          styleType="ghost"
          label={texts.end.label}
          disabled={isChanging}
          onPress={handleCancel}
        />
      </BondCard>
      <BrandText isHeading>Medicamentos compartilhados</BrandText>
      <SharedCares cares={caregiver.cares_info} />
      {isAsking && (
        <ConfirmationSheet
          title={texts.question}
          confirm={{ label: texts.end.label, onPress: remove }}
          isBusy={isChanging}
          notice={notice?.isGood ? undefined : notice}
          onCancel={keep}
          onClose={handleCancel}
        >
          <BrandText>{texts.consequence}</BrandText>
        </ConfirmationSheet>
      )}
    </Frame>
  );
}
