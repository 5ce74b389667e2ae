import { useNow } from '@zq-bc/ports';
import { View } from 'react-native';
import { Spared } from '~/app/components/lazy-section';
import { Shimmer } from '~/app/components/shimmer';
import { addTestId } from '~/app/core/format';
import { Localized } from '~/app/core/texts';
import { styled } from '~/app/core/theme';
import { ButtonMission } from './ButtonMission';
import { CardMissions } from './CardMissions';
import { ZoltTitle } from './homeStyles';
import { findMonthName, type Mission, type Missions, statusOf } from './missions';
import { PartFailed } from './PartFailed';
import { ZoltWarning } from './ZoltWarning';

interface HomeCardMissionsProps {
  isLoading: boolean;
  isError: boolean;
  data: readonly Mission[];
  info?: Missions['zoltMissionInfo'];
  /** The request to start the missions is on its way. */
  loadingButton: boolean;
  onPressStartMission: (ids: number[]) => void;
  onPressError: () => void;
}

/** The month's missions: points for what a member buys, one mission after the other. */
export function HomeCardMissions({ isLoading, isError, data, info, ...props }: HomeCardMissionsProps) {
  const texts = Localized.strings.zolt.home_zolt;
  const month = useNow(findMonthName);
  const content = () => (
    <>
      <ButtonMission
        {...addTestId(Localized.strings.automationTestId.zolt.buttonZoltMissionMonth)}
        status={statusOf(info?.isStarted, data)}
        days={info?.daysToEnd ?? 0}
        month={month}
        loading={props.loadingButton}
        onPress={() => props.onPressStartMission(data.map(({ id }) => id))}
      />
      <CardList>
        {data.map((mission, index) => (
          <Spared key={mission.id}>
            <CardMissions
              index={index + 1}
              month={month}
              status={mission.status}
              points={mission.amountPoints ?? 0}
              value={mission.purchaseValue ?? 0}
              remainingAmount={mission.remainingAmount ?? 0}
              percent={mission.percent ?? 0}
            />
          </Spared>
        ))}
      </CardList>
      <ZoltWarning>{texts.missionWarn}</ZoltWarning>
    </>
  );
  return (
    <View>
      <ZoltTitle>{texts.missionsMonth}</ZoltTitle>
      {isLoading ? (
        <Shimmer style={{ alignItems: 'flex-start', gap: 8, padding: 16 }}>
          <Shimmer.Text width="50%" />
          <Shimmer.Text width="60%" />
          <Shimmer.Text width="90%" />
        </Shimmer>
      ) : isError ? (
        <PartFailed text={texts.missionsFailed} onRetry={props.onPressError} />
      ) : (
        content()
      )}
    </View>
  );
}

const CardList = styled(View)(({ spacing }) => ({ gap: spacing.regular, padding: spacing.gutter }));
