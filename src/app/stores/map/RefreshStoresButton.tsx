/*
 * Slides a pill-shaped button down from the map's upper edge when isVisible turns true, and back
 * up when it turns false. It stays mounted in both states so that leaving can be animated too, and
 * a press only calls handleRefresh.
 */
import { Animate } from '@zq-bc/design-system';
import { memo, useEffect, useState } from 'react';
import { Animated, View } from 'react-native';
import { useNativeDriver } from '~/app/components/motion';
import { Touchable } from '~/app/components/touchable';
import { styledText } from '~/app/components/typography';
import { Localized } from '~/app/core/texts';
import { hues, styled } from '~/app/core/theme';

/**
 * Further than the pill's minimum height of 36: at that height its lower edge ends 14 above where
 * its upper edge rests.
 */
const HIDDEN = -50;

/** Cuts off what slides out above the map. */
const Place = styled(View)(({ spacing }) => ({
  position: 'absolute',
  top: 0,
  alignSelf: 'center',
  overflow: 'hidden',
  padding: spacing.small,
  pointerEvents: 'box-none',
}));

const Pill = styled(Touchable)(({ color, spacing }) => ({
  minHeight: 36,
  justifyContent: 'center',
  paddingHorizontal: spacing.medium,
  borderRadius: 18,
  backgroundColor: color.store.refetchBack,
  boxShadow: `0px 2px 5px ${hues.shadow.map}`,
}));

const Label = styledText('small', 'bold', ({ color }) => ({ color: color.store.refetchText }));

interface RefreshStoresButtonProps {
  isVisible: boolean;
  handleRefresh: () => void;
}

/** Searches the area that the map shows. It slides in once there is something to search. */
export const RefreshStoresButton = memo(function RefreshStoresButton(props: RefreshStoresButtonProps) {
  const { isVisible, handleRefresh } = props;
  // Starts hidden, so a button that is visible from the beginning slides in as well.
  const [translateY] = useState(() => new Animated.Value(HIDDEN));
  useEffect(() => {
    // Starts from the current position, so a change halfway turns the pill around without a jump.
    Animate.timing(translateY, { toValue: isVisible ? 0 : HIDDEN, duration: 300, useNativeDriver }).start();
  }, [translateY, isVisible]);
  // While hidden, the pill is still there, so it is taken from screen readers and from the tab
  // order.
  return (
    <Place aria-hidden={!isVisible}>
      <Animated.View style={{ transform: [{ translateY }] }}>
        <Pill hitSlop={4} tabIndex={isVisible ? 0 : -1} onPress={handleRefresh}>
          <Label>{Localized.strings.storesList.map.search}</Label>
        </Pill>
      </Animated.View>
    </Place>
  );
});
