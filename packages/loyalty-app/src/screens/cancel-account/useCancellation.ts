import { useState } from 'react';
import { apiClient } from '../../core/clients';
import { goBack, navigate, navigationRef } from '../../core/navigation';
import { platform } from '../../platform';
import { useUser } from '../../providers/UserProvider';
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
  const [requestId] = useState(() => platform().createId());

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
    try {
      const { status, data } = await apiClient.post<{ data: { lookupname: string } }>('incident', incident, {
        // Asked again after a lost answer, it is the same incident.
        headers: { requestId },
      });
      if (status !== 200 && status !== 201) throw new Error(`The incident was answered with ${status}`);
      leadOn('CancelAccountSuccess', { incidentNumber: data.data.lookupname });
    } catch {
      leadOn('CancelAccountError', { tryAgain: openIncident });
    }
  }

  return { sendSms, openIncident };
}
