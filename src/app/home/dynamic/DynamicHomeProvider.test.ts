import { MaxymiserProvider } from '~/app/core/ab-content';
import { Container } from '~/app/core/container';
import { backend, startApp } from '~/testing';
import { DynamicHomeProvider } from './DynamicHomeProvider';

const stories = { id: '1', type: 'STORIES' };
const hero = { id: '1', type: 'BANNER_HERO' };

async function readTypes(remote: string, tested: object[] = []): Promise<string[]> {
  backend.setRemoteConfig({ new_home_screen: remote });
  await startApp();
  Container.get(MaxymiserProvider).state.items = tested as never;
  const home = new DynamicHomeProvider();
  await home.getHomeContent();
  expect(home.state.loadingHomeData).toBe(false);
  return home.state.data.map(({ type }) => type);
}

test.each([
  ['a list', JSON.stringify([stories]), ['STORIES']],
  ['an empty list', '[]', []],
  ['entries of which some are wrong', JSON.stringify([null, 'x', {}, { type: 'STORIES' }]), ['STORIES']],
])('remote config lays out the home page with %s', async (_, remote, types) => {
  expect(await readTypes(remote)).toEqual(types);
});

test.each(['', 'null', '0', '{"a":1}', '[{"id":'])(
  'the default sections show when remote config holds %p',
  async remote => {
    const types = await readTypes(remote);
    expect(types).toHaveLength(17);
    expect(types[0]).toBe('STORIES');
  },
);

test("an A/B test's sections win over remote config's", async () => {
  expect(await readTypes(JSON.stringify([stories]), [hero])).toEqual(['BANNER_HERO']);
});
