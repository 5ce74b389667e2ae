export const termsOfKepCoins = `<h2>Termos de uso da Kepcoin</h2>
<p>A Kepcoin é o token do programa Zolt. Você troca pontos por tokens e tokens por pontos, sempre pela cotação do momento.</p>
<ul><li>Cada conversão tem uma taxa de 2%.</li><li>A cotação muda ao longo do dia.</li><li>Uma conversão feita não pode ser desfeita.</li></ul>
<p>Seus dados são usados somente para a conversão, como diz o aviso de privacidade.</p>`;

const chapters = [
  ['O programa', 'A Zolt reúne pontos das compras em todas as marcas parceiras. Participar é grátis.'],
  ['Como juntar', 'Informe seu CPF no caixa ou compre pelos parceiros on-line a partir do aplicativo.'],
  ['Validade', 'Os pontos valem por 24 meses, contados da data em que entraram na sua conta.'],
  ['Trocas', 'Um prêmio trocado pode ser cancelado enquanto não foi retirado. Os pontos voltam na hora.'],
  ['Sair do programa', 'Você pode encerrar sua conta quando quiser. Os pontos que sobrarem são perdidos.'],
];

export const regulation = (title: string) =>
  `<h1>${title}</h1>${chapters.map(([name, text], index) => `<h2>${index + 1}. ${name}</h2><p>${text}</p>`).join('')}`;

/** What the help centre answers, by the number that its address may ask for */
export const helpArticles = [
  {
    id: 1,
    title: 'Como junto zolt?',
    text: 'Informe seu CPF no caixa das marcas parceiras ou compre on-line a partir do aplicativo.',
  },
  {
    id: 2,
    title: 'Quando meus zolt caem na conta?',
    text: 'Nas lojas físicas, em até dois dias. Nas compras on-line, depois do prazo de devolução.',
  },
  {
    id: 3,
    title: 'Como troco meus zolt?',
    text: 'Escolha um prêmio, coloque na sacola e confirme. O código chega na hora.',
  },
  {
    id: 4,
    title: 'Posso cancelar uma troca?',
    text: 'Sim, enquanto o prêmio não foi retirado. Abra Minhas trocas e toque no item.',
  },
  {
    id: 5,
    title: 'Meus zolt vencem?',
    text: 'Sim, depois de 24 meses. O extrato mostra quais vencem primeiro.',
  },
];
