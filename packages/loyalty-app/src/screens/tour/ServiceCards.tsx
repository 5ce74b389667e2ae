import { ScrollView } from 'react-native';
import { ServiceCard } from '../../kit/ServiceCard';
import { Text } from '../../kit/Text';
import { ValuePx } from '../../kit/theme';
import { service } from '../home/service';
import { Mock } from './Mock';

export const ServiceCards = () => (
  <Mock style={{ paddingLeft: ValuePx(16) }}>
    <Text style={{ marginBottom: 8 }}>Aqui você pode:</Text>
    <ScrollView horizontal showsHorizontalScrollIndicator={false} style={{ overflow: 'visible' }}>
      {service.map(({ name, icon, title, color }) => (
        <ServiceCard
          key={name}
          visible
          icon={icon}
          text={title}
          iconColor={color}
          style={{ marginRight: ValuePx(16) }}
        />
      ))}
    </ScrollView>
  </Mock>
);
