import { knowsRoute, navigate } from '../../core/navigation';
import { HelpList } from './HelpList';
import { useHelpCentre } from './useHelpCentre';

const questions = [
  ['Como alterar/atualizar meus dados cadastrais', '19'],
  ['A Zolt cobra alguma tarifa?', '134'],
  ['Onde encontro meu saldo de zolt atualizado?', '153'],
  ['Como faço para usar PagZolt?', '239'],
  ['Como recuperar/criar minha senha Zolt?', '31'],
  ['Onde encontro o código de autorização para usar PagZolt no supermercado?', '308'],
] as const;

/** What members ask most */
export function HelpZolt() {
  const open = useHelpCentre();
  const entries = questions.map(([title, id]) => ({ title, onPress: () => open(`answers&id=${id}`) }));
  const others = { title: 'Ver todos os assuntos', onPress: () => navigate('HelpZoltCategory') };
  return <HelpList entries={knowsRoute('HelpZoltCategory') ? [...entries, others] : entries} />;
}
