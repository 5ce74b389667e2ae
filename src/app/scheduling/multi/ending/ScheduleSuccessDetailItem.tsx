import { Text, View } from 'react-native';
import { AssetImage } from '~/app/components/asset-image';
import { styledText } from '~/app/components/typography';
import { styled } from '~/app/core/theme';

interface ScheduleSuccessDetailItemProps {
  title: string;
  icon: string;
  /** The icon's colour, as `AssetImage` takes it */
  type?: string;
  list?: readonly string[];
  /** Puts a point before each line. */
  bullet?: boolean;
  brandColor?: boolean;
}

/** One thing to know about a booking, line by line. */
export const ScheduleSuccessDetailItem = (props: ScheduleSuccessDetailItemProps) => {
  const { title, icon, type, list = [], bullet = false, brandColor = false } = props;
  return (
    <View>
      <View style={{ flexDirection: 'row', alignItems: 'center' }}>
        <AssetImage value={icon} type={type} size="xsmall" style={{ marginRight: 6 }} />
        <Title>{title}</Title>
      </View>
      {list.map(text => (
        <Line key={text} brandColor={brandColor}>
          {bullet ? `• ${text}` : text}
        </Line>
      ))}
    </View>
  );
};

const Title = styledText('small', 'bold', ({ color }) => ({ flex: 1, color: color.store.black }));

const Line = styled(Text)<{ brandColor: boolean }>(
  ({ color, fontFamily, fontSize, spacing }, { brandColor }) => ({
    marginTop: spacing.small,
    marginLeft: spacing.small,
    color: brandColor ? color.brand.pure : color.store.gray,
    fontFamily: fontFamily.OpenSans.regular,
    fontSize: fontSize.xSmall,
    letterSpacing: 0.96,
  }),
);
