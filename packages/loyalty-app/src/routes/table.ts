import { family } from './family';

const start = family(() => import('../screens/start'));
const home = family(() => import('../screens/home'));

/** Every screen, by the name that others open it with. */
export const routes = {
  Greeting: start('Greeting'),

  Home: home('Home'),
};
