import type { HealthServiceInformation, HealthServicesInformationRepository } from '../../contracts';

const informations: HealthServiceInformation[] = [
  {
    type: 'pressure',
    title: 'Medição de pressão',
    description: 'Sem custo para membros, em todas as lojas com sala de saúde.',
  },
  {
    type: 'glucose',
    title: 'Teste de glicemia',
    description: 'O resultado sai na hora, com orientação do farmacêutico.',
  },
  {
    type: 'vaccines',
    title: 'Vacinas',
    description: 'Aplicação com desconto para membros do clube.',
  },
  {
    type: 'advice',
    title: 'Conversa com o farmacêutico',
    description: 'Tire dúvidas sobre seus medicamentos e horários.',
  },
];

export class HealthServicesInformationRepositoryImpl implements HealthServicesInformationRepository {
  getInformations(): HealthServiceInformation[] {
    return informations;
  }
}
