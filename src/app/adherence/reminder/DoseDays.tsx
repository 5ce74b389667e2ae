import { Announced, Icon } from '@zq-bc/design-system';
import { clock, useNow } from '@zq-bc/ports';
import { findNextDay } from '@zq-bc-adherence/business-impl/rules';
import { View } from 'react-native';
import { SwitchCell } from '~/app/components/cell';
import { BodyBold, H3, InputCaptionError } from '~/app/components/typography';
import { Navigation } from '~/app/core/navigation';
import { Localized } from '~/app/core/texts';
import { styled } from '~/app/core/theme';
import { CardInformativeDoses } from '../components/CardInformativeDoses';
import { Chips } from '../components/Chips';
import { dayText } from '../components/dayText';
import { RadioSelectOption } from '../components/RadioSelectOption';
import { TextFieldWithoutKeyboard } from '../components/TextFieldWithoutKeyboard';
import type { FormProps } from './FormProps';
import {
  customDaysOptions,
  DaysIntervalOptions,
  DurationOptions,
  endsBeforeStart,
  planOf,
  type ReminderForm,
  withChip,
} from './reminderForm';

/** The first dose may be days away: today's is over, or the days are counted from an earlier start. */
function startText(form: ReminderForm, isEdit: boolean): string {
  const texts = Localized.strings.adherence.scheduleReminder;
  const day = findNextDay(planOf(form, isEdit));
  if (!day) return texts.noDoseLeft;
  return day === clock.today() ? texts.startToday : texts.startOn(dayText(day));
}

function DayInterval({ form, update, isEdit }: FormProps) {
  const texts = Localized.strings.adherence.scheduleReminder;
  const { chips, chipsSelected } = form;
  const start = useNow(() => startText(form, isEdit));
  const addChip = () =>
    Navigation.showOverlay('AddMoreChipsBottomSheet', {
      handleCreateNewInterval: days =>
        update(held => ({
          chips: withChip(held.chips, days),
          ...(!isEdit && Number(days) > 0 && { chipsSelected: String(Number(days)) }),
        })),
    });
  return (
    <>
      <BodyBold>{texts.intervalSelectDays}</BodyBold>
      <ChipRow>
        {chips.map(days => (
          <Chips
            key={days}
            contentText={days}
            selected={chipsSelected === days}
            onPress={() => update({ chipsSelected: days })}
          />
        ))}
        <Chips
          accessibilityRole="button"
          accessibilityLabel={texts.otherInterval}
          contentText={<Icon symbol="zqicon-plus" colorName="colorBackgroundBlack" />}
          onPress={addChip}
        />
      </ChipRow>
      {chipsSelected !== '' && (
        <CardInformativeDoses>
          {`${texts.chipsSelectedText} ${chipsSelected} ${texts.chipsSelectedDays(Number(chipsSelected))} ${start}`}
        </CardInformativeDoses>
      )}
    </>
  );
}

function WeekDays({ form: { selectedDays }, update }: FormProps) {
  const toggle = (day: string) =>
    update(held => ({
      selectedDays: held.selectedDays.includes(day)
        ? held.selectedDays.filter(other => other !== day)
        : [...held.selectedDays, day],
    }));
  return (
    <>
      <BodyBold>{Localized.strings.adherence.scheduleReminder.medicineTitle}</BodyBold>
      <ChipRow>
        {customDaysOptions.map(({ label, value }) => (
          <Chips
            key={value}
            contentText={label}
            selected={selectedDays.includes(value)}
            onPress={() => toggle(value)}
          />
        ))}
      </ChipRow>
    </>
  );
}

function Dates({ form, update, isEdit }: FormProps) {
  const texts = Localized.strings.adherence.scheduleReminder;
  const { initialDate, finalDate } = form;
  const pickStart = () =>
    Navigation.showOverlay('PickerDateBottomSheet', {
      title: texts.startDateTreatmentLabel,
      dateSelected: initialDate,
      isDateReminder: true,
      finalDateIsSelected: finalDate,
      isInitialDateSelector: true,
      handleSelectDate: day => update({ initialDate: day, isSelectInitialDate: true }),
    });
  const pickEnd = () =>
    Navigation.showOverlay('PickerDateBottomSheet', {
      title: texts.finalTreatmentText,
      dateSelected: (isEdit && finalDate) || clock.now(),
      isFinalDateSelector: true,
      handleSelectDate: day => update({ finalDate: day }),
    });
  return (
    <>
      <TextFieldWithoutKeyboard
        label={texts.startDateTreatmentLabel}
        leadingIcon="zqicon-calendar-month"
        value={dayText(initialDate)}
        onPress={pickStart}
      />
      <TextFieldWithoutKeyboard
        label={texts.endDateTreatmentLabel}
        leadingIcon="zqicon-calendar-month"
        value={dayText(finalDate)}
        onPress={pickEnd}
      />
      {endsBeforeStart(form) && (
        <Announced>
          <InputCaptionError>{texts.endBeforeStart}</InputCaptionError>
        </Announced>
      )}
    </>
  );
}

function Rebuy({ form, update }: FormProps) {
  const texts = Localized.strings.adherence.scheduleReminder;
  const { dateSendReminderRebuy, reminderRebuyRepetition } = form;
  const pickDate = () =>
    Navigation.showOverlay('PickerDateBottomSheet', {
      title: texts.sendDateReminder,
      dateSelected: dateSendReminderRebuy,
      isDateReminder: false,
      isDateReminderSelector: true,
      handleSelectDate: day => update({ dateSendReminderRebuy: day }),
    });
  const pickRepetition = () =>
    Navigation.showOverlay('RebuyIntervalBottomSheet', {
      title: texts.rebuyRepetition,
      defaultValue: reminderRebuyRepetition,
      handleSetRebuyRepetition: repetition => update({ reminderRebuyRepetition: repetition }),
    });
  return (
    <>
      <TextFieldWithoutKeyboard
        label={texts.sendDateReminder}
        leadingIcon="zqicon-calendar-month"
        value={dayText(dateSendReminderRebuy)}
        onPress={pickDate}
      />
      <TextFieldWithoutKeyboard
        isSelect
        label={texts.rebuyRepetition}
        value={reminderRebuyRepetition}
        onPress={pickRepetition}
      />
    </>
  );
}

/** The second step: on which days, for how long, and when to be reminded to buy again. */
export function DoseDays(props: FormProps) {
  const { form, update } = props;
  const texts = Localized.strings.adherence.scheduleReminder;
  return (
    <>
      <H3>{texts.daysTitle}</H3>
      <View role="radiogroup" accessibilityLabel={texts.daysTitle}>
        {DaysIntervalOptions().map(({ label, type }) => {
          const isSelected = form.intervalOfDays === type;
          return (
            <View key={type}>
              <RadioSelectOption
                label={label}
                value={type}
                selected={isSelected}
                onTap={() => update({ intervalOfDays: type })}
              />
              {isSelected && type !== 'RECURRENT' && (
                <Detail>{type === 'CUSTOM' ? <WeekDays {...props} /> : <DayInterval {...props} />}</Detail>
              )}
            </View>
          );
        })}
      </View>
      <H3>{texts.durationTitle}</H3>
      <View role="radiogroup" accessibilityLabel={texts.durationTitle}>
        {DurationOptions.map(({ label, type }) => (
          <RadioSelectOption
            key={type}
            label={label}
            value={type}
            selected={form.duration === type}
            onTap={() => update({ duration: type })}
          />
        ))}
      </View>
      {form.duration === 'START_AND_END_DEFINED' && <Dates {...props} />}
      {/* The cell has gutters of its own. */}
      <View style={{ marginHorizontal: -16 }}>
        <SwitchCell
          id="rebuy"
          title={texts.rebuySwitch}
          value={form.hasRebuy}
          onSwitchChange={(_, hasRebuy) => update({ hasRebuy })}
        />
      </View>
      {form.hasRebuy && <Rebuy {...props} />}
    </>
  );
}

const Detail = styled(View)({ gap: 12, paddingVertical: 12 });
const ChipRow = styled(View)({ flexDirection: 'row', flexWrap: 'wrap', gap: 8 });
