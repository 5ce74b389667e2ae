/*
 * Centres a loading indicator in the space its parent gives.
 */
import { View } from 'react-native';
import { Loading } from '../../kit/Loading';

export const PINWaiting = () => (
  <View style={{ flex: 1, alignItems: 'center', justifyContent: 'center' }}>
    <Loading />
  </View>
);
