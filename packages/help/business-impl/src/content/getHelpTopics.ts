import type { Brand } from '@zq-bc/ports';
import type { HelpItem, HelpPage } from '../../contracts';

type HelpTopic = HelpItem & HelpPage;

const programmes = {
  Calmitov: `
    <h2>Laboratórios parceiros</h2>
    <p>Vários laboratórios dão desconto em medicamentos de uso contínuo. Na página do produto, informe
    seu CPF e toque em <b>Comprar com desconto</b>. Quem ainda não participa do programa faz o cadastro na hora.</p>
    <h2>Um programa por cesta</h2>
    <p>A Calmitov aplica o desconto de um laboratório por compra. Para usar outro programa, finalize a primeira
    cesta e comece uma nova.</p>`,
  Calmiquor: `
    <h2>Laboratórios parceiros</h2>
    <p>O desconto aparece na página do produto. Informe seu CPF, aceite as regras do programa e o preço muda
    na hora.</p>
    <h2>Na loja também vale</h2>
    <p>Quem já tem cadastro pode usar o mesmo desconto no balcão de qualquer loja Calmiquor: basta dizer o CPF.</p>
    <h2>Um programa por cesta</h2>
    <p>Cada compra aceita o desconto de um laboratório.</p>`,
};

/** What the help of a brand explains, in the order of its list. */
export function getHelpTopics(brand: Brand): HelpTopic[] {
  return [
    {
      title: 'Como comprar',
      analyticsEvent: 'como_comprar',
      page: 'como-comprar',
      html: `
        <ol>
          <li>Procure o produto pelo nome, pela categoria ou pelo código de barras.</li>
          <li>Confira o preço para a sua região e toque em <b>Adicionar</b>.</li>
          <li>Na cesta, informe o CEP e escolha entre receber em casa e retirar na loja.</li>
          <li>Escolha a forma de pagamento, revise o pedido e toque em <b>Finalizar</b>.</li>
        </ol>
        <p>Você acompanha cada etapa em <b>Pedidos</b>.</p>`,
    },
    {
      title: 'Frete e entrega',
      analyticsEvent: 'frete_entrega',
      page: 'frete-e-entrega',
      html: `
        <h2>Prazo e valor</h2>
        <p>Os dois dependem do CEP e aparecem na cesta, antes do pagamento. O prazo conta a partir da aprovação
        do pagamento.</p>
        <h2>Entrega rápida</h2>
        <p>Em muitas cidades o pedido sai da loja mais próxima e chega no mesmo dia.</p>
        <h2>Não tinha ninguém em casa?</h2>
        <p>O entregador tenta de novo no dia útil seguinte. Qualquer pessoa com documento pode receber.</p>`,
    },
    {
      title: 'Compre e retire',
      analyticsEvent: 'compre_retire',
      page: 'compre-e-retire',
      html: `
        <p>Escolha uma loja ${brand} na cesta e retire sem pagar frete.</p>
        <ol>
          <li>Espere o aviso de que o pedido está pronto.</li>
          <li>Leve um documento com foto e o número do pedido.</li>
          <li>Se outra pessoa for retirar, informe o nome dela ao finalizar a compra.</li>
        </ol>
        <p>O pedido fica guardado por 3 dias.</p>`,
    },
    {
      title: 'Formas de pagamento',
      analyticsEvent: 'formas_pagamento',
      page: 'formas-de-pagamento',
      html: `
        <ul>
          <li><b>Cartão de crédito:</b> à vista ou parcelado, conforme o valor da cesta.</li>
          <li><b>Pix:</b> o código vale por 30 minutos e a aprovação é na hora.</li>
          <li><b>Boleto:</b> a identificação do pagamento leva até 3 dias úteis.</li>
        </ul>
        <p>Os cartões salvos ficam em <b>Mais › Meus cartões</b>. O código de segurança é pedido em cada compra.</p>`,
    },
    {
      title: 'Cancelamento e reembolso',
      analyticsEvent: 'cancelamento_reembolso',
      page: 'cancelamento-e-reembolso',
      html: `
        <p>Enquanto o pedido não saiu para entrega, você cancela pelo app, em <b>Pedidos</b>.</p>
        <h2>Quando o dinheiro volta</h2>
        <ul>
          <li><b>Cartão:</b> em até duas faturas, conforme o banco.</li>
          <li><b>Pix:</b> em até 1 dia útil, na conta de origem.</li>
          <li><b>Boleto:</b> em até 10 dias úteis, por depósito na sua conta.</li>
        </ul>`,
    },
    {
      title: 'Medicamentos com receita',
      analyticsEvent: 'medicamentos_receita',
      page: 'medicamentos-com-receita',
      html: `
        <h2>Tarja vermelha</h2>
        <p>Tenha a receita em mãos: ela é conferida na entrega ou na retirada.</p>
        <h2>Controlados e antibióticos</h2>
        <p>A receita original fica retida. Ela precisa estar dentro da validade e legível, com nome do paciente,
        dose e assinatura.</p>
        <p>Para receber em casa, envie a receita também pelo app, durante a compra.</p>`,
    },
    {
      title: 'Descontos de laboratório',
      analyticsEvent: 'descontos_laboratorio',
      page: 'descontos-de-laboratorio',
      html: programmes[brand],
    },
    {
      title: 'Lembretes de medicamentos',
      analyticsEvent: 'lembretes',
      page: 'lembretes',
      html: `
        <p>O app avisa a hora de cada dose e quando a caixa está acabando.</p>
        <ol>
          <li>Em <b>Início</b>, toque em <b>Criar lembrete</b>. Quem já tem lembretes toca antes em
          <b>Ver todos os lembretes</b>.</li>
          <li>Escolha o medicamento e informe a quantidade, o intervalo e a hora da primeira dose.</li>
          <li>Permita as notificações do app no celular.</li>
        </ol>`,
    },
  ];
}
