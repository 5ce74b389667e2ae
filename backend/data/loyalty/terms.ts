const environments = ['development', 'staging', 'qa', 'production'];

const regulation = `
<h2>Regulamento do programa Zolt</h2>
<p>Este regulamento vale para quem participa do programa de pontos <b>Zolt</b> pelas nossas farmácias.</p>
<h3>1. Quem pode participar</h3>
<p>Pessoas com CPF válido e 16 anos ou mais. O cadastro é gratuito.</p>
<h3>2. Como juntar pontos</h3>
<ul>
  <li>Informe seu CPF antes de pagar.</li>
  <li>Cada R$ 20 em compras valem 5 pontos; medicamentos controlados não somam.</li>
  <li>Os pontos entram no saldo em até 5 dias.</li>
</ul>
<h3>3. Como trocar</h3>
<p>Os pontos valem por 12 meses ou mais e podem ser trocados por produtos, vales e descontos do cat&aacute;logo.</p>
<h3>4. Seus dados</h3>
<p>Usamos seus dados como diz a <a href="https://www.calmitov.example/privacidade">política de privacidade</a>.</p>`;

const oneClickTerms = `
<p>Para participar, compartilhamos com o programa <b>Zolt</b> os dados que você já tem no seu cadastro:</p>
<ul>
  <li>nome completo e CPF;</li>
  <li>data de nascimento e sexo;</li>
  <li>e-mail, celular e CEP.</li>
</ul>
<p>Eles servem para criar sua conta, somar seus pontos e avisar você de trocas e vencimentos. Você pode sair quando
quiser; seus dados são apagados depois de 6 meses.</p>
<p>Leia também a <a href="https://www.calmitov.example/privacidade">política de privacidade</a> do programa.</p>`;

/** The programme's texts, under each environment's name. */
export const loyaltyDocuments = Object.fromEntries(
  environments.flatMap(environment => [
    [`regulation-zolt/${environment}`, { regulation }],
    [`one-click-zolt/${environment}`, { text: oneClickTerms }],
  ]),
);
