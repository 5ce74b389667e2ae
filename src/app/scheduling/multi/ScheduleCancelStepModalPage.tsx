import { TitleFocus } from '@zq-bc/design-system';
import { View } from 'react-native';
import { BottomSheet } from '~/app/components/bottom-sheet';
import { Button } from '~/app/components/button';
import { DividerGray, VSeparator } from '~/app/components/layout';
import { Body, BodyBold, H2 } from '~/app/components/typography';
import { Container } from '~/app/core/container';
import { useClosePage } from '~/app/core/navigation';
import type { PageProps } from '~/app/core/page';
import { ScheduleProvider } from '../state/ScheduleProvider';

/** Asks whether the booking is really to be given up. */
export function ScheduleCancelStepModalPage({ route: { params } }: PageProps<'ScheduleCancelStepModalPage'>) {
  const provider = Container.get(ScheduleProvider);
  const texts = provider.getScheduleStrings.components.scheduleCancelStep;
  const close = useClosePage();
  const giveUp = () => {
    params?.onExitSchedule?.();
    provider.navigationToDashboard();
  };
  return (
    <BottomSheet onClose={close}>
      <View style={{ padding: 24 }}>
        <TitleFocus>
          <H2 center>{texts.giveUpscheduling}</H2>
        </TitleFocus>
        <VSeparator />
        <DividerGray />
        <VSeparator />
        <BodyBold center>{texts.descriptionPartOne}</BodyBold>
        <Body center>{texts.descriptionPartTwo}</Body>
        <VSeparator height={24} />
        <Button.AlertOutline expanded text={texts.giveUpBack} onTap={giveUp} />
        <VSeparator small />
        <Button.Pure expanded text={texts.continueScheduling} onTap={close} />
      </View>
    </BottomSheet>
  );
}
