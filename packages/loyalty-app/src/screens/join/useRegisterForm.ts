import { digitsOf, formatCpf, tidy } from '@zq-bc/ports';
import { useState } from 'react';
import { apiClient } from '../../core/clients';
import { navigate } from '../../core/navigation';
import { useAnalytics } from '../../providers/AnalyticsProvider';
import { useMain } from '../../providers/MainProvider';
import { useMemberEmbedded } from '../../providers/MemberEmbeddedProvider';
import { type FormValues, findProblems, formatPhone, type Problems } from './formValidation';
import { joinFailure } from './joinFailure';
import { useIdentityCheck } from './useIdentityCheck';
import { useKnownPerson } from './useKnownPerson';

const labels: [name: keyof FormValues, label: string][] = [
  ['name', 'nome'],
  ['lastName', 'sobrenome'],
  ['phone', 'celular'],
  ['email', 'email'],
  ['cep', 'cep'],
];

const filled = (eventLabel: string) => ({
  eventCategory: 'cadastro_zolt',
  eventAction: 'preencheu',
  eventLabel,
});

/** What somebody else has already */
async function findTaken({ cpf, email, phone }: FormValues): Promise<Problems> {
  const params = { email, phone: `55${digitsOf(phone)}` };
  const path = `members/validation/${digitsOf(cpf)}`;
  const { data } = await apiClient.get<{ InvalidField?: string[] }>(path, { params });
  const isTaken = (field: string) => data.InvalidField?.includes(field);
  return {
    ...(isTaken('Phone_c') && {
      phone: 'O celular informado já está cadastrado, favor utilizar outro celular.',
    }),
    ...(isTaken('Email_c') && {
      email: 'O e-mail informado já está cadastrado, favor utilizar outro e-mail.',
    }),
  };
}

/** The data of whoever registers, and the way on once nothing is wrong with them */
export function useRegisterForm(isInFront: () => boolean) {
  const { memberEmbedded, setMember } = useMemberEmbedded();
  const { memberNumberContext } = useMain();
  const { analyticsZQEvent } = useAnalytics();
  const checkIdentity = useIdentityCheck();
  const [values, setValues] = useState<FormValues>(() => ({
    cpf: memberNumberContext || formatCpf(memberEmbedded.cpf),
    name: memberEmbedded.name ?? '',
    lastName: memberEmbedded.lastName ?? '',
    dateOfBirthday: memberEmbedded.dateOfBirthday ?? '',
    phone: formatPhone(memberEmbedded.phone),
    email: memberEmbedded.email ?? '',
    cep: memberEmbedded.cep ?? '',
  }));
  const [problems, setProblems] = useState<Problems>({});
  const [isChecking, setIsChecking] = useState(false);
  // What has been typed before counts.
  const { isLoading, isUnproven, Force } = useKnownPerson(known =>
    setValues(held => ({
      ...held,
      ...known,
      ...Object.fromEntries(Object.entries(held).filter(([, text]) => text)),
    })),
  );

  const change = (name: keyof FormValues, text: string) => {
    setValues(held => ({ ...held, [name]: text }));
    setProblems(held => ({ ...held, [name]: undefined }));
  };

  const report = () => {
    if (values.dateOfBirthday) void analyticsZQEvent('interaction', filled('data_nascimento'));
    const list = labels.filter(([name]) => values[name]).map(([, label]) => filled(label));
    void analyticsZQEvent('interaction', list);
  };

  /** Asks the programme, one thing after the other, until something is wrong. */
  const ask = async (given: FormValues): Promise<Problems> => {
    // It takes any code: this only lets it look the address up.
    await apiClient.get(`postalCode/${digitsOf(given.cep)}`).catch(() => {});
    const refused = isUnproven ? await checkIdentity(given, Force) : {};
    return Object.keys(refused).length > 0 ? refused : findTaken(given);
  };

  /** Gives what is wrong; nothing when it has led on. */
  const submit = async (): Promise<Problems> => {
    const given = {
      ...values,
      name: tidy(values.name),
      lastName: tidy(values.lastName),
      email: values.email.trim(),
    };
    let found = findProblems(given);
    if (Object.keys(found).length === 0) {
      report();
      setIsChecking(true);
      try {
        found = await ask(given);
      } catch {
        if (isInFront())
          navigate(
            'GenericError',
            joinFailure(() => navigate('RegisterForm')),
          );
        return {};
      } finally {
        setIsChecking(false);
      }
    }
    setProblems(found);
    if (Object.keys(found).length > 0) return found;
    setMember({ ...memberEmbedded, ...given, phone: digitsOf(given.phone), cpf: digitsOf(given.cpf) });
    if (isInFront()) navigate('Regulation');
    return {};
  };

  return { values, problems, change, submit, isLoading, isChecking };
}
