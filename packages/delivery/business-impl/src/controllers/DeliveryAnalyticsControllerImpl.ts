/*
 * Turns what the customer does with addresses and postal codes into analytics events. The public
 * methods fix the event name and its labels, and end in `sendEvent`, which passes them to the
 * analytics service. The strings are what reports are grouped by, so a changed one starts a new
 * series there.
 */
import type { Analytics } from '@zq-bc/ports';
import type { DeliveryAnalyticsController } from '../../contracts';
import { failAs } from '../failAs';

export class DeliveryAnalyticsControllerImpl implements DeliveryAnalyticsController {
  constructor(private readonly analytics: Analytics) {}

  /**
   * The parameters become part of the failure's name, so they must be serializable: a circular
   * object throws here before any promise exists. The service gets a shallow copy.
   */
  sendEvent(name: string, params: object): Promise<void> {
    return failAs(`Error Analytics - ${JSON.stringify(params)}`, () =>
      this.analytics.logEvent(name, { ...params }),
    );
  }

  /**
   * An unknown `hasAddress` counts as having none and sends 'inserir_cep'.
   */
  eventClickGlobalAddressHeader(hasAddress?: boolean): Promise<void> {
    return this.sendEvent('Interaction', {
      screenName: '/compra',
      eventCategory: 'home',
      eventAction: 'clicou',
      eventLabel: hasAddress ? 'alterar_cep' : 'inserir_cep',
    });
  }

  /**
   * The three selection events differ only in their category, which tells how the address was
   * found.
   */
  eventSelectedByCurrentLocation(label: string): Promise<void> {
    return this.sendSelection('selecao_endereco_ativacao_localizacao', label);
  }

  eventSelectedBySearch(label: string): Promise<void> {
    return this.sendSelection('selecao_endereco_preenchimento_cep', label);
  }

  eventSelectedByRegister(label: string): Promise<void> {
    return this.sendSelection('selecao_endereco_cadastrado', label);
  }

  /**
   * Here the event name itself is 'consultar_frete', not 'Interaction'.
   */
  eventClickConsultZipCode(): Promise<void> {
    return this.sendEvent('consultar_frete', {
      screenName: '/consulta_frete',
      eventCategory: 'cep_produto',
      eventAction: 'clicou',
      eventLabel: 'consultar_frete',
    });
  }

  eventChangeZipCode(eventLabel: string): Promise<void> {
    return this.sendEvent('Interaction', {
      screenName: '/produto',
      eventCategory: 'produto',
      eventAction: 'alterar_cep_entrega',
      eventLabel,
    });
  }

  /**
   * Shares category and action with `eventChangeZipCode`; the event name and the screen tell them
   * apart.
   */
  eventScreenConsultFreight(): Promise<void> {
    return this.sendEvent('screenView', {
      screenName: '/consulta_frete',
      eventCategory: 'produto',
      eventAction: 'alterar_cep_entrega',
      eventLabel: 'consultar_frete',
    });
  }

  private sendSelection(eventCategory: string, eventLabel: string): Promise<void> {
    return this.sendEvent('Interaction', {
      screenName: '/compra',
      eventCategory,
      eventAction: 'selecionou',
      eventLabel,
    });
  }
}
