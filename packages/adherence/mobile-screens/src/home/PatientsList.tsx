import { Button, Icon } from '@zq-bc/design-system';
import { BrandText, Illustration, Loaded, useRefInject } from '@zq-bc/ports';
import type { Patient, PatientsState } from '@zq-bc-adherence/business-impl/contracts';
import { StyleSheet, View } from 'react-native';
import { PeopleHeader } from '../people/PeopleScreen';
import { SharedCares } from '../people/SharedCares';
import { dayText } from '../widgets/DatePickerField';
import { toLoad } from '../widgets/toLoad';

/** The first of the days on which a medicine is to be bought again. */
function getNextDateToRebuy(patients: readonly Patient[]): string | undefined {
  const medicines = patients.flatMap(({ cares_info }) =>
    cares_info.flatMap(care => care.member_medications_info),
  );
  return medicines.flatMap(({ repurchase_date }) => repurchase_date ?? []).sort()[0];
}

function NextDate({ day }: { day: string }) {
  const [, month, date] = day.split('-');
  return (
    <View style={styles.row}>
      <Icon symbol="zqicon-calendar-month" size="medium" colorName="colorContent500" />
      <BrandText
        accessibilityLabel={`A próxima data de compra de medicamento será em ${date} de ${month}.`}
        testID="rot_text_proximadata"
      >
        {`Próxima data: ${dayText(day)}`}
      </BrandText>
    </View>
  );
}

const EMPTY = 'Não há apoio cadastrado.';

interface PatientsListProps extends PatientsState {
  goToViewAllPatients: () => void;
  onRetry: () => void;
}

/** Those whose medicines the customer looks after, with what is to be bought next. */
export function PatientsList({ patients, goToViewAllPatients, onRetry, ...told }: PatientsListProps) {
  const navigator = useRefInject('Navigator');
  const total = patients?.total_member_supported ?? 0;
  const people = patients?.supported_repurchases_info ?? [];
  const nextDate = getNextDateToRebuy(people);
  const empty = (
    <View style={styles.empty} testID="ID_container_tratamentos">
      <View
        role="img"
        accessibilityLabel={`Ilustração de silhuetas de diversas pessoas acompanhada pelo texto: ${EMPTY}`}
        testID="rot_image_pessoasqueapoio"
      >
        <Illustration symbol="zqicon-people" />
      </View>
      <BrandText isStrong>{EMPTY}</BrandText>
    </View>
  );
  return (
    <View style={styles.section}>
      <PeopleHeader title="Pessoas que apoio" total={total} />
      {nextDate && <NextDate day={nextDate} />}
      <Loaded load={toLoad(people, told, onRetry)} empty={empty}>
        {shown =>
          shown.map(patient => (
            <View key={patient.member_caregiver_id} style={styles.section}>
              {patient.member_name ? (
                <BrandText
                  isHeading
                  accessibilityLabel={`Paciente ${patient.member_name}`}
                  testID={`rot_text_${patient.member_name}`}
                >
                  {patient.member_name}
                </BrandText>
              ) : null}
              <SharedCares
                cares={patient.cares_info}
                onPress={() => navigator.navigate('adherence/patient-details-adherence', { patient })}
              />
            </View>
          ))
        }
      </Loaded>
      {total > 0 && (
        <Button
          fullWidth
          styleType="ghost"
          label="Ver todos que apoio"
          accessibilityLabel="Ver todos que apoio."
          testID="rot_btn_all_apo"
          onPress={goToViewAllPatients}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  section: { gap: 16 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  empty: { alignItems: 'center', gap: 16, paddingVertical: 16 },
});
