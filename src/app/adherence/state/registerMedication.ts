import { Container } from '~/app/core/container';
import { mutate } from '~/app/core/graphql';
import { showError } from '~/app/core/messages';
import { Navigation } from '~/app/core/navigation';
import { UserProvider } from '~/app/core/session';
import { Localized } from '~/app/core/texts';
import type { AdherenceProvider } from './AdherenceProvider';
import type { ChosenProduct, MemberMedication } from './AdherenceState';
import { findMedications } from './findMedications';
import { leadHome } from './leadHome';

const toMedicationInfo = ({ skuString, name, dosage, activeNumberIngredient }: ChosenProduct) => ({
  code: skuString,
  medication_name: name,
  dosage,
  active_ingredients: activeNumberIngredient,
});

/** Adds the chosen product to the customer's treatments, once, and leads on to its reminder. */
export async function registerMedication(
  programme: AdherenceProvider,
  care_id: string | null,
): Promise<void> {
  const { product, loadingRegisterMedication, memberMedications, knowsMedications } = programme.state;
  const { user } = Container.get(UserProvider).state;
  if (!product || !user || loadingRegisterMedication) return;
  const isPageOpen = Navigation.watchTop();
  const medication_info = toMedicationInfo(product);
  const member_medication_info = {
    flag: 'QUOR',
    cpf: user.cpf,
    vuc_code: user.vucCode,
    customer_id: user.id,
    legacy_id: null,
    medication_info,
    care_id,
  };
  const isIt = ({ medication_info: { code } }: MemberMedication) => code === medication_info.code;
  const wasNew = knowsMedications && !memberMedications.some(isIt);
  const held = new Set(memberMedications.map(({ member_medication_id: id }) => id));
  // One that was there already, or came from another phone, keeps its reminder.
  const toRegistered = ({ member_medication_id: id, care_info, schedule_info }: MemberMedication) =>
    schedule_info || held.has(id) ? null : { id, care_info };
  programme.setState({ loadingRegisterMedication: true });
  const data = { channel: 'APP', member_medication_info };
  const answer = await mutate(
    'register-medication',
    { data },
    {
      fetchPolicy: 'no-cache',
      async whenLost(ask) {
        const found = (await findMedications(ask, user.cpf)).find(isIt);
        return found && { registerMedicationTreatment: { member_medication_info: toRegistered(found) } };
      },
    },
  );
  let registered = answer?.registerMedicationTreatment.member_medication_info;
  // Phones may have sent it twice by themselves, and the second time it was there already.
  if (answer && !registered && wasNew) {
    const found = (await programme.memberMedication()).find(isIt);
    registered = found && toRegistered(found);
  }
  programme.setState({ loadingRegisterMedication: false });

  if (registered) {
    programme.setState({ selectedCare: null, product: null });
    const { id: member_medication_id, care_info: care } = registered;
    const subject = { member_medication_id, medication: medication_info, care };
    if (isPageOpen()) Navigation.push('AdherenceAddedMedicationBottomSheet', { data: subject });
    else void programme.memberMedication();
  } else if (answer) {
    const message = Localized.strings.adherence.medicationRegistration.flashMessageTitle;
    showError(message, { offsetHeight: 1 });
  } else leadHome(programme, isPageOpen);
}
