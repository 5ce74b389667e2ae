import { useState } from 'react';
import { Keyboard } from 'react-native';
import { apiClient } from '../../core/clients';
import { useAnalytics } from '../../providers/AnalyticsProvider';
import { useUser } from '../../providers/UserProvider';
import type { ScreenProps } from '../../routes/family';
import { NOT_CHANGED, tellFailure } from './tellFailure';

const isEmail = (text: string): boolean =>
  text.length > 5 && /^[A-Z0-9._%+-]+@[A-Z0-9.-]+\.[A-Z]{2,}$/i.test(text);

/** With the country's code. Nobody has a number that ends in eight equal digits. */
const isMobile = (number: string): boolean => /^55\d{2}9\d{8}$/.test(number) && !/(\d)\1{7}$/.test(number);

/** Changes one thing that the programme knows of the member, and leads back to the profile. */
export function useProfileUpdate(navigation: ScreenProps['navigation'], title: string) {
  const { user, updateUser, showFraud } = useUser();
  const { trackLogEvent } = useAnalytics();
  /** "success" while what the programme has accepted is being saved */
  const [status, setStatus] = useState<'default' | 'error' | 'success'>('default');
  const [isSaving, setSaving] = useState(false);

  /** Asks whether nobody else has this e-mail and this phone. */
  async function validate(contact: { email?: string; phone?: string }) {
    const params = { ...contact, updatemember: 'true' };
    try {
      const path = `members/validation/${user.MemberNumber}`;
      const { data } = await apiClient.get<{ Checked?: boolean }>(path, { params });
      if (data.Checked === true) return 'accepted';
      return user.PotentialFraudulent_c === true ? 'fraud' : 'refused';
    } catch {
      return 'refused';
    }
  }

  async function update(
    verdict: Awaited<ReturnType<typeof validate>>,
    send: () => ReturnType<typeof updateUser>,
  ): Promise<void> {
    if (verdict === 'refused') return setStatus('error');
    if (verdict === 'fraud') return showFraud();
    setStatus('success');
    const isSaved = (await send()) === true;
    setStatus('default');
    // Another screen may have come meanwhile, such as the one for a code.
    if (!navigation.isFocused()) return;
    if (isSaved) navigation.navigate('Profile');
    else tellFailure(NOT_CHANGED);
  }

  /** Runs while the button waits. */
  async function run(change: () => Promise<void>): Promise<void> {
    void trackLogEvent(`minha-conta/editar-perfil/${title}`, 'clique:botao', 'confirmar-e-continuar');
    Keyboard.dismiss();
    setSaving(true);
    await change();
    setSaving(false);
  }

  return {
    status,
    isSaving,
    forgetRefusal: () => setStatus('default'),

    validateAndUpdateEmail: (email: string) =>
      run(async () => {
        const isNew = isEmail(email) && email !== user.Email_c;
        const verdict = isNew ? await validate({ email, phone: user.Phone_c }) : 'refused';
        await update(verdict, () => updateUser(null, email));
      }),

    validateAndUpdatePhone: (typed: string) =>
      run(async () => {
        const phone = `55${typed.replace(/[()+\-\s]/g, '')}`;
        const isNew = isMobile(phone) && phone !== user.Phone_c;
        const verdict = isNew ? await validate({ email: user.Email_c, phone }) : 'refused';
        await update(verdict, () => updateUser(null, null, phone.slice(2)));
      }),

    updateGender: (gender: string) =>
      run(() => update('accepted', () => updateUser(null, null, null, gender))),
  };
}
