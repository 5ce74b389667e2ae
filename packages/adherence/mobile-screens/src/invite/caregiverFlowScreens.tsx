import { Button } from '@zq-bc/design-system';
import { BrandText, Frame, Message, type ScreenProps, TwoActions, tidy, useRefInject } from '@zq-bc/ports';
import { useState } from 'react';
import { Header } from '../components/Header';
import { Sheet } from '../components/Sheet';
import { StepperHeader } from '../components/StepperHeader';
import { useEvents } from '../components/useEvents';
import { useToldState } from '../components/useFlashMessage';
import { useStepBack } from '../components/useStepBack';
import { useBackToProgramme } from '../people/useBackToProgramme';
import { usePeopleChange } from '../people/usePeopleChange';
import { InviteForm, isMobile } from './InviteForm';
import { ResumeDetails } from './ResumeDetails';
import { TreatmentForm } from './TreatmentForm';
import { type GivenInvitation, useInvitation } from './useInvitation';

/** What is told of each step. */
const events = [
  { next: 'DefineCaregiver', back: 'BackNavigate', close: 'Cancel' },
  { next: 'Resume', back: 'BackStepTwo', close: 'CancelResume' },
  { next: 'Invite', back: 'BackStepTree', close: 'InviteCancel' },
] as const;

function CaregiverFlow({ given }: { given: GivenInvitation }) {
  const { caregiver } = given;
  const navigator = useRefInject('Navigator');
  const [treatments, treatmentsNotice] = useToldState(useRefInject('TreatmentListAdherenceController'));
  const { isChanging, notice, change } = usePeopleChange();
  const goHome = useBackToProgramme();
  const invitation = useInvitation(given);
  const { step, setStep, selection, setSelection, name, phone } = invitation;
  const [isDayMissing, setDayMissing] = useState(false);
  const [isSent, setSent] = useState(false);

  const isPending = caregiver?.caregiver_status === 'PENDING';
  const sendEvent = useEvents(caregiver ? 'UpdateCaregiver' : 'RegisterCaregiver');
  const tell = (event: Parameters<typeof sendEvent>[0]) => sendEvent(event, isPending);
  const told = events[step - 1] ?? events[0];
  // Whoever has accepted keeps the name and the phone that the invitation went to.
  const contents = caregiver && !isPending ? ['medicines', 'summary'] : ['medicines', 'person', 'summary'];
  const content = contents[step - 1];
  const isLast = step === contents.length;

  const goBack = () => {
    if (isChanging) return;
    tell(told.back);
    if (step > 1) setStep(step - 1);
    else goToCaregivers();
  };
  const prepareToLeave = useStepBack(step > 1 && !isSent, goBack);
  const goToCaregivers = () => {
    prepareToLeave();
    goHome(true);
  };
  const close = () => {
    if (isChanging) return;
    tell(told.close);
    goToCaregivers();
  };
  const finish = () => {
    tell('Invited');
    goToCaregivers();
  };
  if (isSent) {
    const text = caregiver
      ? `${tidy(name)} receberá os lembretes dos medicamentos que você escolheu.`
      : `${tidy(name)} recebe por SMS um código para aceitar o convite no +\u00a0Sorvexa.`;
    return (
      <Frame header={<Header title="Cuidador" onBackPress={finish} />}>
        <Message
          isAlert
          symbol="zqicon-people"
          sign="zqicon-checkmark-circle-filled"
          title={caregiver ? 'Alterações salvas!' : 'Convite enviado!'}
          text={text}
        >
          <Button fullWidth label="Ver meus cuidadores" onPress={finish} />
        </Message>
      </Frame>
    );
  }

  const isDisabled =
    (content === 'medicines' && selection.length === 0) ||
    (content === 'person' && !(isMobile(phone) && tidy(name)));
  const goOn = () => {
    if (isChanging || isDisabled) return;
    if (step === 1 && selection.some(medicine => !medicine.repurchase_date)) return setDayMissing(true);
    tell(told.next);
    if (isLast) void change(invitation.send, () => setSent(true));
    else setStep(step + 1);
  };
  const select = (next: typeof selection) => {
    tell('AddCheckBox');
    setSelection(next);
  };
  const closeSheet = () => {
    tell('ModalRepurchaseCancel');
    setDayMissing(false);
  };
  const setDays = () => {
    tell('ConfigureRepurchase');
    setDayMissing(false);
    navigator.navigate('adherence/schedule-rebuy-register-adherence', {
      caregiver,
      selectedMedications: selection,
    });
  };
  return (
    <Frame
      key={step}
      isWhole={content === 'medicines'}
      notice={notice ?? (step === 1 ? treatmentsNotice : undefined)}
      header={
        <StepperHeader
          title={caregiver ? 'Editar cuidador' : 'Convidar cuidador'}
          currentStep={step}
          steps={contents.length}
          onClosePress={close}
        />
      }
      footer={
        <TwoActions
          back={{ label: 'Voltar', disabled: isChanging, onPress: goBack }}
          next={{
            label: isLast ? (caregiver ? 'Salvar alterações' : 'Enviar convite') : 'Continuar',
            loading: isChanging,
            disabled: isDisabled,
            onPress: goOn,
          }}
        />
      }
    >
      {content === 'medicines' && (
        <TreatmentForm state={treatments} selected={selection} handleSelect={select} />
      )}
      {content === 'person' && (
        <InviteForm
          caregiverName={name}
          phone={phone}
          handleChangeCaregiverName={invitation.setName}
          handleChangePhone={invitation.setPhone}
        />
      )}
      {content === 'summary' && (
        <ResumeDetails treatments={selection} caregiverName={tidy(name)} phone={phone} />
      )}
      {isDayMissing && (
        <Sheet title="Falta a data de recompra" onClose={closeSheet}>
          <BrandText>
            Para avisar seu cuidador, precisamos saber quando recomprar cada medicamento que você escolheu.
          </BrandText>
          <Button fullWidth label="Configurar recompra" onPress={setDays} />
          <Button fullWidth styleType="secondary" label="Cancelar" onPress={closeSheet} />
        </Sheet>
      )}
    </Frame>
  );
}

/** Invites somebody to look after the customer's medicines. */
export const CaregiverRegisterAdherenceScreen = ({
  route,
}: ScreenProps<'adherence/caregiver-register-adherence'>) => <CaregiverFlow given={route.params} />;

/** Changes an invitation, or what an active caregiver looks after. */
export const CaregiverEditAdherenceScreen = ({
  route,
}: ScreenProps<'adherence/caregiver-edit-adherence'>) => <CaregiverFlow given={route.params} />;
