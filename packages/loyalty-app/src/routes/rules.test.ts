import { CommonActions, type NavigationAction, StackActions, StackRouter } from '@react-navigation/native';
import { fromHost, rules } from './rules';

const routeNames = ['Greeting', 'Home', 'Extract', 'ProductDetail', 'P2PSuccess'];
const options = { routeNames, routeParamList: {}, routeGetIdList: {} };

/** Where an action leads from these open screens. */
function lead(open: [name: string, params?: object][], action: NavigationAction) {
  const original = StackRouter({});
  const router = { ...original, ...rules(original) };
  const routes = open.map(([name, params]) => ({ name, params }));
  const state = router.getRehydratedState({ routes, index: routes.length - 1 }, options);
  const next = router.getStateForAction(state, action as never, options);
  return next?.routes.map(({ name }) => name).join(' ');
}

const back = CommonActions.goBack();

test.each<[string, [string, object?][], NavigationAction, string | undefined]>([
  ['one screen back', [['Home'], ['Extract']], back, 'Home'],
  ['from the home to the shop', [['Home']], back, undefined],
  ['from the screen that the shop asked for to the shop', [['Extract', fromHost]], back, undefined],
  ['from what a finished flow left alone to the home', [['P2PSuccess']], back, 'Home'],
  [
    'back to a screen that is open already',
    [['Home'], ['Extract'], ['ProductDetail']],
    CommonActions.navigate('Extract'),
    'Home Extract',
  ],
  [
    'to one more of a kind',
    [['Home'], ['ProductDetail']],
    StackActions.push('ProductDetail'),
    'Home ProductDetail ProductDetail',
  ],
  [
    "to the home under the name that the programme's own app has for it",
    [['Home'], ['Extract']],
    CommonActions.navigate('HomePage'),
    'Home',
  ],
  [
    'to the home, with nothing behind it, from the screen that the shop asked for',
    [['Extract', fromHost], ['ProductDetail']],
    CommonActions.navigate('Home'),
    'Home',
  ],
  [
    'to the home when all else closes',
    [['Home'], ['Extract']],
    CommonActions.reset({ routes: [{ name: 'HomePage' }] }),
    'Home',
  ],
])('leads %s', (_, open, action, expected) => {
  expect(lead(open, action)).toBe(expected);
});
