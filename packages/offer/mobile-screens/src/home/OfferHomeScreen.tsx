import { useAnnouncement } from '@zq-bc/design-system';
import { type ScreenProps, useRefInject } from '@zq-bc/ports';
import { activatedOf, type Offer, type OfferHomeState } from '@zq-bc-offer/business-impl/contracts';
import { useEffect, useRef, useState } from 'react';
import { ActiveOfferNoticeModalComponent } from '../activated/ActiveOfferNoticeModalComponent';
import { Header } from '../components/Header';
import { CartButtonComponent } from './CartButtonComponent';
import { HomeContentFactory } from './HomeContentFactory';
import { HomeOfferProvider } from './HomeOfferProvider';

/** The tab has another name, and no way back. */
const HOME = 'offer/home';

const first: OfferHomeState = {
  loading: true,
  offerSections: [],
  showActivated: true,
  blackFridayFlag: false,
  errorMessage: '',
};

/**
 * Tells whether somebody is logged in. Loads anew when the customer or their consent has changed meanwhile, and on each
 * return what could not be loaded.
 */
function useCustomerCheck({ isOutdated = false, errorMessage, loading }: OfferHomeState): boolean {
  const home = useRefInject('OfferHomeController');
  const consents = useRefInject('OfferLgpdController');
  const analytics = useRefInject('OfferAnalyticsController');
  const [isLoggedIn, setLoggedIn] = useState(false);
  const lastUserId = useRef<string>(undefined);
  /** What held when the offers were loaded */
  const lastConsent = useRef<boolean>(undefined);

  const check = async () => {
    const user = await home.getCurrentUser();
    const id = user?.id ?? '';
    const isAnother = id !== lastUserId.current;
    const isFirst = lastUserId.current === undefined;
    lastUserId.current = id;
    if (isAnother) {
      setLoggedIn(Boolean(user));
      if (user) analytics.onViewScreen();
      else analytics.onViewNotUserLogged();
    }
    // At once: a load that began later would take away what the customer is about to tap.
    if (isOutdated || errorMessage || (!isFirst && isAnother)) void home.onLoad();
    const consent = await consents.getLgpd();
    const hasConsentChanged = lastConsent.current !== undefined && consent !== lastConsent.current;
    if (hasConsentChanged && !isAnother) void home.onLoad();
  };
  useEffect(() => {
    if (loading) return;
    let isLast = true;
    void consents.getLgpd().then(consent => {
      if (isLast) lastConsent.current = consent;
    });
    return () => {
      isLast = false;
    };
  }, [loading, consents]);
  useRefInject('ScreenNavHook').useFocusEffect(() => void check(), [isOutdated]);
  return isLoggedIn;
}

/** The customer's offers, in the app's offers tab. */
export function OfferHomeScreen({ route }: Partial<ScreenProps<'offer/home'>>) {
  const home = useRefInject('OfferHomeController');
  const [state, setState] = useState(first);
  const isLoggedIn = useCustomerCheck(state);
  const isOwnPage = route?.name === HOME;
  useAnnouncement(isOwnPage ? 'Ofertas' : undefined);
  const [isNoticeShown, setNoticeShown] = useState(false);
  useEffect(() => {
    const stop = home.subscribe(setState);
    void home.onLoad();
    return stop;
  }, [home]);

  const activate = async ({ code }: Offer) => {
    if (await home.onActivateOffer(code)) setNoticeShown(true);
  };
  const { loading, errorMessage, offerSections, showActivated, blackFridayFlag } = state;
  return (
    <HomeOfferProvider
      blackFridayFlag={blackFridayFlag}
      header={
        <Header
          showLogo
          showBackButton={isOwnPage}
          actions={[{ key: 'cart', component: <CartButtonComponent /> }]}
        />
      }
    >
      <HomeContentFactory
        isLoading={loading}
        activatedOffers={activatedOf(offerSections.flatMap(({ offers }) => offers))}
        section={route?.params?.section}
        onActivateOffer={activate}
        {...{ errorMessage, isLoggedIn, offerSections, showActivated }}
      />
      <ActiveOfferNoticeModalComponent show={isNoticeShown} onClose={() => setNoticeShown(false)} />
    </HomeOfferProvider>
  );
}
