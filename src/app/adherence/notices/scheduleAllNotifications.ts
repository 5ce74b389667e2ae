import { addRenewals, readClock } from '@zq-bc-adherence/business-impl/contracts';
import { Container } from '~/app/core/container';
import { LocalNotifications, type Notice } from '~/app/core/push';
import { UserProvider } from '~/app/core/session';
import { Localized, loadStrings } from '~/app/core/texts';
import type { DoseList } from '../state/AdherenceState';

/** Whose notices these are, here and in the feature package */
export const FEATURE = 'adherence';

const common = { channel: { id: 'default', name: 'Adherence' }, mainComponent: 'homeadherence' };

/** One notice for each dose, and in a long list two that call the customer back. */
export function toNotices(doses: DoseList['schedules_info']): Notice[] {
  const texts = Localized.strings.adherence.homeAdherence;
  const notices = doses.map(({ schedule_date_time, medication_info }, position) => ({
    ...common,
    id: `notification_${position}`,
    title: texts.hourToTakeMedication,
    text: `${texts.takeMedication} ${medication_info.name}`,
    time: readClock(schedule_date_time)?.getTime() ?? 0,
  }));
  const special = (position: number, title: string, text: string) => (dose: Notice) => ({
    ...dose,
    id: `notification_especial_${position}`,
    title,
    text,
  });
  return addRenewals<Notice>(
    notices,
    special(18, texts.missingHourMedication, texts.settingYourTreatment),
    special(35, texts.reactivateReceiveReminders, texts.accessYourTreatmentToContinue),
  );
}

/** The programme, which knows the doses */
interface Programme {
  listNotifications(cpf: string): Promise<DoseList | undefined>;
}

/** Makes the phone ring at the customer's next doses. While they can't be fetched, all stays as it is. */
export async function scheduleAllNotifications(programme: Programme): Promise<void> {
  const session = Container.get(UserProvider);
  const { user } = session.state;
  if (!user) return;
  const doses = await programme.listNotifications(user.cpf);
  if (!doses) return;
  await loadStrings();
  if (session.getCustomerId() !== String(user.id)) return;
  const notices = toNotices(doses.schedules_info ?? []);
  await Container.get(LocalNotifications).replace(FEATURE, notices);
}
