import { BRAND_TOKENS } from '@zq-bc/design-system';
import { Platform, View } from 'react-native';
import { Localized } from '~/app/core/texts';
import { styled } from '~/app/core/theme';
import { AssetImage } from '../asset-image';
import { styledText } from '../typography';
import { formatDate, useCountDownTimer } from './useCountDownTimer';

interface CountDownTimerProps {
  date: string;
  /** Stands alone and with a title; else it is the foot of what stands over it. */
  showOnlyCountDown?: boolean;
  hideTitle?: boolean;
  onFinished?: () => void;
}

const twoDigits = (value: number) => String(value).padStart(2, '0');

/** How long a flash offer still lasts. */
export function CountDownTimer({
  date,
  showOnlyCountDown = false,
  hideTitle,
  onFinished,
}: CountDownTimerProps) {
  const left = useCountDownTimer({ date: formatDate(date), onFinished });
  const { title, itEnded, endsIn, progressEstimateText } = Localized.strings.flashOffer;
  const time = progressEstimateText(
    twoDigits(left.totalyHours),
    twoDigits(left.minutes),
    twoDigits(left.seconds),
  );
  return (
    <View>
      {showOnlyCountDown && !hideTitle && <Title role="heading">{title}</Title>}
      <Bar isAlone={showOnlyCountDown}>
        <Count isAlone={showOnlyCountDown}>
          <AssetImage value="icon.custom.timer_icon" size="xsmall" />
          <Label>{left.expired ? itEnded : endsIn}</Label>
          {!left.expired && <Time>{time}</Time>}
        </Count>
        {showOnlyCountDown && (
          <Lightning>
            <AssetImage value="icon.custom.lightning_icon" size="small" />
          </Lightning>
        )}
      </Bar>
    </View>
  );
}

interface Look {
  isAlone: boolean;
}

const Title = styledText('large', 'bold', ({ color }) => ({ marginBottom: 26, color: color.black }));

const Bar = styled(View)<Look>((_theme, { isAlone }) => ({
  flexDirection: 'row',
  overflow: 'hidden',
  ...(isAlone && { marginBottom: 16, borderRadius: 4 }),
}));

const Count = styled(View)<Look>((theme, { isAlone }) => ({
  flexGrow: 1,
  flexShrink: 1,
  flexDirection: 'row',
  flexWrap: 'wrap',
  alignItems: 'center',
  alignContent: 'center',
  columnGap: theme.spacing.small,
  minHeight: 40,
  paddingVertical: theme.spacing.xSmall,
  paddingHorizontal: theme.spacing.medium,
  borderBottomLeftRadius: isAlone ? 0 : 4,
  borderBottomRightRadius: isAlone ? 0 : 4,
  backgroundColor: theme.color.brand.pure,
}));

const Label = styledText('small', 'bold', ({ color }) => ({ color: color.white }));

const Time = styled(Label)({ fontSize: 16, fontVariant: ['tabular-nums'] });

const side = Platform.OS === 'ios' ? 60 : 64;
const Lightning = styled(View)({
  width: side,
  height: side,
  alignItems: 'center',
  justifyContent: 'center',
  backgroundColor: BRAND_TOKENS.colorTagRed100,
});
