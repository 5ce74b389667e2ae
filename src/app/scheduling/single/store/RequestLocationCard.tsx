/*
 * A row that looks up the device's position when pressed and hands it to the caller. The lookup
 * runs as a task, and while it is under way a spinner takes the place of the chevron.
 */
import { useTask } from '@zq-bc/ports';
import { View } from 'react-native';
import { AssetImage } from '~/app/components/asset-image';
import { Spinner } from '~/app/components/spinner';
import { Touchable, type TouchableProps } from '~/app/components/touchable';
import { askForLocation, type DeviceLocation } from '~/app/core/location';
import { Localized } from '~/app/core/texts';
import { styled } from '~/app/core/theme';
import { DetailText, ScheduleDetailItem } from '../../details/ScheduleDetailItem';

interface RequestLocationCardProps
  extends Pick<TouchableProps, 'accessible' | 'accessibilityLabel' | 'testID'> {
  /**
   * Title and description fall back to the texts of step 2 when undefined. An empty string is
   * kept, as `??` doesn't replace it.
   */
  title?: string;
  description?: string;
  /**
   * Gets a position that exists, so the receiver needs no check of its own.
   */
  onPress: (location: NonNullable<DeviceLocation['location']>) => void;
}

const Row = styled(Touchable)(({ spacing }) => ({
  flexDirection: 'row',
  alignItems: 'center',
  gap: spacing.small,
  marginTop: spacing.medium,
  paddingHorizontal: spacing.medium,
}));

/** Looks up where the customer is, asking for the permission when it is missing. */
export function RequestLocationCard({ title, description, onPress, ...access }: RequestLocationCardProps) {
  const [isLocating, start] = useTask();
  const texts = Localized.strings.schedule.registerStep2.detailItem;
  const locate = async () => {
    const location = await askForLocation();
    // Without a position the caller hears nothing, and whatever it searched by before stays in
    // force.
    if (location) onPress(location);
  };
  return (
    <Row {...access} onPress={() => void start(locate)}>
      <View style={{ flex: 1 }}>
        <ScheduleDetailItem title={title ?? texts.title} icon="icon.custom.schedule.positionTarget">
          <DetailText>{description ?? texts.description}</DetailText>
        </ScheduleDetailItem>
      </View>
      {isLocating ? (
        <Spinner />
      ) : (
        <AssetImage value="icon.custom.schedule.chevronSchedulesCard" size="xsmall" />
      )}
    </Row>
  );
}
