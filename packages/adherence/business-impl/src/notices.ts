import { captureException, type DIContainerImpl } from '@zq-bc/ports';
import type { AdherenceNotification } from './model';

const data = { boundedContext: 'adherence/home-adherence', displayName: 'Adesão' };

/** The phone rings at these doses from now on, and at no earlier ones. */
export async function ringAt(
  container: DIContainerImpl,
  notifications: AdherenceNotification[],
): Promise<void> {
  const notices = notifications.map(({ body: description, ...notice }) => ({ ...notice, description, data }));
  const phone = container.inject('Notifications');
  await phone.replaceNotificationsByBoundedContext('adherence', notices).catch(captureException);
}

/** After a change of the doses. Until they can be fetched, the phone rings as before. */
export async function renewNotices(container: DIContainerImpl): Promise<void> {
  try {
    const { cpf } = await container.inject('UserRepository').getCurrentUser();
    const doses = await container.inject('TreatmentRepository').getNextTreatments(cpf);
    await ringAt(container, doses.notifications);
  } catch (error) {
    captureException(error);
  }
}
