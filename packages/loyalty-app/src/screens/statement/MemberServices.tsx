import { View } from 'react-native';
import { Separator } from '../../kit/Separator';
import { Text } from '../../kit/Text';
import { service } from '../home/memberServices';
import { ServiceList } from '../home/ServiceList';
import { useIsVisible, useOpenServices } from '../home/useIsVisible';

/** Ends the statement with what can be done with the points. */
export function MemberServices() {
  const isVisible = useIsVisible();
  if (useOpenServices(service).length === 0) return null;
  return (
    <View>
      <Separator big />
      <Text role="heading" aria-level={2} style={{ marginTop: 24, marginHorizontal: 16 }}>
        O que fazer com seus zolt
      </Text>
      <ServiceList serviceItems={service} serviceData={service} isVisible={isVisible} />
    </View>
  );
}
