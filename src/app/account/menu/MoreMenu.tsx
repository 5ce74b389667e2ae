import { usePackages } from '@zq-bc/ports';
import { AdherenceProvider } from '~/app/adherence/shared';
import { VSeparator } from '~/app/components/layout';
import { LazyScrollView } from '~/app/components/lazy-section';
import { Shimmer } from '~/app/components/shimmer';
import { usePageStart } from '~/app/components/stable-place';
import { BodySecondary } from '~/app/components/typography';
import { isOn } from '~/app/core/remote-config';
import { useContainer } from '~/app/core/StateContainer';
import { UserProvider } from '~/app/core/session';
import { Localized } from '~/app/core/texts';
import { styled } from '~/app/core/theme';
import { SubscriptionFlags } from '~/app/subscriptions';
import { ListMenu } from './ListMenu';
import { ListMenuZolt } from './ListMenuZolt';
import { LogoutCell } from './LogoutCell';
import { MenuHeader } from './MenuHeader';
import { MoreMenuProvider } from './MoreMenuProvider';
import { SettingsSection } from './SettingsSection';
import { MoreMenuLgpd, MoreMenuMyAccount, MoreMenuOthers, MoreMenuZivo, ZQAndYou } from './sections';

/** What customers have beside their account. */
function CustomerSections() {
  const enablePrime = useContainer(MoreMenuProvider, state => state.enablePrime);
  const adherenceVisible = useContainer(AdherenceProvider, state => state.isCustomerInCitiesCoverages);
  useContainer(AdherenceProvider, state => state.isAdherence);
  useContainer(SubscriptionFlags, state => state.enableMicroSubscription);
  return (
    <>
      <ListMenuZolt {...ZQAndYou({ enablePrime, adherenceVisible })} />
      {isOn('enable_more_offer_menu') && <ListMenu {...MoreMenuZivo()} />}
      {isOn('enable_lgpd') && <ListMenu {...MoreMenuLgpd()} />}
    </>
  );
}

/** Where its entries lead is known once the packages have loaded. */
export const MoreMenu = () => <Menu key={String(usePackages())} />;

function Menu() {
  const isLogged = useContainer(UserProvider, ({ user, tokenData }) => Boolean(user && tokenData));
  const isKnown = useContainer(MoreMenuProvider, state => state.isKnown);
  // The club and the treatments stand above most other entries, and not in everybody's menu.
  const isStarting = usePageStart(!isLogged || isKnown);
  return (
    <Page>
      <MenuHeader />
      {isLogged && <ListMenu {...MoreMenuMyAccount()} />}
      {isStarting ? (
        <MoreEntries />
      ) : (
        <>
          {isLogged && <CustomerSections />}
          <SettingsSection />
          <ListMenu {...MoreMenuOthers()} />
          {isLogged && <LogoutCell />}
          <VSeparator />
          <BodySecondary center>{Localized.strings.moreMenu.version}</BodySecondary>
          <VSeparator />
        </>
      )}
    </Page>
  );
}

const MoreEntries = () => (
  <Shimmer style={{ gap: 32, padding: 16 }}>
    <Shimmer.Text width={160} height={24} />
    <Shimmer.Text width={200} height={20} />
    <Shimmer.Text width={180} height={20} />
  </Shimmer>
);

const Page = styled(LazyScrollView)(({ color }) => ({ flex: 1, backgroundColor: color.grayXLight }));
