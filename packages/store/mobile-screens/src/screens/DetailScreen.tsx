import { Button } from '@zq-bc/design-system';
import { BrandText, Frame, type ScreenProps, useRefInject } from '@zq-bc/ports';
import type { Schedule } from '@zq-bc-store/business-impl/contracts';
import { StyleSheet, View } from 'react-native';
import { StoreSummary } from '../components/StoreSummary';

const days = [
  ['Segunda a sexta', 'mondayFriday'],
  ['Sábado', 'saturday'],
  ['Domingo', 'sunday'],
] as const;

function Hours({ schedule }: { schedule: NonNullable<Schedule> }) {
  return days.map(([label, day]) => {
    const [start, end] = [schedule[`${day}Start`], schedule[`${day}End`]];
    return (
      <View key={day} style={styles.day}>
        <BrandText isQuiet>{label}</BrandText>
        <BrandText>{start && end ? `${start.slice(0, 5)} às ${end.slice(0, 5)}` : 'Fechada'}</BrandText>
      </View>
    );
  });
}

/** One store: its hours, and the ways to reach it. */
export function DetailScreen({ route }: ScreenProps<'store/detail-screen'>) {
  const actions = useRefInject('StoreActions');
  const { store } = route.params;
  const { address, location, fullTime, schedule, priceRange, hasParking, popularPharmacy } = store;
  const phone = store.phones?.[0];
  const mobile = store.mobilePhone?.[0];
  return (
    <Frame>
      <StoreSummary store={store} />
      {address && <BrandText isQuiet>{`${address.district}, ${address.city} - ${address.state}`}</BrandText>}
      {popularPharmacy && <BrandText>Farmácia Popular</BrandText>}
      {hasParking && <BrandText>Estacionamento gratuito</BrandText>}
      <View style={styles.hours}>
        <BrandText isHeading>Horários</BrandText>
        {fullTime ? <BrandText>Aberta 24 horas</BrandText> : schedule && <Hours schedule={schedule} />}
      </View>
      {location && <Button fullWidth label="Como chegar" onPress={() => actions.showRoute(location)} />}
      {phone && (
        <Button
          fullWidth
          styleType="secondary"
          label={`Ligar ${phone}`}
          onPress={() => actions.call(phone)}
        />
      )}
      {mobile && (
        <Button fullWidth styleType="secondary" label="WhatsApp" onPress={() => actions.writeTo(mobile)} />
      )}
      {Boolean(priceRange) && (
        <Button
          fullWidth
          styleType="secondary"
          label="Folheto de ofertas"
          onPress={() => actions.showFlyer(priceRange ?? 0)}
        />
      )}
    </Frame>
  );
}

const styles = StyleSheet.create({
  hours: { gap: 4, marginVertical: 12 },
  day: { flexDirection: 'row', justifyContent: 'space-between' },
});
