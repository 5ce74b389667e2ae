/** Shown where the remote documents have no text. */
export const defaultTerms = `
<p>O programa Zolt transforma suas compras em pontos. A participação é gratuita.</p>
<p>Ao aceitar, você permite que a farmácia envie ao programa seu nome, CPF, data de nascimento, e-mail, celular e CEP.
Eles servem para criar seu cadastro e creditar seus pontos.</p>
<p>Você pode sair do programa quando quiser, na área Zolt ou pela central de atendimento.</p>`;

export const defaultRegulation = `
<h2>1. Quem pode participar</h2>
<p>Qualquer pessoa com 16 anos ou mais e CPF válido. A participação é gratuita.</p>
<h2>2. Como juntar pontos</h2>
<p>Informe seu CPF em cada compra, no aplicativo ou na loja. Os pontos entram no saldo em até 5 dias depois da entrega
ou da retirada. Compras canceladas ou devolvidas não pontuam.</p>
<h2>3. Como trocar</h2>
<p>Os pontos valem descontos, produtos e serviços do catálogo do programa, enquanto durarem os estoques.</p>
<h2>4. Validade</h2>
<p>Os pontos valem por 12 meses ou mais e expiram no fim de um mês de setembro. O extrato mostra os próximos a vencer.</p>
<h2>5. Seus dados</h2>
<p>Seu cadastro serve apenas para o programa. Você pode consultar, corrigir e excluir seus dados quando quiser.</p>`;
