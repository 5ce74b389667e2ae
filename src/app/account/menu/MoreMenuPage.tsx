import { Container } from '~/app/core/container';
import { useVisitEffect } from '~/app/core/page';
import { MoreMenu } from './MoreMenu';
import { MoreMenuProvider } from './MoreMenuProvider';

/** The tab from which customers reach their account and everything that has no tab of its own. */
export function MoreMenuPage() {
  useVisitEffect(() => void Container.get(MoreMenuProvider).appear());
  return <MoreMenu />;
}
