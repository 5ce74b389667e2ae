import { Button } from '@zq-bc/design-system';
import type { NextDose } from '@zq-bc-adherence/business-impl/contracts';
import { waitText } from '@zq-bc-adherence/business-impl/rules';
import { View, type ViewProps } from 'react-native';
import { Touchable } from '~/app/components/touchable';
import { BodyBold } from '~/app/components/typography';
import { Localized } from '~/app/core/texts';
import { dosesText } from '../components/dosesText';
import { MedicineDetail, MedicineFrame, MedicineRow } from '../components/MedCardReminder';

interface MedCardProps extends ViewProps {
  title?: string;
  subtitle?: string | null;
  /** Missing when none is left */
  next?: NextDose<number>;
  now: Date;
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
  next,
  now,
  buttonRegister,
  pressableTreatment,
  pressAddScheduleReminder,
  ...frame
}: MedCardProps) {
  const { homeAdherence, bottomSheets } = Localized.strings.adherence;
  const { buttonRegisterReminder } = bottomSheets.addedMedication;
  return (
    <MedicineFrame testID="med_card_test" {...frame}>
      <Touchable testID="open_details_treatment" onPress={pressableTreatment}>
        <MedicineRow title={title}>
          <MedicineDetail>{subtitle ?? ''}</MedicineDetail>
        </MedicineRow>
        {!buttonRegister && next && (
          <View
            style={{
              flexDirection: 'row',
              flexWrap: 'wrap',
              justifyContent: 'space-between',
              gap: 8,
              paddingTop: 16,
            }}
          >
            <BodyBold>{`${homeAdherence.take} ${dosesText(next.dose)}`}</BodyBold>
            <BodyBold>{`${homeAdherence.in} ${waitText(next.at, now)}`}</BodyBold>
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
