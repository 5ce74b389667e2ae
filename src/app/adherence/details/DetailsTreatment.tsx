import { Announced, Button } from '@zq-bc/design-system';
import { useSubmission } from '@zq-bc/ports';
import { type ReactNode, useState } from 'react';
import { View } from 'react-native';
import { Scroll } from '~/app/components/layout';
import { Body, BodyBold } from '~/app/components/typography';
import { Container } from '~/app/core/container';
import { Navigation } from '~/app/core/navigation';
import { type PageProps, useFocusEffect } from '~/app/core/page';
import { useContainer } from '~/app/core/StateContainer';
import { Localized } from '~/app/core/texts';
import { styled } from '~/app/core/theme';
import { treatmentEvents } from '../analytics';
import { AdherenceModal } from '../components/AdherenceModal';
import { AdherencePage } from '../components/AdherencePage';
import { dayText } from '../components/dayText';
import { MedCardReminder } from '../components/MedCardReminder';
import { TopNavigator } from '../components/TopNavigator';
import { isReminded, toEditParams } from '../reminder/readReminder';
import { AdherenceProvider } from '../state/AdherenceProvider';
import type { AdherenceState, MemberMedication } from '../state/AdherenceState';
import { leadHome } from '../state/leadHome';
import { labelOfRepetition } from '../state/repetitions';
import { hasRebuyReminder, removeReminders } from './removeReminders';
import { scheduleTexts } from './scheduleTexts';

const Part = ({ title, lines, children }: { title: string; lines: string[]; children?: ReactNode }) => (
  <Block>
    <BodyBold>{title}</BodyBold>
    {lines.map(line => (
      <Body key={line}>{line}</Body>
    ))}
    {children && <View style={{ marginLeft: -16 }}>{children}</View>}
  </Block>
);

function editReminder(item: MemberMedication): void {
  if (isReminded(item)) Navigation.push('ScheduleReminderEdit', toEditParams(item));
}

function removeTreatment({ member_medication_id }: MemberMedication): Promise<AdherenceState> {
  treatmentEvents.DetailsTreatment();
  return Container.get(AdherenceProvider).removeTreatment(member_medication_id);
}

type Removal = 'reminders' | 'treatment';

/** Asks first, and leads home once it is done. */
function RemovalModal({ item, what, close }: { item: MemberMedication; what: Removal; close: () => void }) {
  const [loading, submit] = useSubmission();
  const texts = Localized.strings.adherence.detailsAdherenceTreatment;
  const isTreatment = what === 'treatment';
  const modal = isTreatment ? texts.treatmentModal : texts.reminderModal;
  const remove = async () => {
    const isPageOpen = Navigation.watchTop();
    const { homeGoBack } = await (isTreatment ? removeTreatment(item) : removeReminders(item));
    close();
    if (homeGoBack) leadHome(Container.get(AdherenceProvider), isPageOpen);
  };
  return (
    <AdherenceModal
      adherenceRemove={isTreatment}
      headerTitle={isTreatment ? texts.removeTreatment : texts.removeReminder}
      title={modal.title}
      description={modal.description}
      buttonRemoveText={modal.confirm}
      loading={loading}
      remove={() => void submit(remove)}
      closeModal={close}
    />
  );
}

function Details({ item }: { item: MemberMedication }) {
  const texts = Localized.strings.adherence.detailsAdherenceTreatment;
  const [removal, setRemoval] = useState<Removal>();
  const { medication_info, care_info, schedule_info, repurchase_date, member_medication_id } = item;
  const rebuyLines = [dayText(repurchase_date ?? ''), labelOfRepetition(item.repurchase_frequency_type)];
  return (
    <>
      <Scroll contentContainerStyle={{ gap: 16, padding: 16 }}>
        <MedCardReminder title={medication_info.medication_name} laboratory={medication_info.dosage ?? ''} />
        <Part title={texts.motive} lines={[care_info.name]}>
          <Button
            styleType="ghost"
            label={texts.changeMotive}
            onPress={() => Navigation.push('MotivationMedicationEdit', { member_medication_id })}
          />
        </Part>
        <Part
          title={texts.reminder}
          lines={schedule_info ? scheduleTexts(schedule_info) : [texts.noReminder]}
        >
          {schedule_info && (
            <Button styleType="ghost" label={texts.editReminder} onPress={() => editReminder(item)} />
          )}
        </Part>
        {hasRebuyReminder(item) && <Part title={texts.rebuy} lines={rebuyLines.filter(Boolean)} />}
        <View style={{ gap: 8 }}>
          {(schedule_info || hasRebuyReminder(item)) && (
            <Button
              fullWidth
              styleType="secondary"
              label={texts.removeReminder}
              onPress={() => setRemoval('reminders')}
            />
          )}
          <Button
            fullWidth
            styleType="conversion-ghost"
            label={texts.removeTreatment}
            iconName="zqicon-delete"
            onPress={() => setRemoval('treatment')}
          />
        </View>
      </Scroll>
      {removal && <RemovalModal item={item} what={removal} close={() => setRemoval(undefined)} />}
    </>
  );
}

/** One medicine of the customer's, with its reminders. */
export function DetailsTreatment({ route: { params } }: PageProps<'DetailsTreatment'>) {
  const given = params?.itemContent;
  // What was handed on is the first picture, until the programme knows better.
  const held = useContainer(AdherenceProvider, state =>
    state.memberMedications.find(other => other.member_medication_id === given?.member_medication_id),
  );
  const isKnown = useContainer(AdherenceProvider, state => state.knowsMedications);
  const item = held ?? (isKnown ? undefined : given);
  const { headerTitle, gone } = Localized.strings.adherence.detailsAdherenceTreatment;
  // Another phone may have changed or removed it.
  useFocusEffect(() => void Container.get(AdherenceProvider).memberMedication());
  return (
    <AdherencePage>
      <TopNavigator goBack title={headerTitle} />
      {item && <Details key={item.member_medication_id} item={item} />}
      {given && !item && (
        <Announced>
          <Body center style={{ padding: 24 }}>
            {gone}
          </Body>
        </Announced>
      )}
    </AdherencePage>
  );
}

const Block = styled(View)(({ border, redesignTheme }) => ({
  alignItems: 'flex-start',
  gap: 4,
  padding: 16,
  borderRadius: border.radiusMedium,
  backgroundColor: redesignTheme.color.background.shade100,
}));
