import { PbmFormType } from '~/app/core/enums';

interface FormSections {
  address?: true;
  professional?: true;
  contacts?: true;
}

const all: FormSections = { address: true, professional: true, contacts: true };

/** What a programme asks besides the customer's own data and its terms. */
const sections: Partial<Record<string, FormSections>> = {
  [PbmFormType.ativa1]: { professional: true, contacts: true },
  [PbmFormType.ativa3]: { professional: true },
  [PbmFormType.ativa4]: { address: true, contacts: true },
  [PbmFormType.ativa5]: all,
  [PbmFormType.grupo_programa_lgpd_sevenpdv]: all,
  [PbmFormType.paciente]: all,
  [PbmFormType.paciente_produto]: { contacts: true },
  [PbmFormType.paciente_programa]: all,
  [PbmFormType.produto]: all,
  [PbmFormType.programa]: all,
};

export const sectionsOf = (formType: string): FormSections => sections[formType] ?? {};

/** These programmes reach their members by SMS alone. */
export const needsSms = (formType: string): boolean => formType === PbmFormType.grupo_programa_lgpd_sevenpdv;
