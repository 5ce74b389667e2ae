import { startOver } from '../../core/navigation';
import { isStandAlone } from '../../core/settings';

/** The parameters of the page that says that nobody has become a member */
export const joinFailure = (tryAgain: () => void) => ({
  title: 'Ops! Algo deu errado',
  message: 'Sentimentos muito por isso mas tivemos um problema ao tentar criar a sua conta Zolt.',
  tag: false,
  contentEventCategory: '',
  tryAgain,
  goStart: () => startOver(isStandAlone() ? 'Home' : 'Greeting'),
});
