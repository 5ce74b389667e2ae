import { Animate } from '@zq-bc/design-system';
import { useNow } from '@zq-bc/ports';
import { useEffect, useRef, useState } from 'react';
import { Animated, Easing, View } from 'react-native';
import { Button } from '~/app/components/button';
import { LinkButton } from '~/app/components/link-button';
import { useNativeDriver } from '~/app/components/motion';
import { addTestId } from '~/app/core/format';
import { useCustomer } from '~/app/core/session';
import { Localized } from '~/app/core/texts';
import type { ZivoCardProps } from '../card/zivoCardProps';
import { hasEnded } from '../state/offerDays';
import { ButtonAnimateTwoStage } from './ButtonAnimateTwoStage';
import { ZivoButtonSparkles } from './ZivoButtonSparkles';

interface ZivoButtonProps extends Partial<ZivoCardProps> {
  activated?: boolean;
  buttonText?: string;
  /** What the second stage does is running. */
  loadingButton?: boolean;
  /** Asks for the customer's consent. */
  lgpdAccepted?: boolean;
  small?: boolean;
}

/** The pulse comes first. */
const DELAY = 200;
const AnimationPulse = { inputRange: [0, 0.2, 0.3, 0.43, 0.63, 1], outputRange: [1, 1, 0.97, 0.97, 1, 1] };

/** The one button of an offer's card: it activates, and then tells for how long or leads to the products. */
export function ZivoButton(props: ZivoButtonProps) {
  const { zivo, activated, buttonText = '', onTap, loading, small, animate } = props;
  const isTwoStage = Boolean(useCustomer()) && Boolean(props.animationType);
  const isOver = useNow(() => hasEnded(zivo));
  const [pulse] = useState(() => new Animated.Value(0));
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  const tapLater = () => {
    if (isTwoStage) {
      pulse.setValue(0);
      const motion = { toValue: 1, duration: 500, easing: Easing.linear, useNativeDriver };
      Animate.timing(pulse, motion).start();
    }
    clearTimeout(timer.current);
    timer.current = setTimeout(() => onTap?.(), DELAY);
  };
  // Many of these stand on a page.
  const accessibilityLabel = [buttonText, zivo?.productName ?? zivo?.description].filter(Boolean).join(': ');

  const renderButton = () => {
    if (isTwoStage) {
      return (
        <ButtonAnimateTwoStage
          type="highlight"
          expanded
          text={buttonText}
          disabled={activated}
          outlined={activated || isOver}
          onTap={tapLater}
          onTapTwoStage={() => zivo && props.onTapTwoStage?.(zivo)}
          hasError={props.hasError}
          loadingButton={props.loadingButton}
          accessibilityLabel={accessibilityLabel}
          {...{ small, loading }}
          {...addTestId(Localized.strings.automationTestId.buttonCallToAction(buttonText))}
        />
      );
    }
    if (props.lgpdAccepted) {
      return (
        <Button.Primary
          expanded
          text={Localized.strings.lgpd.form.accept}
          small={small}
          loading={loading}
          onTap={tapLater}
        />
      );
    }
    if (props.activeOffers) {
      return (
        <LinkButton
          activeOffers
          text={Localized.strings.zivo.viewProducts}
          accessibilityLabel={accessibilityLabel}
          onTap={onTap}
        />
      );
    }
    return (
      <Button.CallToAction
        expanded
        noMinWidth
        text={buttonText}
        accessibilityLabel={accessibilityLabel}
        disabled={activated || isOver}
        onTap={tapLater}
        style={{ paddingHorizontal: 0 }}
        {...{ small, loading }}
      />
    );
  };

  return (
    <View style={{ alignSelf: 'stretch' }}>
      <Animated.View style={{ transform: [{ scale: pulse.interpolate(AnimationPulse) }] }}>
        {renderButton()}
      </Animated.View>
      {animate && <ZivoButtonSparkles />}
    </View>
  );
}
