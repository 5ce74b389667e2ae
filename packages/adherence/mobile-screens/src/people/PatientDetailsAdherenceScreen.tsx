import { Button } from '@zq-bc/design-system';
import { BrandText, Frame, type ScreenProps, useNow, useRefInject } from '@zq-bc/ports';
import type { AdherenceEvents } from '@zq-bc-adherence/business-impl/contracts';
import { useState } from 'react';
import { ConfirmationSheet } from '../components/ConfirmationSheet';
import { Header } from '../components/Header';
import { BondCard } from './BondCard';
import { useBackToProgramme } from './useBackToProgramme';
import { usePeopleChange } from './usePeopleChange';
import { sinceText } from './wholeDays';

type Props = ScreenProps<'adherence/patient-details-adherence'>;

/** Somebody whose medicines the customer looks after, and the way to end that. */
export function PatientDetailsAdherenceScreen({ route }: Props) {
  const { member_name: name, member_caregiver_id: id, accepted_at: since } = route.params.patient;
  const controller = useRefInject('CaregiverAdherenceController');
  const analytics = useRefInject('AnalyticsAdherenceController');
  const closePage = useRefInject('ScreenNavHook').useClosePage();
  const { isChanging, notice, change, findLink } = usePeopleChange();
  const [isAsking, setAsking] = useState(false);
  const title = useNow(() =>
    since
      ? `${name} tem sido acompanhado por você ${sinceText(since)}.`
      : `${name} tem sido acompanhado por você.`,
  );
  const tell = (event: AdherenceEvents['CaregiverDetails']) =>
    void analytics.getEvent('CaregiverDetails', event)();
  const goHome = useBackToProgramme();

  const goBack = () => {
    closePage();
    tell('PatientDetailsBackNavigate');
  };
  const toggle = () => {
    setAsking(!isAsking);
    tell('PatientDetailsMemberRemoveCaregiver');
  };
  const cancel = () => {
    toggle();
    goHome(false);
  };
  const remove = () => {
    void change(
      async () => controller.caregiverRemoveMember(await findLink(id)),
      () => goHome(true),
    );
    tell('PatientDetailsMemberRemoveCaregiverModal');
  };
  return (
    <Frame
      header={<Header title="Informações do tratamento" testIDTitle="rot_header" onBackPress={goBack} />}
    >
      <BondCard sign="zqicon-heart-filled" title={title} />
      <BrandText>
        {`Você pode continuar os cuidados com ${name} ou então descadastrar este acompanhamento.`}
      </BrandText>
      <Button fullWidth label="Descadastrar" onPress={toggle} />
      {isAsking && (
        <ConfirmationSheet
          title="Descadastrar acompanhamento?"
          confirm={{ label: 'Descadastrar', testID: 'tbn_descadastra', onPress: remove }}
          cancelLabel="Cancelar"
          isBusy={isChanging}
          notice={notice}
          onCancel={cancel}
          onClose={toggle}
        >
          <BrandText testID="txt_desejaDescadastrar">
            Ao confirmar o descadastramento os dados deixarão de ser compartilhados e você não terá mais
            acesso às informações do tratamento.
          </BrandText>
        </ConfirmationSheet>
      )}
    </Frame>
  );
}
