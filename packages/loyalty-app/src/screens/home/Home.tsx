import { useFocusEffect } from '@react-navigation/native';
import { usePageName } from '@zq-bc/design-system';
import { useCallback, useEffect, useEffectEvent } from 'react';
import { ScrollView, View } from 'react-native';
import { contentPage } from '../../core/content';
import { goBack, navigate } from '../../core/navigation';
import { openLink } from '../../core/openLink';
import { isStandAlone } from '../../core/settings';
import { Avatar } from '../../kit/Avatar';
import { BannerCarousel } from '../../kit/BannerCarousel';
import { Link } from '../../kit/Link';
import { MessageBar } from '../../kit/MessageBar';
import { ProductRecommendations } from '../../kit/ProductRecommendations';
import { useStatusBarColor } from '../../kit/StatusBarProvider';
import { styled, useThemeContext, ValuePx } from '../../kit/theme';
import { useAnalytics } from '../../providers/AnalyticsProvider';
import { useApiConfig } from '../../providers/ApiConfigProvider';
import { useAuth } from '../../providers/AuthProvider';
import { useMain } from '../../providers/MainProvider';
import { useProductOptions } from '../../providers/ProductOptionsProvider';
import { useTransaction } from '../../providers/TransactionProvider';
import { useUser } from '../../providers/UserProvider';
import { useOnScreenReturn } from '../../routes/useOnScreenReturn';
import { loadBalance } from '../../store/balance';
import { dispatch, getState, useSelector } from '../../store/store';
import { AnonymousCard } from './AnonymousCard';
import { BalanceCardApp, BalanceCardEmb } from './BalanceCard';
import { ExpiredPointsModal } from './ExpiredPointsModal';
import { FacebookModal } from './FacebookModal';
import { HeaderDynamic } from './HeaderDynamic';
import { MeetZoltBar } from './MeetZoltBar';
import { ServiceMenu } from './ServiceMenu';
import { useExpiredPoints } from './useExpiredPoints';
import { useFacebookPolicy } from './useFacebookPolicy';

/** The member's start screen. What may come late stands below what is there at once. */
export function Home() {
  const { isLogged } = useAuth();
  const { lightDefault } = useThemeContext().theme.colorsZolt.backgrounds;
  const expiredPoints = useExpiredPoints();
  const { isAsking, handleFacebookPolicyAccept } = useFacebookPolicy();
  useStatusBarColor(lightDefault);
  useMemberData();
  usePageName('Programa Zolt');

  return (
    <Column>
      {!isStandAlone() && <HeaderDynamic onPress={goBack} />}
      <ScrollView contentContainerStyle={{ paddingVertical: ValuePx(16) }}>
        <Sections>
          {isLogged ? <MemberHead /> : <AnonymousCard handleNavigation={() => navigate('Welcome')} />}
          <ServiceMenu />
          {isLogged && <MeetZoltBar />}
        </Sections>
        {/* Its parts bring room of their own below them. */}
        <Showcase />
        {!isStandAlone() && <DownloadLink />}
      </ScrollView>
      <ExpiredPointsModal {...expiredPoints} />
      {/* Phones show one window at a time. */}
      <FacebookModal
        visibleFacebookPermission={isAsking && !expiredPoints.visible}
        facebookPolicyAccept={accepted => void handleFacebookPolicyAccept(accepted)}
      />
    </Column>
  );
}

/** Asks for what the home shows of the member, each time they come back to it. */
function useMemberData() {
  const { isLogged } = useAuth();
  const { memberNumberContext } = useMain();
  const { findUser } = useUser();
  const { pointsToExpireData, getPointsToExpire } = useTransaction();
  const { trackScreenView } = useAnalytics();

  const refresh = useEffectEvent(() => {
    void trackScreenView('page_view', 'home');
    if (!isLogged) return;
    // Inside a shop the first screen has asked already.
    if (isStandAlone() || !getState().balance.loading) dispatch(loadBalance(memberNumberContext));
    findUser();
    if (!pointsToExpireData) void getPointsToExpire();
  });
  useFocusEffect(
    // biome-ignore lint/correctness/useExhaustiveDependencies: each member has points of their own
    useCallback(() => refresh(), [memberNumberContext]),
  );
}

const openStatement = () => navigate('Extract');

function MemberHead() {
  const { memberNumberContext } = useMain();
  const { balanceFormated, error, loading } = useSelector(state => state.balance);
  const BalanceCard = isStandAlone() ? BalanceCardApp : BalanceCardEmb;
  return (
    <>
      <Greeting>
        <Avatar />
      </Greeting>
      {error && !loading && !balanceFormated ? (
        <View>
          <MessageBar
            status="warning"
            text="Não foi possível carregar seu saldo. Toque para tentar novamente."
            onPress={() => dispatch(loadBalance(memberNumberContext))}
          />
          <Link
            iconRight
            icon="chevron-right"
            text="Histórico de atividades"
            buttonStyle={{ marginHorizontal: ValuePx(16) }}
            onPress={openStatement}
          />
        </View>
      ) : (
        <BalanceCard balance={balanceFormated} handleNavigateToExtract={openStatement} />
      )}
    </>
  );
}

/** Banners and rewards that the programme's editors recommend */
function Showcase() {
  const { config, getConfig } = useApiConfig();
  const { bannersUrl } = config;
  const { commerceBanners, productRecommendations, getCommerceContent } = useProductOptions();
  useEffect(() => void getCommerceContent(), [getCommerceContent]);
  useOnScreenReturn(() => {
    if (!bannersUrl) void getConfig();
    else if (!productRecommendations.products) void getCommerceContent();
  });

  return (
    <>
      {commerceBanners.slides.length > 0 && (
        <BannerCarousel contentPage={contentPage.HOME} banners={commerceBanners.slides} />
      )}
      {productRecommendations.products && (
        <ProductRecommendations contentPage={contentPage.HOME} productData={productRecommendations} />
      )}
    </>
  );
}

function DownloadLink() {
  const { deeplink } = useApiConfig().config;
  const { trackLogEvent, analyticsZQEvent } = useAnalytics();

  function handleDeepLinkDownloadAppZolt() {
    void openLink(deeplink);
    void trackLogEvent('home', 'clique:link:home', 'baixar-app-zolt');
    void analyticsZQEvent('interaction', {
      eventCategory: 'baixar_app',
      eventAction: 'clicou',
      eventLabel: 'zolt',
    });
  }
  return (
    <Link
      iconRight
      icon="external-link-alt"
      text="Baixar o app Zolt"
      buttonStyle={{ justifyContent: 'center' }}
      onPress={handleDeepLinkDownloadAppZolt}
    />
  );
}

const Column = styled(View)(theme => ({
  flex: 1,
  backgroundColor: theme.colorsZolt.backgrounds.lightDefault,
}));
const Sections = styled(View)({ gap: ValuePx(24), marginBottom: ValuePx(24) });
const Greeting = styled(View)({ paddingHorizontal: ValuePx(16) });
