import { useEffect } from 'react';
import { View } from 'react-native';
import { AssetImage } from '~/app/components/asset-image';
import { Card } from '~/app/components/card';
import { LinkButton } from '~/app/components/link-button';
import { Shimmer } from '~/app/components/shimmer';
import { Touchable } from '~/app/components/touchable';
import { styledText } from '~/app/components/typography';
import { Container } from '~/app/core/container';
import { addTestId } from '~/app/core/format';
import { onReturnOrOnline } from '~/app/core/graphql';
import { captureException } from '~/app/core/logging';
import { useVisitEffect } from '~/app/core/page';
import { useContainer } from '~/app/core/StateContainer';
import { UserProvider, useCustomer } from '~/app/core/session';
import { Localized } from '~/app/core/texts';
import { commonTheme, styled } from '~/app/core/theme';
import { ZoltOneClickType } from '../codes';
import { programmeEvents } from '../programmeEvents';
import { ZoltProvider } from '../ZoltProvider';
import { goToZoltArea, openPoints } from './bannerTaps';
import { CardBanner } from './CardBanner';
import { ZoltHomeBannerPreRegister } from './ZoltHomeBannerPreRegister';

interface ZoltHomeBannerProps {
  isBlackFriday: boolean;
}

/** The customer's points on the home page, or the way into the programme. */
export function ZoltHomeBanner({ isBlackFriday }: ZoltHomeBannerProps) {
  const customer = useCustomer()?.id;
  const zolt = Container.get(ZoltProvider);
  const state = useContainer(ZoltProvider, all => all);
  const isRegistered = useContainer(ZoltProvider, () => zolt.isActive());
  const isMember = useContainer(ZoltProvider, () => zolt.isMember());
  const load = () => {
    if (customer) zolt.loadBanner().catch(captureException);
  };
  useVisitEffect(() => {
    load();
    return onReturnOrOnline(() => zolt.state.zoltError && load());
  }, [customer]);

  const isKnown = state.zoltAppFlag !== null;
  const isGuest = useContainer(UserProvider, ({ user }) => user === null);
  useEffect(() => {
    if (isKnown || isGuest) programmeEvents.registrationKnown(isRegistered);
  }, [isKnown, isGuest, isRegistered]);

  if (!customer) return <ZoltHomeBannerPreRegister oneClick={ZoltOneClickType.REGISTER} />;
  if (state.loadingBanner) {
    return (
      <Card.ZoltBanner isBlackFriday={isBlackFriday}>
        <Loading />
      </Card.ZoltBanner>
    );
  }
  // Nobody is invited who may be a member.
  if (isMember || (state.zoltError && !isKnown)) {
    return (
      <MemberCard
        isMember={isMember}
        isBlackFriday={isBlackFriday}
        balance={state.balance}
        errorZolt={state.zoltError}
        onRetry={load}
      />
    );
  }
  return <ZoltHomeBannerPreRegister oneClick={state.statusOneClick} />;
}

interface MemberCardProps extends ZoltHomeBannerProps {
  isMember: boolean;
  balance: string;
  errorZolt: boolean;
  onRetry: () => void;
}

function MemberCard({ isMember, isBlackFriday, balance, errorZolt, onRetry }: MemberCardProps) {
  const { automationTestId, zolt } = Localized.strings;
  return (
    <View>
      {isMember && (
        <ContainerHeader>
          <Title role="heading">{zolt.home.cardTitle}</Title>
          <ButtonContainer
            {...addTestId(automationTestId.zolt.buttonToZolt)}
            accessibilityLabel={zolt.home_zolt.accessibility.goToZolt}
            onPress={goToZoltArea}
          >
            <ButtonText numberOfLines={1}>{zolt.home.goToZoltArea}</ButtonText>
            <AssetImage
              value="icon.atomic.chevronRight"
              type={commonTheme.cardPbm.button.linkColor}
              size="xxsmall"
            />
          </ButtonContainer>
        </ContainerHeader>
      )}
      <Card.ZoltBanner isBlackFriday={isBlackFriday}>
        <Touchable disabled={!isMember} onPress={openPoints}>
          <CardBanner balance={balance} errorZolt={errorZolt} isLight={isBlackFriday} />
        </Touchable>
        {errorZolt && <LinkButton blackfriday={isBlackFriday} text={zolt.home.tryAgain} onTap={onRetry} />}
      </Card.ZoltBanner>
    </View>
  );
}

const Loading = () => (
  <Shimmer style={{ gap: 8 }}>
    <Shimmer.Text maxWidth={90} />
    <Shimmer.Text width={120} height={24} />
  </Shimmer>
);

const ContainerHeader = styled(View)(({ spacing }) => ({
  flexDirection: 'row',
  alignItems: 'center',
  justifyContent: 'space-between',
  gap: 8,
  paddingHorizontal: spacing.gutter,
}));
const Title = styledText('xxMedium', 'bold', ({ color }) => ({
  flexShrink: 1,
  color: color.zolt.neutral.dark,
}));
const ButtonContainer = styled(Touchable)({
  minHeight: 44,
  flexDirection: 'row',
  alignItems: 'center',
  gap: 4,
});
const ButtonText = styledText('small', 'medium', () => ({ color: commonTheme.cardPbm.button.linkColor }));
