/** What the tour says of each element */
export const legends = {
  account: 'Acesse todas as informações sobre a sua conta zolt tocando no seu nome.',
  balance:
    'Seu saldo é a soma de todos os pontos que você já ganhou na Zolt. Use para trocar por prêmios ou enviar pontos para amigos. Acesse todo seu histórico de transações ao tocar nele.',
  explore:
    'Encontre uma infinidade de prêmios para trocar. Busque por nome, filtre por categoria ou valor em zolt.',
  exchanges:
    'Todas as trocas realizadas no app da Zolt, no site ou no aplicativo do parceiro, aparecerão aqui.',
};
