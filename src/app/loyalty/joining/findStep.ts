import { canJoinWithOneTap } from '@zq-bc-loyalty/business-impl/rules';
import { Container } from '~/app/core/container';
import { ZoltProvider } from '../ZoltProvider';

/** What stands before the customer: how far their request has come, or the page where they belong. */
export type Step = 'status' | 'HomePageZolt' | 'EmbeddedZolt' | 'ZoltModalPage';

/** Gives nothing when the programme didn't answer: then nobody is asked to join who may be a member. */
export async function findStep(): Promise<Step | undefined> {
  const zolt = Container.get(ZoltProvider);
  zolt.getEnableOneClick();
  if (zolt.state.pushOneClick) {
    zolt.setState({ pushOneClick: false });
    void zolt.getZoltUser();
    return 'status';
  }
  await zolt.FlagZoltAppResponse();
  const { zoltAppFlag, enableOneClick } = zolt.state;
  if (zoltAppFlag === null) return undefined;
  if (zolt.isActive()) return 'HomePageZolt';

  const isKnown = () => canJoinWithOneTap({ ...zolt.state.zoltUser });
  if (enableOneClick) {
    if (!isKnown()) await zolt.getZoltUser();
    if (!zolt.state.zoltUser) await zolt.getZoltUser();
    if (isKnown()) return 'status';
    if (zolt.state.zoltError) return undefined;
  }
  const step = zoltAppFlag ? 'EmbeddedZolt' : 'ZoltModalPage';
  if (zolt.state.lastScreen === 'menu') zolt.sendAnalyticsEventsZolt(step);
  return step;
}
