import { apiClient } from '../../core/clients';
import { decide } from '../../core/decisions';
import { goBack, navigate, navigationRef } from '../../core/navigation';
import { useUser } from '../../providers/UserProvider';
import { useDecision } from '../../routes/useDecision';
import { useCommonFailurePage } from '../../routes/useFailurePage';
import type { Incident } from './incident';

/** Codes for this come by message, whoever shows the programme. */
export const codeChannel = { headers: { OriginApp: 'WHATSAPP' } };

const frontScreen = () => navigationRef.getCurrentRoute()?.name ?? '';

/** Leads on while the member is still about to end the account; another page may have come in between. */
export function leadOn(name: string, params: object): void {
  if (frontScreen().startsWith('CancelAccount')) navigate(name, params);
}

/** The two requests that end an account. Where they fail, a page says so and can send them again. */
export function useCancellation(incident: Incident) {
  const { MemberNumber, Phone_c } = useUser().user;
  const decision = useDecision();
  const showCommonPage = useCommonFailurePage();

  async function sendSms(): Promise<boolean> {
    try {
      const whose = { memberNumber: MemberNumber, phoneNumber: Phone_c };
      await apiClient.post('members/solicit2fa', whose, codeChannel);
      return true;
    } catch {
      leadOn('CancelAccountError', { tryAgain: sendAgain });
      return false;
    }
  }

  async function sendAgain(): Promise<void> {
    if ((await sendSms()) && frontScreen() === 'CancelAccountError') goBack();
  }

  async function openIncident(): Promise<void> {
    const outcome = await decide<{ data: { lookupname: string } }>({
      decision,
      path: 'incident',
      body: incident,
      // Whatever the reason, an account ends once.
      wish: incident.MemberNumber,
      isDone: ({ status, data }) =>
        [200, 201].includes(status) && Boolean(Object(Object(data).data).lookupname),
    });
    if (outcome.kind === 'done' || outcome.kind === 'earlier')
      return leadOn('CancelAccountSuccess', { incidentNumber: outcome.data.data.lookupname });
    if (outcome.kind === 'failed' && showCommonPage(outcome)) return;
    leadOn('CancelAccountError', { tryAgain: openIncident, isInDoubt: outcome.isInDoubt });
  }

  return { sendSms, openIncident };
}
