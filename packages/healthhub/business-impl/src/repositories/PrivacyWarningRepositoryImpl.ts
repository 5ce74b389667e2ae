import type { PrivacyTerms, PrivacyWarningRepository } from '../../contracts';

const terms: PrivacyTerms = {
  text: 'Usamos nome, CPF, e-mail e celular para confirmar o agendamento, atender cada pessoa na loja e guardar o registro do serviço pelo prazo que a lei exige.',
  agreement: 'Li e concordo com o uso dos dados de todas as pessoas deste agendamento.',
};

export class PrivacyWarningRepositoryImpl implements PrivacyWarningRepository {
  async getPrivacyTerms(): Promise<PrivacyTerms> {
    return terms;
  }
}
