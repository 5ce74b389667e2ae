/** The laboratories' discount programmes. */
export const programmes = [
  { id: 1, name: 'Viva Leve', authorizer: 'Orvalis', formType: 'ativa1' },
  { id: 2, name: 'Cuidar Sempre', authorizer: 'Verdelume', formType: 'programa' },
  { id: 3, name: 'Doce Equilíbrio', authorizer: 'Pontalba', formType: 'produto_programa' },
  { id: 4, name: 'Bem Comigo', authorizer: 'Serralinda', formType: 'paciente' },
];
