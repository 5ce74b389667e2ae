/*
 * Draws the card at the head of the programme's page, with a flag beside one of four contents: a
 * placeholder, a failure with a retry, the balance with a button to exchange points, or an
 * invitation to finish registering. The parent passes in the member's standing, and the flags are
 * tried in that order, so the first that holds decides. Both main buttons end in the same callback
 * and differ in the event they send before it.
 */
import { Announced } from '@zq-bc/design-system';
import { View } from 'react-native';
import { AssetImage } from '~/app/components/asset-image';
import { Button } from '~/app/components/button';
import { Shimmer } from '~/app/components/shimmer';
import { styledText } from '~/app/components/typography';
import { addTestId } from '~/app/core/format';
import { Localized } from '~/app/core/texts';
import { styled, useLargeText, useTheme } from '~/app/core/theme';
import { homeEvents } from './homeEvents';
import { AlmostBold } from './homeStyles';
import { ZoltFlag } from './ZoltFlag';

interface HeaderProps {
  /**
   * Tried first: while it is true, neither `error` nor `isActive` has any effect.
   */
  isLoading: boolean;
  error: boolean;
  isActive: boolean;
  /** The member's points. */
  total: string | number;
  /** Opens the programme's own app. */
  onEmbeddedOpen: () => void;
  /**
   * Called by the retry button, which is there just in the failure state. The parent does the
   * loading again.
   */
  onPressError: () => void;
}

/**
 * Mirrors the shape of the loaded card: two bars for the balance and one for the button. The flex
 * values 1.5 and 1 share the width as 60% and 40%.
 */
function Loading() {
  return (
    <Shimmer style={{ flex: 1, flexDirection: 'row', alignItems: 'center' }}>
      <View style={{ flex: 1.5, gap: 8, paddingRight: 32 }}>
        <Shimmer.Box height={10} />
        <Shimmer.Box height={30} />
      </View>
      <View style={{ flex: 1 }}>
        <Shimmer.Box height={30} />
      </View>
    </Shimmer>
  );
}

/** A member's points and the way to use them, or what is left to do to get some. */
export function ZoltHomeHeader({ isLoading, error, isActive, total, ...actions }: HeaderProps) {
  const { color } = useTheme();
  const texts = Localized.strings.zolt.home;
  const ids = Localized.strings.automationTestId.zolt;
  // Shared by both main buttons, so that they look the same whether the member is active or not.
  const ground = { backgroundColor: color.zolt.highlight.accessory, borderColor: 'transparent' };
  // Builds a tap handler out of an event. The event is sent before the app is opened, so the tap
  // is reported ahead of whatever the opening does.
  const lead = (tell: () => void) => () => {
    tell();
    actions.onEmbeddedOpen();
  };
  // Called as a plain function, not rendered as a component: it is made anew at each render, and
  // as a component type it would make React unmount and rebuild everything in it each time.
  const content = () => {
    if (isLoading) return <Loading />;
    if (error) {
      return (
        <>
          <Failure>
            <Announced>
              <Message>
                <AlmostBold>{texts.errorTile}</AlmostBold>
                {`\n${texts.errorDescription}`}
              </Message>
            </Announced>
            <Button.Secondary small noMinWidth text={texts.tryAgain} onTap={actions.onPressError} />
          </Failure>
          <AssetImage value="image.custom.zolt.robotError" size="medium" />
        </>
      );
    }
    // Reached after loading and failure are ruled out, so `total` is shown only when the member is
    // known to be active.
    if (isActive) {
      return (
        <>
          <View style={{ flexGrow: 1, flexShrink: 1 }}>
            <BalanceTitle>{texts.balanceTotal}</BalanceTitle>
            <BalanceRow>
              <Balance numberOfLines={1}>{total}</Balance>
              <BalanceTitle numberOfLines={1}>{texts.accurateZolt}</BalanceTitle>
            </BalanceRow>
          </View>
          <Button.Primary
            {...addTestId(ids.buttonChangePoints)}
            small
            text={texts.changePoints}
            style={ground}
            onTap={lead(homeEvents.pointsExchanged)}
          />
        </>
      );
    }
    // What remains is a customer who isn't active: no balance is shown, only the way to complete
    // the registration.
    return (
      <>
        <Message>
          {`${texts.thereIslittleToGo}\n${texts.together} `}
          <AlmostBold>{texts.zoltPoints}</AlmostBold>
        </Message>
        <Button.Primary
          {...addTestId(ids.buttonCompleteRegister)}
          small
          text={texts.completeRegistration}
          style={ground}
          onTap={lead(homeEvents.registrationFinished)}
        />
      </>
    );
  };
  // The hook for large text runs here, outside `content`, because the early returns in there would
  // make the order of hooks depend on the state.
  return (
    <Card>
      <ZoltFlag />
      <Content isLarge={useLargeText()}>{content()}</Content>
    </Card>
  );
}

const Card = styled(View)(({ color, cssShadow, spacing }) => ({
  minHeight: 92,
  flexDirection: 'row',
  alignItems: 'center',
  gap: spacing.small,
  padding: spacing.gutter,
  zIndex: 1,
  backgroundColor: color.white,
  ...cssShadow.default.both,
}));
/**
 * With large text the message and the button no longer fit side by side, so they are stacked and
 * stretched to the full width.
 */
const Content = styled(View)<{ isLarge: boolean }>(({ spacing }, { isLarge }) => ({
  flex: 1,
  flexDirection: isLarge ? 'column' : 'row',
  alignItems: isLarge ? 'stretch' : 'center',
  gap: spacing.small,
}));
/**
 * Shrinks so that a long message wraps and leaves room for the picture next to it.
 */
const Failure = styled(View)({ flexGrow: 1, flexShrink: 1, alignItems: 'flex-start', gap: 8 });
const Message = styledText('small', 'regular', ({ color }) => ({
  flexGrow: 1,
  flexShrink: 1,
  color: color.zolt.neutral.dark,
}));
const BalanceTitle = styledText('small', 'regular', ({ color }) => ({ color: color.zolt.neutral.dark }));
const BalanceRow = styled(View)({ flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', gap: 4 });
const Balance = styledText('large', 'bold', ({ color }) => ({
  color: color.zolt.highlight.primary,
  lineHeight: 32,
}));
