export const termsOfKepCoins = `<h2>Termos de uso da Kepcoin</h2>
<p>A Kepcoin é o token do programa Zolt. Você troca pontos por tokens e tokens por pontos, sempre pela cotação do momento.</p>
<ul><li>Cada conversão tem uma taxa de 2%.</li><li>A cotação muda ao longo do dia.</li><li>Uma conversão feita não pode ser desfeita.</li></ul>
<p>Seus dados são usados somente para a conversão, como diz o aviso de privacidade.</p>`;

const chapters = [
  ['O programa', 'A Zolt reúne pontos das compras em todas as marcas parceiras. Participar é grátis.'],
  ['Como juntar', 'Informe seu CPF no caixa ou compre pelos parceiros on-line a partir do aplicativo.'],
  ['Validade', 'Os pontos valem por 12 meses ou mais e expiram no fim de um mês de setembro.'],
  ['Trocas', 'Um prêmio trocado pode ser cancelado enquanto não foi retirado. Os pontos voltam na hora.'],
  ['Sair do programa', 'Você pode encerrar sua conta quando quiser. Os pontos que sobrarem são perdidos.'],
];

export const regulation = (title: string) =>
  `<h1>${title}</h1>${chapters.map(([name, text], index) => `<h2>${index + 1}. ${name}</h2><p>${text}</p>`).join('')}`;

/** What the help centre answers: an article's number, its category's, the question and the answer */
export const helpArticles = (
  [
    [
      19,
      397,
      'Como alterar/atualizar meus dados cadastrais',
      'Abra Minha conta, toque em Meus dados e edite.',
    ],
    [31, 397, 'Como recuperar/criar minha senha Zolt?', 'Abra Minha conta, toque em Senha e siga os passos.'],
    [134, 395, 'A Zolt cobra alguma tarifa?', 'Não. Participar, juntar e trocar zolt é de graça.'],
    [153, 401, 'Onde encontro meu saldo de zolt atualizado?', 'Na tela inicial da Zolt e no extrato.'],
    [
      160,
      401,
      'Meus zolt vencem?',
      'Sim, em setembro, depois de 12 meses ou mais. O extrato mostra quantos.',
    ],
    [170, 400, 'Como junto zolt?', 'Informe seu CPF no caixa ou compre on-line a partir do aplicativo.'],
    [
      171,
      400,
      'Quando meus zolt caem na conta?',
      'Nas lojas físicas, em até 5 dias. On-line, em até 60 dias.',
    ],
    [180, 402, 'Como troco meus zolt?', 'Escolha um prêmio e confirme. O código chega na hora.'],
    [181, 402, 'Posso cancelar uma troca?', 'Sim, enquanto o prêmio não foi retirado. Abra Minhas trocas.'],
    [190, 398, 'Para quem posso enviar zolt?', 'Para qualquer pessoa que participa da Zolt, pelo CPF.'],
    [239, 402, 'Como faço para usar PagZolt?', 'Informe seu CPF no caixa e digite sua senha de 4 dígitos.'],
    [
      308,
      402,
      'Onde encontro o código de autorização para usar PagZolt no supermercado?',
      'Abra PagZolt no aplicativo: o código aparece na tela.',
    ],
  ] as const
).map(([id, category, title, text]) => ({ id, category, title, text }));
