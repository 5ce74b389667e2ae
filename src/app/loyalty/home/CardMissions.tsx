import { BRAND_TOKENS } from '@zq-bc/design-system';
import { View } from 'react-native';
import { Progress } from '~/app/components/progress';
import { styledText } from '~/app/components/typography';
import { formatMoney } from '~/app/core/format';
import { Localized } from '~/app/core/texts';
import { type AppTheme, styled } from '~/app/core/theme';
import { AlmostBold, MediumBold } from './homeStyles';

interface CardMissionsProps {
  /** "disabled", "enabled" or "concluded". */
  status?: string | null;
  /** From 1. */
  index: number;
  points: number;
  /** What the mission asks to spend, in reais. */
  value: number;
  remainingAmount: number;
  percent: number;
  month: string;
}

const DONE = BRAND_TOKENS.colorFeedbackPositivePure;

function SubTitle({ status, index, value, remainingAmount }: CardMissionsProps) {
  const texts = Localized.strings.zolt.card_missions;
  const joiner = index === 2 ? ' + ' : ' ';
  const [[before, after] = [], amount] =
    status === 'concluded'
      ? [texts.cardSubTitleConcluded, joiner + formatMoney(value)]
      : status === 'disabled'
        ? [texts.cardSubTitle, joiner + formatMoney(value)]
        : status === 'enabled'
          ? [texts.cardSubTitleEnabled, ` ${formatMoney(remainingAmount)}`]
          : [];
  if (!amount) return null;
  return (
    <CardSubTitle>
      {before}
      <AlmostBold>{amount}</AlmostBold>
      {` ${after}`}
    </CardSubTitle>
  );
}

function Standing({ status, index, percent, month }: CardMissionsProps) {
  const texts = Localized.strings.zolt.card_missions;
  if (status === 'concluded') return <CardInfo style={{ color: DONE }}>{texts.missionAccomplished}</CardInfo>;
  if (status === 'disabled') {
    const info = index === 1 ? `${texts.startMissionMonth} ${month}` : texts.completePreviousMission;
    return <CardInfo>{info}</CardInfo>;
  }
  if (status !== 'enabled') return null;
  const shown = Math.min(percent, 100);
  return (
    <ProgressSection>
      <View style={{ flex: 1 }}>
        <Progress max={100} current={shown} height={8} color={DONE} />
      </View>
      <ProgressText>{`${shown}%`}</ProgressText>
    </ProgressSection>
  );
}

/** One of the month's missions, and how far the member has come with it. */
export function CardMissions(props: CardMissionsProps) {
  const { status, index, points } = props;
  const { cardTitle, cardTitleConcluded } = Localized.strings.zolt.card_missions;
  const [before, after] = status === 'concluded' ? cardTitleConcluded : cardTitle;
  return (
    <Card status={status}>
      <Row>
        <CountFlag status={status}>
          <TextFlag>{index}</TextFlag>
        </CountFlag>
        <SectionText>
          <CardTitle>
            <MediumBold>{before}</MediumBold>
            {`${index === 2 ? ' + ' : ' '}${points} ${after}`}
          </CardTitle>
          <SubTitle {...props} />
        </SectionText>
      </Row>
      <Standing {...props} />
    </Card>
  );
}

interface Look {
  status?: string | null;
}

/** Of a mission by its status; one that isn't open yet stays grey. */
function accentOf({ color }: AppTheme, { status }: Look): string {
  if (status === 'concluded') return DONE;
  return status === 'enabled' ? color.zolt.highlight.primary : color.gray;
}

const Card = styled(View)<Look>((theme, look) => ({
  gap: theme.spacing.regular,
  padding: theme.spacing.medium,
  borderRadius: 8,
  borderLeftWidth: 4,
  borderLeftColor: accentOf(theme, look),
  backgroundColor: theme.color.white,
  ...theme.cssShadow.default.both,
}));
const Row = styled(View)(({ spacing }) => ({ flexDirection: 'row', gap: spacing.regular }));
const CountFlag = styled(View)<Look>((theme, look) => ({
  minWidth: 32,
  minHeight: 32,
  alignSelf: 'flex-start',
  alignItems: 'center',
  justifyContent: 'center',
  borderRadius: 16,
  backgroundColor: accentOf(theme, look),
}));
const TextFlag = styledText('medium', 'bold', ({ color }) => ({ color: color.white }));
const SectionText = styled(View)({ flex: 1, gap: 4 });
const CardTitle = styledText('medium', 'bold', ({ color }) => ({
  color: color.zolt.neutral.dark,
  lineHeight: 24,
}));
const CardSubTitle = styledText('small', 'regular', ({ color }) => ({ color: color.zolt.neutral.dark }));
const CardInfo = styledText('small', 'medium', ({ color }) => ({ color: color.zolt.neutral.medium }));
const ProgressSection = styled(View)({ flexDirection: 'row', alignItems: 'center', gap: 8 });
const ProgressText = styledText('small', 'bold', ({ color }) => ({ color: color.zolt.neutral.dark }));
