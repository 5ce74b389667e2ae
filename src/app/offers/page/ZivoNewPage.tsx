import { TitleFocus } from '@zq-bc/design-system';
import { useCallback, useRef, useState } from 'react';
import { View } from 'react-native';
import { BlackFridayProvider } from '~/app/catalogue/shared';
import { AssetImage } from '~/app/components/asset-image';
import { Button } from '~/app/components/button';
import { ZivoRoot } from '~/app/components/card';
import { Disclaimer } from '~/app/components/disclaimer';
import { VSeparator } from '~/app/components/layout';
import { LoadingView } from '~/app/components/loading';
import { LoadingState } from '~/app/components/loading-state';
import { ModalComponent } from '~/app/components/modal';
import { Placeholder } from '~/app/components/placeholder';
import { usePageStart } from '~/app/components/stable-place';
import { Toast } from '~/app/components/toast';
import { Body, H1 } from '~/app/components/typography';
import { Container } from '~/app/core/container';
import { Navigation } from '~/app/core/navigation';
import { type PageProps, useVisitEffect } from '~/app/core/page';
import { useRetryOnReturn } from '~/app/core/query';
import { isOn } from '~/app/core/remote-config';
import { useContainer } from '~/app/core/StateContainer';
import { openLogin, UserProvider, useCustomer } from '~/app/core/session';
import { Localized } from '~/app/core/texts';
import { styled, useTheme } from '~/app/core/theme';
import { LoginInvitation } from '../card/LoginInvitation';
import { NewSectionListItemContainer } from '../card/NewSectionListItemContainer';
import { CouponProvider } from '../coupons/CouponProvider';
import { useCouponToast } from '../coupons/useCouponToast';
import { offerEvents } from '../offerEvents';
import { ZivoProvider } from '../state/ZivoProvider';
import { type ListPlace, NewZivoSectionList } from './NewZivoSectionList';
import { OffersHeader } from './OffersHeader';
import { useOnboardAlert } from './useOnboardAlert';
import { ZivoOnboardAlert } from './ZivoOnboardAlert';
import { ZoltInvitation } from './ZoltPopUpRegister';

const reload = () => void Container.get(ZivoProvider).fetch();

function logIn(): void {
  offerEvents.loginPressed();
  openLogin();
}

/** The offers tab. A link to a section begins there, also when the tab is open already. */
export const ZivoNewPage = ({ route }: PageProps<'offer'>) => (
  <OffersPage key={route?.params?.section} section={route?.params?.section} />
);

function OffersPage({ section }: { section?: string }) {
  const customer = useCustomer();
  const isLogged = Boolean(customer);
  const fetch = useContainer(ZivoProvider, state => state.fetch);
  const sections = useContainer(ZivoProvider, state => state.zivoSectionsFormated);
  const hasExpired = useContainer(UserProvider, state => state.hasExpired);
  const place = useRef<ListPlace>({ title: section, offset: 0 });
  const areCouponsKnown = useContainer(CouponProvider, state => state.areCouponsKnown);
  const hasCoupons = customer !== null && isOn('coupon_enabled');
  const isStarting = usePageStart(!hasCoupons || areCouponsKnown);

  useRetryOnReturn(Boolean(fetch.error) && reload);

  const isGuest = customer === null;
  useVisitEffect(() => {
    offerEvents.pageOpened();
    if (isGuest) offerEvents.pageOpenedByGuest();
  }, [isGuest]);

  // Customers whose session has ended are asked back, rather than shown what guests get.
  if (isGuest && hasExpired) return <GuestPage />;
  const { error } = fetch;
  const loading = fetch.loading || isStarting;
  return (
    <LoadingState loading={loading} error={error} data={!loading && sections.length > 0}>
      <LoadingState.Shimmer>
        <ZivoRoot>
          <LoadingView />
        </ZivoRoot>
      </LoadingState.Shimmer>
      <LoadingState.ErrorPlaceholder>
        <ZivoRoot>
          <Placeholder type={Placeholder.Type.Generic} onTap={reload} />
        </ZivoRoot>
      </LoadingState.ErrorPlaceholder>
      <LoadingState.EmptyState>{isLogged ? <NoOffers /> : <GuestPage />}</LoadingState.EmptyState>
      <Offers {...{ isLogged, place }} />
    </LoadingState>
  );
}

const GuestPage = () => (
  <ZivoRoot>
    <LoginInvitation onTap={logIn} />
  </ZivoRoot>
);

interface OffersProps {
  isLogged: boolean;
  place: { current: ListPlace };
}

function Offers({ isLogged, place }: OffersProps) {
  const sections = useContainer(ZivoProvider, state => state.zivoSectionsFormated);
  const isBlackFriday = useContainer(BlackFridayProvider, state => state.enable);
  const [isHeaderShown, setHeaderShown] = useState(true);
  const [isAlertShown, closeAlert] = useOnboardAlert();
  const [couponToast, showCouponToast] = useCouponToast();
  const [isWarned, setWarned] = useState(false);
  const closeWarning = useCallback(() => setWarned(false), []);
  const { color } = useTheme();
  const { disclaimer, toast } = Localized.strings.zivo;
  return (
    <ZivoRoot>
      {isLogged && <OffersHeader isShown={isHeaderShown} toastCallback={showCouponToast} />}
      <NewZivoSectionList
        {...{ sections, place, isBlackFriday }}
        showExternal={() => setHeaderShown(true)}
        hideExternal={() => setHeaderShown(false)}
        footer={<Disclaimer string={disclaimer} />}
        renderItem={(row, section, position) => (
          <NewSectionListItemContainer
            itemData={row}
            index={position}
            section={section}
            animationType="pulse"
            expirationCallback={() => setWarned(true)}
          />
        )}
      />
      {isLogged && <ZoltInvitation />}
      {couponToast}
      <Toast
        alert
        isVisible={isWarned}
        title={toast.title}
        subTitle={toast.subtitle}
        icon="icon.custom.toastWarning"
        height={80}
        color={color.zivo.toastError}
        onClose={closeWarning}
      />
      <ModalComponent isVisible={isAlertShown} onClose={closeAlert}>
        <ZivoOnboardAlert onButtonTap={closeAlert} />
      </ModalComponent>
    </ZivoRoot>
  );
}

function NoOffers() {
  const { title, subtitle, explore } = Localized.strings.zivo.emptyOffers;
  return (
    <Centre>
      <VSeparator height={32} />
      <AssetImage value="image.custom.zivo.emptyOffers" size="xlarge" />
      <VSeparator height={24} />
      <TitleFocus>
        <H1 center>{title.join('\n')}</H1>
      </TitleFocus>
      <VSeparator small />
      <Body center>{subtitle.join('\n')}</Body>
      <VSeparator height={48} />
      <Button.CallToAction text={explore} onTap={() => Navigation.navigate('NewHomePage')} />
    </Centre>
  );
}

const Centre = styled(View)(({ color }) => ({
  flex: 1,
  alignItems: 'center',
  justifyContent: 'center',
  padding: 24,
  backgroundColor: color.white,
}));
