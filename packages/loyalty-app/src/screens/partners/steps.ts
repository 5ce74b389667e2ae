import { PartnerImages } from '../../kit/PartnerImages';
import type { StepListEntry } from '../../kit/StepList';

const { Store, WalletZolt, Success, TShirt, MobileLumiro, CoupomLumiro } = PartnerImages;

interface Step extends StepListEntry {
  id: number;
}

/** Paying at the till with the programme's own points */
export const stepsHowItWorks: Step[] = [
  {
    id: 1,
    text: 'Antes de passar sua compra no caixa, <strong>informe o seu CPF</strong> e avise que quer usar pontos.',
    SVG: Store,
  },
  {
    id: 2,
    text: 'Se houver o benefício, <strong>você ficará sabendo o valor em reais</strong> disponível para troca.',
    SVG: WalletZolt,
  },
  {
    id: 3,
    text: 'Para confirmar a troca dos seus zolt, <strong>informe o código de autorização</strong> e pronto! O desconto é feito na hora.',
    SVG: Success,
  },
];

/** The same with those of Lumiro */
export const stepsLumiro: Step[] = [
  {
    id: 1,
    text: 'Antes de passar a compra no caixa, informe o seu CPF e avise que quer usar pontos.',
    SVG: TShirt,
  },
  { id: 2, text: 'O atendente irá conferir se você tem zolt ou Lumiro para trocar.', SVG: WalletZolt },
  {
    id: 3,
    text: 'Confirme a utilização dos pontos através de uma pergunta de segurança.',
    SVG: MobileLumiro,
  },
  {
    id: 4,
    text: 'Os ptos Lumiro serão transferidos para Zolt e usados imediatamente na sua compra.',
    SVG: CoupomLumiro,
  },
];
