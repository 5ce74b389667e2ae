/** What a programme wants to know before it grants its price. */
export type Requirement = 'signUp' | 'siteSignUp' | 'prescription' | 'doctor';

export interface Programme {
  id: number;
  name: string;
  authorizer: string;
  formType: string;
  asks: Requirement;
  /** Customers accept its terms first. */
  hasTerms?: boolean;
  points?: number;
}

/** The laboratories' discount programmes. */
export const programmes: Programme[] = [
  { id: 1, name: 'Viva Leve', authorizer: 'Orvalis', formType: 'ativa1', asks: 'signUp', points: 150 },
  { id: 2, name: 'Cuidar Sempre', authorizer: 'Verdelume', formType: 'programa', asks: 'prescription' },
  { id: 3, name: 'Doce Equilíbrio', authorizer: 'Pontalba', formType: 'produto_programa', asks: 'doctor' },
  { id: 4, name: 'Bem Comigo', authorizer: 'Serralinda', formType: 'paciente', asks: 'siteSignUp' },
  {
    id: 5,
    name: 'Respirar Bem',
    authorizer: 'Jacarandis',
    formType: 'grupo_programa_lgpd_sevenpdv',
    asks: 'signUp',
    hasTerms: true,
  },
];

export const findProgramme = (id: number | undefined) => programmes.find(programme => programme.id === id);

/** Who takes part from the start, by programme and CPF. README.md has the table. */
export const firstMembers = ['1 52998224725', '1 22360679767'];
