import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { ScrollView, View } from 'react-native';
import {
  BottomSheet,
  ButtonContainer,
  StyledText,
  TextContainer,
  WarnContainer,
} from '~/app/components/bottom-sheet';
import { Button } from '~/app/components/button';
import { useClosePage } from '~/app/core/navigation';
import type { PageProps } from '~/app/core/page';
import { Localized } from '~/app/core/texts';
import type { DetailsSheetParams } from './DetailsSheetParams';
import { IconMessage } from './IconMessage';
import { LeaveFlow } from './LeaveFlow';
import { scheduleEvents } from './scheduleEvents';

/** Explains a service, or holds a term to read. */
export function ScheduleBottomSheetWithWarning({
  route: { params },
}: PageProps<'ScheduleBottomSheetWithWarning'>) {
  return params?.title === undefined ? <LeaveFlow /> : <DetailsSheet {...params} />;
}

function DetailsSheet(params: DetailsSheetParams) {
  const { title, longDescription, warningText, analyticsScheduleType, fontSize, handleCloseBottomsheet } =
    params;
  useEffect(
    () => scheduleEvents.explanationShown(analyticsScheduleType, title),
    [analyticsScheduleType, title],
  );
  const navigation = useNavigation();
  // Also when the phone's back button closes it
  useEffect(
    () => navigation.addListener('beforeRemove', () => handleCloseBottomsheet?.()),
    [navigation, handleCloseBottomsheet],
  );
  const close = useClosePage();
  return (
    <BottomSheet title={title} centerTitle fromTerm={params.fromTerm} onClose={close}>
      <View style={{ paddingHorizontal: 16 }}>
        <ScrollView style={{ maxHeight: 300 }}>
          <TextContainer selfAlign={params.selfAlign} mgVertical={params.mgVertical}>
            <StyledText fontSize={fontSize}>{longDescription}</StyledText>
          </TextContainer>
          {warningText ? (
            <WarnContainer>
              <IconMessage bold icon="icon.custom.infoSchedule" type="regionWarning">
                {warningText}
              </IconMessage>
            </WarnContainer>
          ) : null}
        </ScrollView>
        <ButtonContainer hasMargin="5px 0px 16px">
          <Button.Bottomsheet
            expanded
            text={Localized.strings.schedule.dashboard.bottomSheet.buttonText}
            onTap={close}
          />
        </ButtonContainer>
      </View>
    </BottomSheet>
  );
}
