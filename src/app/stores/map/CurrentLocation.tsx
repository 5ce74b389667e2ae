/*
 * Draws a round button with a location icon and reports its press; moving the camera is left to
 * the callback it is given.
 */
import { useColumn } from '@zq-bc/design-system';
import { memo } from 'react';
import { AssetImage } from '~/app/components/asset-image';
import { Touchable } from '~/app/components/touchable';
import { Localized } from '~/app/core/texts';
import { hues, styled, useTheme } from '~/app/core/theme';

const Frame = styled(Touchable)(({ buttonHeight, color }) => ({
  position: 'absolute',
  width: buttonHeight.small,
  height: buttonHeight.small,
  alignItems: 'center',
  justifyContent: 'center',
  borderRadius: buttonHeight.small / 2,
  backgroundColor: color.white,
  boxShadow: `0px 2px 5px ${hues.shadow.map}`,
}));

/** Moves a map to where the customer is. Its container stands over the map's lower left corner. */
export const CurrentLocation = memo(function CurrentLocation(props: { goToUserLocation: () => void }) {
  const { width } = useColumn();
  const { spacing } = useTheme();
  // Placed relative to the container: the negative top lifts it above the upper edge, and left
  // counts from the column's width. With a width of 360 and an xLarge of 24 it would start at 312.
  return (
    <Frame
      accessibilityLabel={Localized.strings.stores.map.toMe}
      style={{ top: -spacing.xxLarge, left: width - 2 * spacing.xLarge }}
      onPress={props.goToUserLocation}
    >
      <AssetImage value="icon.atomic.currentLocation" size="xsmall" />
    </Frame>
  );
});
