import type { ReactNode } from 'react';
import { View } from 'react-native';
import { AssetImage } from '~/app/components/asset-image';
import { Button } from '~/app/components/button';
import { styledText } from '~/app/components/typography';
import { Localized } from '~/app/core/texts';
import { hues, styled, ThemeFlavor, useTheme } from '~/app/core/theme';
import { AlmostBold } from './homeStyles';
import type { MissionsStatus } from './missions';

interface ButtonMissionProps {
  status: MissionsStatus;
  /** Until the missions end. */
  days: number;
  month: string;
  loading: boolean;
  onPress: () => void;
  testID?: string;
}

const TimeLeft = ({ children }: { children: ReactNode }) => (
  <TimeFinishMission>
    <AssetImage value="image.custom.zolt.iconTimeMission" height={20} fixedWidth />
    <TimeFinishMissionText>{children}</TimeFinishMissionText>
  </TimeFinishMission>
);

/** Starts the month's missions, and then tells how long they last or when the next ones come. */
export function ButtonMission({ status, days, month, loading, onPress, ...tag }: ButtonMissionProps) {
  const { theme, color } = useTheme();
  const texts = Localized.strings.zolt.home_zolt;
  if (status === 'disabled') {
    const { secondary, accessory } = color.zolt.highlight;
    const ground = theme === ThemeFlavor.CALMITOV ? secondary : accessory;
    return (
      <ContainerStatusMission>
        <Button.Primary
          {...tag}
          expanded
          text={`${texts.startMissionOf} ${month}`}
          loading={loading}
          style={{ borderRadius: 4, borderColor: ground, backgroundColor: ground }}
          onTap={onPress}
        />
      </ContainerStatusMission>
    );
  }
  if (status === 'concluded') {
    return (
      <TimeLeft>
        {`${texts.newsMissionsIn}${days > 0 ? ' em' : ''}`}
        <AlmostBold>{` ${Localized.strings.zolt.missionsIn(days)}`}</AlmostBold>
      </TimeLeft>
    );
  }
  if (days === 0) {
    const [first, second] = texts.endsToday;
    return (
      <TimeLeft>
        <AlmostBold>{first}</AlmostBold>
        {` ${second}`}
      </TimeLeft>
    );
  }
  const form = days === 1 ? 0 : 1;
  return (
    <TimeLeft>
      {texts.missing[form]}
      <AlmostBold>{` ${days} ${texts.days[form]} `}</AlmostBold>
      {texts.toCompleteMissions}
    </TimeLeft>
  );
}

const ContainerStatusMission = styled(View)({ marginHorizontal: 14, marginTop: 7, borderRadius: 8 });
const TimeFinishMission = styled(View)(({ spacing }) => ({
  flexDirection: 'row',
  alignItems: 'center',
  gap: spacing.small,
  marginHorizontal: 14,
  marginTop: 7,
  padding: spacing.regular,
  borderRadius: spacing.small,
  backgroundColor: hues.note,
}));
const TimeFinishMissionText = styledText('small', 'regular', { flex: 1, color: hues.softInk });
