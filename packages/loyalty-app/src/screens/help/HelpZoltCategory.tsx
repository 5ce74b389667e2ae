import { PartnerImages } from '../../kit/PartnerImages';
import { HelpList } from './HelpList';
import { useHelpCentre } from './useHelpCentre';

const categories = [
  ['Sobre a Zolt', 'ZoltLogo', '395'],
  ['Cadastro', 'Register', '397'],
  ['Juntar zolt', 'HelpStore', '400'],
  ['Envie zolt', 'P2P', '398'],
  ['Trocar zolt', 'Exchange', '402'],
  ['Saldo e extrato', 'Balance', '401'],
] as const;

/** What the help centre has answers about */
export function HelpZoltCategory() {
  const open = useHelpCentre();
  const entries = categories.map(([title, drawing, id]) => ({
    title,
    Drawing: PartnerImages[drawing],
    onPress: () => open(`categories&id=${id}`),
  }));
  return <HelpList entries={entries} />;
}
