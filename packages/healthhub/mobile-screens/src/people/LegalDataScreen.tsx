import { BrandText, useForm, useRefInject } from '@zq-bc/ports';
import { Step } from '../components/Step';
import { findProblems, nobody, PersonFields } from './PersonFields';

/** Asks who stands for the booking, when none of its people does. */
export function LegalDataScreen() {
  const controller = useRefInject('AppointmentLegalDataFormController');
  const form = useForm(controller.getSavedAppointment().get('infoPersonResponsible') ?? nobody, findProblems);
  const save = () => {
    if (!form.check()) return;
    controller.setResponsible(form.values);
    controller.analyticsLogEventContinue();
    controller.continue();
  };
  return (
    <Step controller={controller} next={{ onPress: save }} form={form} onSubmit={save}>
      <BrandText isQuiet>
        Nenhuma das pessoas foi marcada como responsável. Diga com quem a loja pode falar sobre o agendamento.
      </BrandText>
      <PersonFields title="Quem é o responsável?" form={form} getUser={() => controller.getUser()} />
    </Step>
  );
}
