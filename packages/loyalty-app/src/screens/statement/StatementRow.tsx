import { View } from 'react-native';
import { formatToThousand, fortmatedDateDDMMAA } from '../../core/formats';
import { ImageCustom } from '../../kit/ImageCustom';
import { Separator } from '../../kit/Separator';
import { Text } from '../../kit/Text';
import { styled, ValuePx } from '../../kit/theme';

interface StatementRowProps {
  iconUrl?: string;
  label: string;
  sign: '+' | '-' | '';
  points: number;
  pointsColor: string;
  isLabelStruck?: boolean;
  arePointsStruck?: boolean;
  description?: string | null;
  place?: string;
  date: string;
  isLast: boolean;
}

const struck = { textDecorationLine: 'line-through' } as const;

/** One movement of points. Screen readers take it as one sentence, which also says that it doesn't count. */
export function StatementRow({
  iconUrl,
  label,
  sign,
  points,
  pointsColor,
  isLabelStruck = false,
  arePointsStruck = false,
  description,
  place,
  date,
  isLast,
}: StatementRowProps) {
  const amount = sign + formatToThousand(points);
  const day = fortmatedDateDDMMAA(date);
  const sentence = [label, isLabelStruck && 'cancelado', `${amount} zolt`, description, place, day];
  return (
    <View accessible role="listitem" aria-label={sentence.filter(Boolean).join(', ')}>
      <View style={{ padding: 16 }}>
        <View style={{ flexDirection: 'row', alignItems: 'center', gap: 8 }}>
          <ImageCustom source={{ uri: iconUrl }} contentFit="contain" style={{ width: 32, height: 32 }} />
          <Text colorName="grey8" style={[{ flex: 1 }, isLabelStruck && struck]}>
            {label}
          </Text>
          <Text bold style={[{ color: pointsColor }, arePointsStruck && struck]}>
            {amount}
          </Text>
        </View>
        <Details>
          {Boolean(description) && <Text colorName="grey5">{description}</Text>}
          {place && (
            <Text colorName="grey5" numberOfLines={1}>
              {place}
            </Text>
          )}
          <Text colorName="grey5">{day}</Text>
        </Details>
      </View>
      {!isLast && <Separator style={{ width: 'auto', marginLeft: 16 }} />}
    </View>
  );
}

const Details = styled(View)({ marginLeft: ValuePx(40) });
