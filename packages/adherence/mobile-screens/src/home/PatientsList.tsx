import { Button, Icon } from '@zq-bc/design-system';
import { BrandText, Illustration, Loaded, useRefInject } from '@zq-bc/ports';
import type { Patient, PatientsState } from '@zq-bc-adherence/business-impl/contracts';
import { StyleSheet, View } from 'react-native';
import { Box } from '../components/Box';
import { dayText } from '../components/DatePickerField';
import { EmptyState } from '../components/EmptyState';
import { toLoad } from '../components/toLoad';
import { SharedCares } from '../people/SharedCares';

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
    <Box row aCenter gap={8}>
      <Icon symbol="zqicon-calendar-month" size="medium" colorName="colorContent500" />
      <BrandText
        accessibilityLabel={`A próxima data de compra de medicamento será em ${date} de ${month}.`}
        testID="rot_text_proximadata"
      >
        {`Próxima data: ${dayText(day)}`}
      </BrandText>
    </Box>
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
    <EmptyState
      text={EMPTY}
      testID="ID_container_tratamentos"
      image={
        <View
          role="img"
          accessibilityLabel={`Ilustração de silhuetas de diversas pessoas acompanhada pelo texto: ${EMPTY}`}
          testID="rot_image_pessoasqueapoio"
        >
          <Illustration symbol="zqicon-people" />
        </View>
      }
    />
  );
  return (
    <View style={styles.section}>
      <BrandText
        isHeading
        size={18}
        accessibilityLabel={total > 0 ? `Pessoas que apoio: total de ${total}.` : 'Pessoas que apoio'}
        testID="rot_subtitle_pessoasqueapoio"
      >
        {total > 0 ? `Pessoas que apoio (${total})` : 'Pessoas que apoio'}
      </BrandText>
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
});
