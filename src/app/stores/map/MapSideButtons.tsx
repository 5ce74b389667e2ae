/*
 * Stacks up to two floating buttons at the right of the column, above whatever covers the map's
 * lower edge. The props decide which of them appear, and presses go to the callbacks.
 */
import { useColumn } from '@zq-bc/design-system';
import { type GestureResponderEvent, Platform, View } from 'react-native';
import { addTestId } from '~/app/core/format';
import { Localized } from '~/app/core/texts';
import { useTheme } from '~/app/core/theme';
import { FloatImageButton } from '../components/FloatImageButton';

interface UserLocationButtonProps {
  active: boolean;
  hasElevation: boolean;
  onPress: () => void;
}

/**
 * Only the icon depends on active, so it is taken out here; the other props go on to
 * FloatImageButton as they are.
 */
const UserLocationButton = ({ active, ...button }: UserLocationButtonProps) => (
  <FloatImageButton
    value={active ? 'icon.custom.store.userLocationActive' : 'icon.custom.store.userLocation'}
    accessibilityLabel={Localized.strings.stores.map.toMe}
    {...button}
  />
);

interface MapSideButtonsProps {
  /** The height of what lies below */
  bottom: number;
  /**
   * Also decides whether the list button is drawn at all.
   */
  hasElevation: boolean;
  activeUserPosition: boolean;
  /**
   * Without it the location button is left out.
   */
  onPressUserLocation?: () => void;
  /** Called with the height on the page at which the button was pressed. */
  onPressStoreList: (pageY: number) => void;
}

/** Back to the list, and to where the customer is. */
export function MapSideButtons(props: MapSideButtonsProps) {
  const { bottom, hasElevation, activeUserPosition, onPressUserLocation, onPressStoreList } = props;
  const { width } = useColumn();
  const { spacing } = useTheme();
  const { buttonShowStoreList } = Localized.strings.automationTestId.storeList;
  // Added to bottom below. On iOS it grows with the height beneath: 200 gives 35, so the buttons
  // stand at 235, while 60 gives 0. Elsewhere it is a fixed spacing.
  const lift = Platform.OS === 'ios' ? bottom / 4 - 15 : spacing.xLarge;
  const showList = ({ nativeEvent }: GestureResponderEvent) => onPressStoreList(nativeEvent.pageY);
  return (
    <View style={{ position: 'absolute', left: width - 64, bottom: bottom + lift }}>
      {hasElevation && (
        <FloatImageButton
          value="icon.custom.store.list"
          accessibilityLabel={buttonShowStoreList}
          {...addTestId(buttonShowStoreList)}
          hasElevation
          onPress={showList}
        />
      )}
      {onPressUserLocation && (
        <UserLocationButton
          active={activeUserPosition}
          hasElevation={hasElevation}
          onPress={onPressUserLocation}
        />
      )}
    </View>
  );
}
