/** What stands out of a line, in the colour and the weight that fill the places. */
const marked = (text: string) => `<strong color="{*}" weight="{*}">${text}</strong>`;
const coloured = (text: string) => `<strong color="{*}">${text}</strong>`;

export const INFORMATIVE_CONSTANTS = {
  PDP_PRODUCT_IN_CART: 'Este produto já está na sua assinatura',
  PDP_PRODUCT_IN_CART_ACCESSIBILITY: 'Este produto já está na sua assinatura',
  CHECKOUT_BUY_AND_PICKUP_CONTENT: `${coloured('Retire grátis')} o primeiro pedido na loja. Os próximos chegam no seu endereço.`,
  CHECKOUT_BUY_AND_PICKUP_CONTENT_ACCESSIBILITY:
    'Retire grátis o primeiro pedido na loja. Os próximos chegam no seu endereço.',
  CHECKOUT_ADDRESS_CONTENT: `Os pedidos da assinatura chegam neste endereço com ${coloured('frete grátis')} a partir do 2º pedido.`,
  CHECKOUT_ADDRESS_CONTENT_ACCESSIBILITY:
    'Os pedidos da assinatura chegam neste endereço com frete grátis a partir do segundo pedido.',
  CHECKOUT_PAYMENT_CONTENT: 'A assinatura é cobrada neste cartão antes de cada entrega.',
  CHECKOUT_PAYMENT_CONTENT_ACCESSIBILITY: 'A assinatura é cobrada neste cartão antes de cada entrega.',
  CHECKOUT_UNAVAILABLE_PAYMENT_CONTENT_PIX: 'A Assinatura {*} não pode ser paga com Pix.',
  CHECKOUT_UNAVAILABLE_PAYMENT_CONTENT_PIX_ACCESSIBILITY: 'A Assinatura {*} não pode ser paga com Pix.',
  CHECKOUT_UNAVAILABLE_PAYMENT_CONTENT_BILLET: 'A Assinatura {*} não pode ser paga com boleto.',
  CHECKOUT_UNAVAILABLE_PAYMENT_CONTENT_BILLET_ACCESSIBILITY: 'A Assinatura {*} não pode ser paga com boleto.',
  PRICE_REDUCTION_LABEL: `${marked('Redução de preço')} com {*}`,
  PRICE_REDUCTION_LABEL_ACCESSIBILITY: 'Redução de preço com {*}',
  WITHOUT_TAX: 'Assinatura gratuita, sem taxas mensais',
  TITLE_SUBSCRIPTION: 'Assinatura {*}',
  NEXT_DELIVERY: 'Os próximos pedidos da assinatura chegam no seu endereço.',
  NEXT_DELIVERY_ACCESSIBILITY: 'Os próximos pedidos da assinatura chegam no seu endereço.',
  WITHDRAW_FIRST_ORDER_TITLE: 'Retire o 1º pedido na loja',
  WITHDRAW_FIRST_ORDER_TITLE_ACCESSIBILITY: 'Retire o primeiro pedido na loja',
  SUBSCRIPTION_CREATED_AFTER_ORDER_CONFIRMED:
    'Sua Assinatura {*} começa assim que este pedido for confirmado.',
  SUBSCRIPTION_CREATED_AFTER_ORDER_CONFIRMED_ACCESSIBILITY:
    'Sua Assinatura {*} começa assim que este pedido for confirmado.',
  WITHDRAW_FREE: 'Retire na loja sem custo',
  WITHDRAW_FREE_ACCESSIBILITY: 'Retire na loja sem custo',
  CART_DELIVERY_INFO: 'Entrega na {*}ª semana do mês',
  CART_DELIVERY_INFO_ACCESSIBILITY: 'Entrega na semana {*} do mês',
  PBM_TEXT: 'Desconto do Laboratório',
  BENVIRA_TEXT: 'Desconto do Benefício',
  CHECKOUT_FREE_SHIPPING_RECURRENCE: `${marked('Frete grátis')} em todos os pedidos`,
  CHECKOUT_DISCOUNT_SUBSCRIPTION: `${marked('{*}% de desconto exclusivo')} e frete grátis a partir do 2º pedido`,
  CHECKOUT_DISCOUNT_SUBSCRIPTION_ACCESSIBILITY:
    '{*}% de desconto exclusivo e frete grátis a partir do segundo pedido',
  CHECKOUT_FREE_SHIPPING: `${marked('Frete grátis')} a partir do 2º pedido`,
  CHECKOUT_FREE_SHIPPING_ACCESSIBILITY: 'Frete grátis a partir do segundo pedido',
};
