import { Animate, useAnnouncement } from '@zq-bc/design-system';
import { useEffect, useState } from 'react';
import { Animated } from 'react-native';
import { AssetImage } from '~/app/components/asset-image';
import { useNativeDriver } from '~/app/components/motion';
import { Touchable } from '~/app/components/touchable';
import { styledText } from '~/app/components/typography';
import { Localized } from '~/app/core/texts';
import { styled } from '~/app/core/theme';

interface AnimatedToastProps {
  isVisible: boolean;
  onClose: () => void;
  icon: string;
  text: string;
}

const HIDDEN = 150;

const Frame = styled(Animated.View)(({ border, color, spacing }) => ({
  position: 'absolute',
  bottom: 0,
  left: spacing.large,
  right: spacing.large,
  minHeight: 80,
  flexDirection: 'row',
  alignItems: 'center',
  gap: 16,
  paddingLeft: spacing.large,
  paddingVertical: spacing.medium,
  borderRadius: border.radiusLarge,
  backgroundColor: color.toast.warning,
  zIndex: 1,
}));

const Message = styledText('small', 'regular', ({ color, spacing }) => ({
  flex: 1,
  color: color.white,
  lineHeight: spacing.large,
}));

const Close = styled(Touchable)(({ spacing }) => ({ padding: spacing.medium }));

/** A message that rises from the lower edge and stays until it is closed. */
export function AnimatedToast({ isVisible, onClose, icon, text }: AnimatedToastProps) {
  const [translateY] = useState(() => new Animated.Value(HIDDEN));
  useEffect(() => {
    Animate.spring(translateY, { toValue: isVisible ? -16 : HIDDEN, useNativeDriver }).start();
  }, [translateY, isVisible]);
  const announced = useAnnouncement(isVisible ? text : undefined);
  return (
    <Frame {...announced} aria-hidden={!isVisible} style={{ transform: [{ translateY }] }}>
      <AssetImage value={icon} size="xsmall" />
      <Message>{isVisible && text}</Message>
      <Close
        accessibilityLabel={Localized.strings.automationTestId.closeModal}
        tabIndex={isVisible ? 0 : -1}
        onPress={onClose}
      >
        <AssetImage value="icon.custom.circleClose" size="xsmall" type="white" />
      </Close>
    </Frame>
  );
}
