import { Button } from '@zq-bc/design-system';
import { Loaded, Message, useRefInject } from '@zq-bc/ports';
import type { HomeAdherenceState } from '@zq-bc-adherence/business-impl/contracts';
import { StyleSheet, View } from 'react-native';
import { toLoad } from '../components/toLoad';
import { useEvents } from '../components/useEvents';
import { TreatmentItem } from '../treatments/TreatmentItem';
import { TreatmentsHeader } from '../treatments/TreatmentsHeader';

/** What the customer takes next, and the ways to all treatments and to a new one. */
export function Treatments({ treatment, onRetry, ...told }: HomeAdherenceState & { onRetry: () => void }) {
  const controller = useRefInject('HomeAdherenceController');
  const send = useEvents('Home');
  const { treatments, active_medications: total, is_first_medication: isFirst } = treatment;
  const add = () => {
    send('AddNewMedication');
    // Who gets the customer's data is said once too often rather than never.
    if (isFirst || total === 0) controller.goToOneClick();
    else controller.goToRegisterTreatment();
  };
  const seeAll = () => {
    send('ViewAllTreatments');
    controller.goToAllTreatments();
  };
  const empty = (
    <Message
      symbol="zqicon-pill"
      text={
        total > 0
          ? 'Não há mais doses para tomar hoje.'
          : 'Cadastre seus medicamentos e receba um lembrete na hora de cada dose.'
      }
    />
  );
  return (
    <View style={styles.section}>
      <TreatmentsHeader total={total} />
      <Loaded load={toLoad(treatments, told, onRetry)} empty={empty}>
        {items =>
          items.map(item => (
            <TreatmentItem
              key={item.id}
              treatment={item}
              handlePress={(...medication) => controller.goToTreatmentDetail(...medication)}
              handlePressRegister={id => controller.goToAddMedication(id)}
              goToReminderRegister={(...medication) => controller.goToReminderRegister(...medication)}
            />
          ))
        }
      </Loaded>
      <Button
        fullWidth
        label="Adicionar tratamento"
        iconName="zqicon-plus"
        testID="rot_btn_add_trat"
        onPress={add}
      />
      <Button
        fullWidth
        styleType="ghost"
        label="Ver todos os meus tratamentos"
        testID="rot_btn_all_trat"
        onPress={seeAll}
      />
    </View>
  );
}

const styles = StyleSheet.create({ section: { gap: 16 } });
