import { ANALYTICS_STRINGS, PriorityLevelEvent, sendEvent } from '~/app/core/analytics';
import { PbmStatusType } from '~/app/core/enums';
import type { PbmProgram, ProgrammeAnswer } from './PbmProvider';

const { PBM, PRODUCT } = ANALYTICS_STRINGS.BUY;

/** A step on the way to a programme's discount. */
function sendStep(
  eventLabel: string,
  screenName = 'SEM_ROTA',
  eventCategory = 'programa_de_laboratorios',
): void {
  const params = { screenName, eventCategory, eventAction: 'clicou', eventLabel };
  sendEvent('descontos_de_laboratorio', params, PriorityLevelEvent.LEVEL_5);
}

const labels: Partial<Record<string, string>> = {
  [PbmStatusType.sucesso]: 'comprar_sucesso',
  [PbmStatusType.dadosReceita]: 'comprar_exige_dados_medicos',
  [PbmStatusType.cadastro]: 'comprar_sem_cadastro',
};

function labelOf({ activatePbm, deactivatePbm }: ProgrammeAnswer): string | undefined {
  if (!activatePbm) return deactivatePbm && 'cancelar_desconto';
  const { status, message } = activatePbm;
  const prefix = status === PbmStatusType.error ? 'comprar_erro_' : 'comprar_nao_mapeado_';
  return labels[status] ?? `${prefix}${message ?? ''}`;
}

/** What analytics hears of the laboratories' programmes. */
export const laboratoryEvents = {
  /** The customer opens the programmes from the home page. */
  programmesOpened(): void {
    const press = { eventCategory: 'home', eventAction: 'clicou', eventLabel: 'programa_pbm' };
    sendEvent('home_pbm', press, PriorityLevelEvent.LEVEL_5);
  },

  listViewed: () => sendEvent(PBM.LIST_OPEN_SCREEN),

  allProgrammesOpened: () => sendEvent(PBM.SEE_MORE_CLICK),

  programmeOpened: ({ programId: id, name }: PbmProgram) => sendEvent(PBM.ITEM_CLICK, { id, name }),

  /** The customer presses to buy at the programme's price. */
  discountWanted: (screenName?: string) => sendStep('aplicar_desconto', screenName),

  activationSent: () => sendEvent(PRODUCT.PBM.ACTIVATE_CLICK),

  deactivationSent: () => sendEvent(PRODUCT.PBM.DEACTIVATE_CLICK),

  /** The programme has said what it makes of an activation or of its end. */
  answered(answer: ProgrammeAnswer, screenName?: string): void {
    const label = labelOf(answer);
    if (label) sendStep(label, screenName);
  },

  failed: (message: string, screenName?: string) =>
    sendStep(`comprar_${message}`, screenName, 'programa_de_laboratorios_erros'),

  prescriptionGiven: (screenName?: string) => sendStep('informar_dados_receita', screenName),
  prescriptionRefused: (screenName?: string) => sendStep('voltar_dados_receita', screenName),

  doctorGiven: (screenName?: string) => sendStep('cadastrar_produto', screenName),
  doctorRefused: (screenName?: string) => sendStep('voltar_cadastrar_produto', screenName),

  /** The cart has the discount of another programme already. */
  programmesMixed: (screenName?: string) => sendStep('comprar_carrinho_misto', screenName),
};
