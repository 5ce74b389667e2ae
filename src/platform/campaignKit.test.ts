import { campaignKit } from './campaignKit';

test('an answer without campaigns is missed by nobody', async () => {
  const answers = [null, { data: null, errors: [] }, { campaigns: [{ experienceId: 'one' }] }];
  globalThis.fetch = jest.fn(async () => new Response(JSON.stringify(answers.shift())));
  const handler = jest.fn();
  campaignKit.subscribeTo('top', handler);
  for (const _ of [...answers]) campaignKit.setCampaignHandler('top');
  await new Promise(resolve => setTimeout(resolve, 20));
  expect(handler.mock.calls).toEqual([[{ experienceId: 'one' }]]);
});
