import type {
  FAQPrimeController,
  FaqItem,
  HealthServiceInformation,
  HealthServiceInformationController,
  PrimeRegulationController,
  Regulation,
} from '../../contracts';
import { AbstractController } from './AbstractController';

export class FAQPrimeControllerImpl extends AbstractController implements FAQPrimeController {
  getFAQs(): Promise<FaqItem[]> {
    return this.container.inject('FAQRepository').listFAQs();
  }

  /** One answer also leads on, to the privacy policy. */
  goToAnswer(faqItem: FaqItem): void {
    this.open(faqItem.slug === 'dados_protegidos_app' ? 'prime/faq-navigation-answer' : 'prime/faq-answer', {
      faqItem,
    });
  }

  goBack = (): void => this.container.inject('Navigator').goBack();

  analyticsLogEventScreenView = (): void => this.tellView('onboarding/perguntas_frequentes');
  analyticsLogEventAnswerScreenView = (suffix: string): void =>
    this.tellView(`onboarding/perguntas_frequentes/${suffix}`);
}

export class HealthServiceInformationControllerImpl
  extends AbstractController
  implements HealthServiceInformationController
{
  getItems(): HealthServiceInformation[] {
    return this.container.inject('HealthServicesInformationRepository').getInformations();
  }

  goToHowUse = (): void => this.open('prime/how-use-health-service');
  goToHomePrime = (): void => this.open('prime/my-prime');

  analyticsLogEventScreenView = (): void => this.tellView('meu_prime/servicos_de_saude');
  analyticsLogEventHowUseScreenView = (): void => this.tellView('meu_prime/servicos_de_saude/como_usar');
  analyticsLogEventClickHowUse = (): void => this.tellClick('meu_prime', 'ir_para_servicos');
  analyticsLogEventClickRetrunToHome = (): void =>
    this.tellClick('meu_prime', 'retornar a area do clube', 'meu_prime/servicos_de_saude');
}

export class PrimeRegulationControllerImpl extends AbstractController implements PrimeRegulationController {
  getRegulation(): Regulation {
    return this.container.inject('PrimeRegulationRepository').getRegulation();
  }

  goBack = (): void => this.container.inject('Navigator').goBack();
  analyticsLogEventScreenView = (): void => this.tellView('onboarding/regulamento');
}

export class ContactUsControllerImpl extends AbstractController {
  analyticsLogEventScreenView = (): void => this.tellView('onboarding/nossos_contatos');
}
