import type { BenefitsRepository, BenefitUserInfos } from '@zq-bc-benefit/business-impl/contracts';
import { BenviraProvider } from '~/app/benefits';
import { Container } from '~/app/core/container';
import { dataOf, query } from '~/app/core/graphql';
import { backend, startApp } from '~/testing';
import { BenefitRepositoryDecorator } from './BenefitRepositoryDecorator';

test('a list from before a card was activated hides it neither from the app nor from the package', async () => {
  await startApp({ customer: { username: 'benedita@exemplo.com', password: 'benedita1' } });
  const host = Container.get(BenviraProvider);
  await host.getBenviraUserInfos();
  const getBenefits = async () => {
    const answer = await query('get-benvira-user-infos', {}, { fetchPolicy: 'no-cache' });
    return dataOf(answer).getBenviraUserInfos as BenefitUserInfos;
  };
  const benefits = new BenefitRepositoryDecorator({ getBenefits } as BenefitsRepository);
  backend.misbehave({ operation: 'get-benvira-user-infos', kind: 'late', delay: 200 });
  const list = benefits.getBenefits();
  const clientId = 7002;
  await host.activeBenviraCard({ clientId, showFlash: false });
  expect((await list).activeCard).toMatchObject({ clientId });
  expect(host.state.activeCard).toMatchObject({ clientId });
});
