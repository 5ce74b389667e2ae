import { fetchExperiences, markSeen } from '~/platform/abContent';
import { MaxymiserProvider } from './MaxymiserProvider';

jest.mock('~/platform/abContent');

const home = { screen_name: 'nova_home', items: [{ type: 'banner' }, { type: 'story' }] };

function answer(content: unknown) {
  const text = typeof content === 'string' ? content : JSON.stringify(content);
  jest.mocked(fetchExperiences).mockResolvedValue({
    variantName: () => 'B',
    variantContent: campaign => (campaign === 'CampanhaNovaHomeIOS' ? text : undefined),
  });
}

beforeEach(() => jest.clearAllMocks());

test.each([['no JSON'], [12], [{ items: [] }]])(
  'content %j changes nothing but the variant',
  async broken => {
    answer(home);
    const provider = new MaxymiserProvider();
    await provider.refreshContentMaxymiser();
    expect(provider.state).toEqual({ ...home, variantName: 'B' });

    jest.mocked(markSeen).mockClear();
    answer(broken);
    await provider.refreshContentMaxymiser();
    expect(provider.state).toEqual({ ...home, variantName: 'B' });
    expect(markSeen).not.toHaveBeenCalled();
  },
);
