export const OTHER_REASON = 'Outros';

export const reasons = [
  'Não faço compras nos parceiros da Zolt',
  'Excesso de comunicações',
  'Mudei de endereço e não há lojas próximas',
  'Tenho dificuldade de entender o programa',
  'Preocupação com privacidade e segurança de dados',
  OTHER_REASON,
];

/** What the help desk gets. The numbers are its own names for an account that is to be ended. */
export const makeIncidentObject = (MemberNumber: string | undefined, reason: string) => ({
  MemberNumber,
  ProductId: 119,
  Channel: 14,
  Subject: 'Cancelamento de conta',
  Status: 1,
  Queue: 28,
  ThreadText: reason,
  ThreadEntryType: 5,
  SubChannel: 73,
  LoggedInLoggedOut: 76,
});

export type Incident = ReturnType<typeof makeIncidentObject>;
