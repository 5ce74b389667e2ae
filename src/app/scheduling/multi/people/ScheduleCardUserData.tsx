import { Text, View } from 'react-native';
import { RadioFieldImage } from '~/app/components/radio-field';
import { Touchable } from '~/app/components/touchable';
import { Body, BodyBold } from '~/app/components/typography';
import { formatCpf } from '~/app/core/format';
import { Navigation } from '~/app/core/navigation';
import { Localized } from '~/app/core/texts';
import { styled, useTheme } from '~/app/core/theme';
import { ScheduleFooterSpacing } from '../../components';
import type { ScheduleSlot } from '../../state/records';
import type { SchedulePerson } from './ScheduleUserFormParams';

interface ScheduleCardUserDataProps {
  data: readonly ScheduleSlot[];
  users: readonly SchedulePerson[];
  onAddUser: (users: readonly SchedulePerson[]) => void;
}

/** A card for each hour, with the person who comes then. */
export function ScheduleCardUserData({ data, users, onAddUser }: ScheduleCardUserDataProps) {
  const texts = Localized.strings.scheduleFlow.components.scheduleCardUserData;
  const { color } = useTheme();
  return (
    <View>
      {data.map(({ hour, mainHour }, position) => {
        const person = users.find(user => user.hour === hour);
        const title = texts.scheduleFor(position, hour);
        return (
          <Card
            key={hour}
            isFilled={Boolean(person)}
            accessibilityLabel={[title, person?.name ?? texts.insertData].join(', ')}
            onPress={() =>
              Navigation.navigate('ScheduleUserFormModalPage', {
                ...{ hour, mainHour, users, onAddUser },
                numberSchedule: position,
              })
            }
          >
            <RadioFieldImage selected={Boolean(person)} tint={color.brand.pure} />
            <View style={{ flex: 1, gap: 4 }}>
              <Tag isFilled={Boolean(person)}>{title}</Tag>
              {person ? (
                <>
                  <Row label={texts.name} value={person.name} />
                  <Row label={texts.cpf} value={formatCpf(person.cpf)} />
                </>
              ) : (
                <Body>{texts.insertData}</Body>
              )}
            </View>
          </Card>
        );
      })}
      <ScheduleFooterSpacing />
    </View>
  );
}

const Row = ({ label, value }: { label: string; value: string }) => (
  <Body>
    <BodyBold>{`${label}: `}</BodyBold>
    {value}
  </Body>
);

interface Look {
  isFilled: boolean;
}

const Card = styled(Touchable)<Look>(({ border, color, cssShadow, spacing }, { isFilled }) => ({
  flexDirection: 'row',
  marginTop: spacing.medium,
  padding: spacing.medium,
  borderWidth: border.width,
  borderRadius: border.radiusMedium,
  borderColor: isFilled ? color.brand.pure : color.white,
  backgroundColor: color.white,
  ...cssShadow.default.both,
}));

const Tag = styled(Text)<Look>(({ color, fontFamily, fontSize }, { isFilled }) => ({
  alignSelf: 'flex-start',
  paddingHorizontal: 8,
  paddingVertical: 4,
  borderRadius: 12,
  overflow: 'hidden',
  fontFamily: fontFamily.OpenSans.medium,
  fontSize: fontSize.xSmall,
  color: isFilled ? color.brand.pure : color.grayXDark,
  backgroundColor: isFilled ? color.brand.lightest : color.global.neutral.lightest,
}));
