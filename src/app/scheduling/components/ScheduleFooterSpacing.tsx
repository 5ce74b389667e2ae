import { Dimensions, View } from 'react-native';

const height = Dimensions.get('window').width / 1.5;

/** Lets the end of a list scroll clear of the bar at the page's foot. */
export const ScheduleFooterSpacing = () => <View style={{ height }} />;
