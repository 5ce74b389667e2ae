import * as analytics from '~/platform/analytics';
import * as crashReporting from '~/platform/crashReporting';
import { AnalyticsService } from './AnalyticsService';
import { ANALYTICS_STRINGS } from './analyticsStrings';
import { PriorityLevelEvent } from './priorityLevelEvent';

jest.mock('~/platform/analytics');
jest.mock('~/platform/crashReporting');

const service = new AnalyticsService();
const sent = jest.mocked(analytics.logEvent);
const logged = jest.mocked(crashReporting.log);
const recorded = jest.mocked(crashReporting.recordError);

beforeEach(() => jest.clearAllMocks());

test('an event goes out trimmed, unless its level is switched off', () => {
  service.sendEvent(' cesta_clicou ', { id: 1 });
  service.sendEvent('pedido', undefined, PriorityLevelEvent.LEVEL_5);
  service.sendEvent('not a name!', undefined, PriorityLevelEvent.LEVEL_3);
  expect(sent.mock.calls).toEqual([
    ['cesta_clicou', { id: 1 }],
    ['pedido', undefined],
  ]);
  expect(recorded).not.toHaveBeenCalled();
});

const tooLong = `google_${'a'.repeat(40)}`;
test.each([
  [
    undefined as unknown as string,
    ['O nome do evento deve ter entre 1 e 40 caracteres. Quantidade atual: 0.'],
  ],
  ['ação', ['O nome do evento possui caracteres inválidos.']],
  [
    tooLong,
    [
      'O nome do evento deve ter entre 1 e 40 caracteres. Quantidade atual: 47.',
      'O nome do evento utiliza um dos prefixos reservados.',
    ],
  ],
])('the name %s is reported, not sent', (name, errorDetails) => {
  const error = '[ANALYTICS] - INVALID EVENT NAME STRING';
  service.sendEvent(name);
  expect(sent).not.toHaveBeenCalled();
  expect(recorded).toHaveBeenCalledWith(expect.objectContaining({ message: error }));
  expect(logged.mock.calls).toEqual([
    [`[ERROR]: ${JSON.stringify({ error, errorDetails, data: { eventName: name ?? '' } })}`],
  ]);
});

test('each new user property sends the earlier ones again, in their first order', () => {
  const properties = jest.mocked(analytics.setUserProperty);
  service.setUserProperty('id_usuario1', 'a');
  service.setUserProperty('id_usuario2', 'b');
  properties.mockClear();
  service.setUserProperty('id_usuario1', 'c');
  expect(properties.mock.calls).toEqual([
    ['id_usuario1', 'c'],
    ['id_usuario2', 'b'],
  ]);
});

/** Every text of the table that an event is sent under: not screens, parameters or rules. */
function eventNames(table: object, path = ''): [string, string][] {
  return Object.entries(table).flatMap(([key, value]): [string, string][] => {
    if (
      /^(SCREEN_NAME|LIST_NAME|EVENT_(CATEGORY|ACTION|LABEL)|FUNNEL_SUCCESS|PARAMS|NOT_LOGGED|DIMENSION12_VALUES)/.test(
        key,
      )
    ) {
      return [];
    }
    if (typeof value === 'string') return [[`${path}${key}`, value]];
    return value && typeof value === 'object' ? eventNames(value, `${path}${key}.`) : [];
  });
}

test('the table holds no event name that would be refused', () => {
  const { eventName, ...groups } = ANALYTICS_STRINGS;
  const refused = eventNames(groups).filter(
    ([, name]) => name.length > eventName.maxLength || !eventName.invalidCharsRegex.test(name),
  );
  expect(refused).toEqual([]);
});
