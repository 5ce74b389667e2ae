import { CardShape, Link } from '@zq-bc/design-system';
import { BrandText, formatDateTimeToCard } from '@zq-bc/ports';
import { formatCity, type HealthHubAppointment } from '@zq-bc-healthhub/business-impl/contracts';
import { StyleSheet, View } from 'react-native';

interface AppointmentCardProps {
  appointment: HealthHubAppointment;
  onPress: () => void;
}

/** A booking in short. */
export const AppointmentCard = ({ appointment, onPress }: AppointmentCardProps) => {
  const { serviceName, scheduleDate, scheduleHour, scheduleCustomerName, subsidiary } = appointment;
  const lines = [scheduleCustomerName, subsidiary?.name, formatCity(subsidiary?.address)];
  return (
    <CardShape type="outlined">
      <View style={styles.content}>
        <BrandText isHeading>{serviceName}</BrandText>
        <BrandText size={14}>{formatDateTimeToCard(scheduleDate, scheduleHour)}</BrandText>
        {lines.filter(Boolean).map(line => (
          <BrandText key={line} isQuiet size={14}>
            {line}
          </BrandText>
        ))}
        <View style={styles.link}>
          <Link
            text="Ver detalhes"
            accessibilityLabel={`Ver detalhes: ${[serviceName, scheduleCustomerName].filter(Boolean).join(', ')}`}
            onPress={onPress}
          />
        </View>
      </View>
    </CardShape>
  );
};

const styles = StyleSheet.create({
  content: { alignSelf: 'stretch', alignItems: 'flex-start', gap: 4, padding: 16 },
  link: { marginBottom: -8 },
});
