import { startOver } from '../../core/navigation';
import type { Outcome } from '../../core/outcome';
import { isStandAlone } from '../../core/settings';

const failed = 'Sentimos muito por isso mas tivemos um problema ao tentar criar a sua conta Zolt.';
const inDoubt = 'Ou só a confirmação se perdeu: tente novamente para saber.';

/** The parameters of the page that says that nobody has become a member, as far as anybody knows */
export const joinFailure = (tryAgain: () => void, outcome?: Outcome) => ({
  title: 'Ops! Algo deu errado',
  message: outcome?.kind === 'failed' && outcome.why === 'unknown' ? `${failed} ${inDoubt}` : failed,
  tag: false,
  contentEventCategory: '',
  tryAgain,
  goStart: () => startOver(isStandAlone() ? 'Home' : 'Greeting'),
});
