import { Button } from '@zq-bc/design-system';
import { useSubmission } from '@zq-bc/ports';
import { useState } from 'react';
import { View } from 'react-native';
import { Container } from '~/app/core/container';
import { useClosePage } from '~/app/core/navigation';
import type { PageProps } from '~/app/core/page';
import { Localized } from '~/app/core/texts';
import { AdherencePage } from '../components/AdherencePage';
import { TopNavigator } from '../components/TopNavigator';
import { CareChoice } from '../registration/CareChoice';
import { AdherenceProvider } from '../state/AdherenceProvider';
import type { Care } from '../state/AdherenceState';

/** Changes why a medicine is taken. */
export function MotivationMedicationEdit({ route: { params } }: PageProps<'MotivationMedicationEdit'>) {
  const [care, setCare] = useState<Care | null>(null);
  const [loading, submit] = useSubmission();
  const closePage = useClosePage();
  const change = () => {
    if (!params) return;
    void submit(() => Container.get(AdherenceProvider).updateMedication(params.member_medication_id));
  };
  return (
    <AdherencePage>
      <TopNavigator goBack title={Localized.strings.adherence.detailsAdherenceTreatment.changeMotive} />
      <CareChoice selected={care} onSelect={setCare} onCancel={closePage}>
        <View style={{ flexDirection: 'row', gap: 16 }}>
          <Button styleType="ghost" label={Localized.strings.general.cancel} onPress={closePage} />
          <View style={{ flex: 1 }}>
            <Button
              fullWidth
              styleType="conversion"
              label={Localized.strings.adherence.detailsAdherenceTreatment.changeMotive}
              disabled={!care}
              loading={loading}
              onPress={change}
            />
          </View>
        </View>
      </CareChoice>
    </AdherencePage>
  );
}
