import type { ReactNode } from 'react';
import { Bold } from '~/app/components/typography';
import { DeliveryType } from '~/app/core/enums';

const cardPayments = ['esmart_creditcard', 'credit_card'];

/** What a current step means for the customer. */
export function descriptionTextFactory(
  title: string,
  deliveryType: string | undefined,
  paymentType: string | undefined,
  sellerIsZQ: boolean,
  showTrackOrderButton: boolean,
): ReactNode {
  const isCard = cardPayments.includes(paymentType ?? '');
  switch (title) {
    case 'Pedido recebido':
      return isCard && sellerIsZQ ? (
        <>
          Legal, vamos preparar o seu pedido e deixar <Bold>reservado o valor do pagamento</Bold> no seu
          cartão de crédito, tá?
        </>
      ) : (
        'Legal, vamos preparar o seu pedido!'
      );
    case 'Pedido separado':
      return deliveryType === DeliveryType.receba_em_casa
        ? 'O seu pedido já foi separado em nosso estoque e em breve será enviado para você!'
        : 'A loja já separou o seu pedido e logo mais estará pronto para a retirada!';
    case 'Aguardando pagamento':
      return paymentType === 'pix'
        ? 'O pagamento pode ser feito em até 30 minutos, ok?'
        : 'A identificação do pagamento pode levar até 3 dias úteis.';
    case 'Pagamento aprovado':
      return isCard
        ? 'Tudo certo! Acabamos de fazer a cobrança no seu cartão de crédito.'
        : 'Tudo certo! Acabamos de receber a confirmação do seu pagamento.';
    case 'Nota fiscal emitida':
      return 'Enviamos para o seu e-mail cadastrado.';
    case 'Pronto para retirada':
      return 'Agora é só ir até a loja, com o seu documento para retirar o pedido e a Nota Fiscal.';
    case 'Em processo de entrega':
      return showTrackOrderButton
        ? 'Quando seu pedido estiver com a transportadora, rastreie sua entrega pelo botão.'
        : 'O pedido será retirado pela transportadora e enviado para você.';
    case 'Pedido retirado':
      return 'O seu pedido já foi retirado e qualquer dúvida é só entrar em contato com nosso time de atendimento.';
    case 'Pedido entregue':
      return sellerIsZQ
        ? 'O seu pedido já foi entregue, qualquer dúvida é só entrar em contato com nosso time de atendimento.'
        : 'A transportadora já entregou o seu pedido, qualquer dúvida é só entrar em contato com nosso time de atendimento.';
    default:
      return undefined;
  }
}
