import { digitsOf } from '@zq-bc/ports';
import { apiClient } from '../../core/clients';
import { useSerasa } from '../../providers/SerasaProvider';
import { type FormValues, formatBirthDate, type Problems } from './formValidation';

const MOST_CHECKS = 3;
const AS_IN_PAPERS = 'Digite os dados conforme constam no seu documento de identidade';

const refusals: Record<string, Problems | undefined> = {
  FirstName: { name: AS_IN_PAPERS },
  LastName: { lastName: AS_IN_PAPERS },
  DateOfBirth: { dateOfBirthday: AS_IN_PAPERS },
  Email: { email: 'E-mail inválido. Verifique e tente novamente.' },
  email: { email: 'E-mail inválido. Verifique e tente novamente.' },
};

interface Identity {
  Authorized?: boolean;
  Invalidfield?: string;
}

/** Asks the credit bureau whether it is they. Fails when it can't tell, or has been asked too often. */
export function useIdentityCheck() {
  const { serasaCounter, setSerasaCounter } = useSerasa();

  return async (values: FormValues, Force: boolean): Promise<Problems> => {
    setSerasaCounter(serasaCounter + 1);
    if (serasaCounter >= MOST_CHECKS) throw new Error('The credit bureau has been asked too often');
    const { data } = await apiClient.post<Identity>('members/serasavalidation', {
      MemberNumber: digitsOf(values.cpf),
      FirstName: values.name,
      LastName: values.lastName,
      Birthday: formatBirthDate(values.dateOfBirthday),
      Email: values.email,
      Force,
    });
    if (data.Authorized) return {};
    const problems = refusals[data.Invalidfield ?? ''];
    if (!problems) throw new Error('The credit bureau knows nobody like this');
    return problems;
  };
}
