import { Button } from '@zq-bc/design-system';
import { useNow } from '@zq-bc/ports';
import { waitText } from '@zq-bc-adherence/business-impl/rules';
import { View, type ViewProps } from 'react-native';
import { Touchable } from '~/app/components/touchable';
import { BodyBold } from '~/app/components/typography';
import { Localized } from '~/app/core/texts';
import { dosesText } from '../components/dosesText';
import { MedicineDetail, MedicineFrame, MedicineRow } from '../components/MedCardReminder';
import type { StoredSchedule } from '../state/AdherenceState';
import { nextDoseOf } from '../state/nextDoseOf';

interface MedCardProps extends ViewProps {
  title?: string;
  subtitle?: string | null;
  schedule: StoredSchedule | null;
  shadow?: boolean;
  /** There is no dose reminder yet. */
  buttonRegister?: boolean;
  pressableTreatment: () => void;
  pressAddScheduleReminder: () => void;
}

/** A medicine on the programme's home, with its next dose or the way to a reminder. */
export function MedCard({
  title,
  subtitle,
  schedule,
  buttonRegister,
  pressableTreatment,
  pressAddScheduleReminder,
  ...frame
}: MedCardProps) {
  const { homeAdherence, bottomSheets } = Localized.strings.adherence;
  const { buttonRegisterReminder } = bottomSheets.addedMedication;
  const dose = useNow(() => nextDoseOf(schedule)?.dose);
  const wait = useNow(() => {
    const next = nextDoseOf(schedule);
    return next && waitText(next.at);
  });
  return (
    <MedicineFrame testID="med_card_test" {...frame}>
      <Touchable testID="open_details_treatment" onPress={pressableTreatment}>
        <MedicineRow title={title}>
          <MedicineDetail>{subtitle ?? ''}</MedicineDetail>
        </MedicineRow>
        {!buttonRegister && wait && dose !== undefined && (
          <View
            style={{
              flexDirection: 'row',
              flexWrap: 'wrap',
              justifyContent: 'space-between',
              gap: 8,
              paddingTop: 16,
            }}
          >
            <BodyBold>{`${homeAdherence.take} ${dosesText(dose)}`}</BodyBold>
            <BodyBold>{`${homeAdherence.in} ${wait}`}</BodyBold>
          </View>
        )}
      </Touchable>
      {buttonRegister && (
        <View style={{ paddingTop: 24 }}>
          <Button
            fullWidth
            styleType="secondary"
            label={buttonRegisterReminder}
            accessibilityLabel={[buttonRegisterReminder, title].filter(Boolean).join(': ')}
            iconName="zqicon-notification"
            testID="button_add_schedule_reminder"
            onPress={pressAddScheduleReminder}
          />
        </View>
      )}
    </MedicineFrame>
  );
}
