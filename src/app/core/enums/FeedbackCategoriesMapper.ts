import { FeedbackCategory } from './sharedEnums';

export class FeedbackCategoriesMapper {
  map(): { label: string; value: FeedbackCategory }[] {
    return [
      { label: 'Compra', value: FeedbackCategory.COMPRA },
      { label: 'Ofertas', value: FeedbackCategory.OFERTAS },
      { label: 'Lembretes', value: FeedbackCategory.LEMBRETES },
      { label: 'Login/cadastro', value: FeedbackCategory.LOGIN_CADASTRO },
      { label: 'Entrega/pós-venda', value: FeedbackCategory.ENTREGA_POS_VENDA },
      { label: 'Pagamento', value: FeedbackCategory.PAGAMENTO },
      { label: 'Outros', value: FeedbackCategory.OUTROS },
    ];
  }
}
