import { fireEvent, screen } from '@testing-library/react-native';
import { startPackages } from '@zq-bc/ports/testing';
import business from '@zq-bc-adherence/business-impl';
import screens from '.';

const usual: Record<string, unknown> = {
  'adherence.caregiver.getCaregiverList': { listCaregivers: { caregivers: [] } },
  'ReminderRepository.create': { scheduleNotificationTreatment: { schedule_info: { id: 41 } } },
  'TreatmentRepository.getNextTreatmentsList': {
    listNotifications: { active_medications: 0, is_first_medication: true, schedules_info: [] },
  },
  'TreatmentRepository.getTreatment': { memberCares: { member_cares_info: [] } },
};

/**
 * The programme's screens for a customer who takes part. `answers` holds the back end's, by endpoint; what else it is
 * asked for is answered with nothing in it. `sent` has it all but the question whether the customer takes part.
 */
export function start(answers: Record<string, unknown> = {}) {
  const host = startPackages('Calmitov', business, screens);
  const user = { cpf: '52998224725', name: 'MARINA TELES', phoneMobile: '11987654321' };
  host.container
    .single('CacheStore', () => ({ set: async () => {} }) as never)
    .single('DosesToRing', () => ({
      ask: () => async () => {},
      change: async () => {},
      renew: async () => {},
      silence: async () => {},
    }))
    .single('NotificationPermission', () => ({ isEnabled: async () => true, enableNotification() {} }))
    .single(
      'UserRepository',
      () => ({ isUserLoggedIn: async () => true, getCurrentUser: async () => user }) as never,
    );
  const sent: [key: string, variables?: unknown][] = [];
  host.ask.mockImplementation(async (key = '', variables) => {
    if (key === 'OptinRepository.getAdherenceUserStatus') return { adherenceCustomer: { status: 'OPTIN' } };
    sent.push([key, variables]);
    const answer = answers[key] ?? usual[key] ?? {};
    if (answer instanceof Error) throw answer;
    return answer;
  });
  return { ...host, sent };
}

export const press = async (label: string) => fireEvent.press(await screen.findByLabelText(label));
