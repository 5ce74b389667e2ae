import { digitsOf } from '@zq-bc/ports';
import { useEffect, useEffectEvent, useState } from 'react';
import { apiClient } from '../../core/clients';
import { useMain } from '../../providers/MainProvider';
import { useParams } from '../../providers/ParamsProvider';
import { type FormValues, formatPhone } from './formValidation';

interface KnownPerson {
  FirstName?: string;
  LastName?: string;
  DateOfBirth?: string;
  Email?: string;
  Phone?: string;
  PostalCode?: string;
}

const toValues = (known: KnownPerson): Omit<FormValues, 'cpf'> => ({
  name: known.FirstName ?? '',
  lastName: known.LastName ?? '',
  dateOfBirthday: (known.DateOfBirth ?? '').replace(/^(\d{4})-(\d{2})-(\d{2}).*/, '$3/$2/$1'),
  email: known.Email ?? '',
  phone: formatPhone(known.Phone),
  cep: digitsOf(known.PostalCode).replace(/(\d{5})(\d{3})/, '$1-$2'),
});

/** What the programme already knows of whoever registers. `fill` gets it once. */
export function useKnownPerson(fill: (values: Omit<FormValues, 'cpf'>) => void) {
  const { memberNumberContext } = useMain();
  const { environment } = useParams();
  // Of visitors it knows nothing.
  const isVisitor = !memberNumberContext;
  const [state, setState] = useState({ isLoading: !isVisitor, isUnproven: isVisitor, Force: false });

  const load = useEffectEvent(async () => {
    try {
      const { data } = await apiClient.get<KnownPerson>(`autocomplete/${memberNumberContext}`);
      const isWhole = Boolean(data.DateOfBirth && data.FirstName && data.LastName);
      setState({
        isLoading: false,
        isUnproven: !isWhole && environment === 'production',
        Force: !data.Email,
      });
      fill(toValues(data));
    } catch {
      setState({ isLoading: false, isUnproven: true, Force: false });
    }
  });
  useEffect(() => {
    if (memberNumberContext) void load();
  }, [memberNumberContext]);
  return state;
}
