import type { PrimeRegulationRepository, Regulation } from '../../contracts';

/** The club's rules in the words of one brand. */
class PrimeRegulationRepositoryImpl implements PrimeRegulationRepository {
  constructor(
    private readonly club: string,
    private readonly stores: string,
  ) {}

  getRegulation(): Regulation {
    const { club, stores } = this;
    return {
      title: `Regulamento do ${club}`,
      paragraphs: [
        `1. O ${club} é uma assinatura mensal. A cobrança é feita no cartão de crédito escolhido, todo mês, até que a assinatura seja cancelada.`,
        `2. Membros não pagam frete nas compras a partir de R$ 50 em produtos vendidos e entregues por ${stores}.`,
        '3. Produtos de lojas parceiras seguem o frete de cada loja.',
        '4. A assinatura pode ser cancelada a qualquer momento no aplicativo. Os benefícios valem até o fim do período já pago.',
        '5. A assinatura é pessoal: vale para o CPF de quem assinou.',
      ],
    };
  }
}

export class PrimeRegulationRepositoryQuorImpl extends PrimeRegulationRepositoryImpl {
  constructor() {
    super('Clube Quor', 'nossas lojas Calmi Quor');
  }
}

export class PrimeRegulationRepositoryTovImpl extends PrimeRegulationRepositoryImpl {
  constructor() {
    super('Clube Calmitov', 'nossas lojas Calmitov');
  }
}
