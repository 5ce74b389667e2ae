/**
 * Supplies the booking questions that customers read, in Portuguese, as plain texts. Each title
 * and body pair fits ScheduleQuestion, the type of getFaq's entries; nothing is computed, and the
 * array fixes their order.
 */
export const questions = [
  {
    title: 'Preciso de receita médica?',
    body: 'Para vacinas de rotina e testes rápidos, não. Para a aplicação de injetáveis, traga a receita dentro da validade.',
  },
  {
    title: 'Com quanta antecedência devo chegar?',
    body: 'Chegue 10 minutos antes, com um documento com foto. Quem se atrasa mais de 15 minutos pode precisar de outro horário.',
  },
  {
    title: 'Posso agendar para outra pessoa?',
    body: 'Sim. Diga o nome e o CPF de quem será atendido. Menores de idade vêm com um responsável.',
  },
  {
    title: 'Como cancelo um agendamento?',
    body: 'Em "Agendados", toque em "Cancelar". O horário volta a ficar livre para outras pessoas.',
  },
];
