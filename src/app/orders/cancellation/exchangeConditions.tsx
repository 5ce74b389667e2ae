import { Text, View } from 'react-native';
import { AssetImage } from '~/app/components/asset-image';
import { addTestId } from '~/app/core/format';
import { Localized } from '~/app/core/texts';
import { hues, styled } from '~/app/core/theme';

interface CardDesciptionProps {
  image: string;
  text: string;
  /** Sets the row apart from the others. */
  bgNegative100?: boolean;
  isBold?: boolean;
  testID?: string;
}

/** One of the conditions under which products can be exchanged or returned. */
export const CardDesciption = ({ image, text, testID, ...look }: CardDesciptionProps) => (
  <Row {...look} {...addTestId(testID ?? '')}>
    <AssetImage value={image} height={32} />
    <Condition {...look}>{text}</Condition>
  </Row>
);

export function ExchangeConditions() {
  const { text1, text2, text3 } = Localized.strings.cancellationOrder.infoChangeReturn;
  const icons = 'icon.custom.orderCancellation.';
  return (
    <View style={{ gap: 16, marginVertical: 16 }}>
      <CardDesciption image={`${icons}iconNote`} text={text1} testID="iconNote" />
      <CardDesciption image={`${icons}iconCarry`} text={text2} testID="iconCarry" />
      <CardDesciption image={`${icons}iconBox`} text={text3} testID="iconBox" bgNegative100 isBold />
    </View>
  );
}

export const ReturnPicture = () => (
  <Picture {...addTestId('imageReturn')}>
    <AssetImage value="icon.custom.orderCancellation.imageReturn" height={102} />
  </Picture>
);

type Look = Pick<CardDesciptionProps, 'bgNegative100' | 'isBold'>;

const Row = styled(View)<Look>((_theme, { bgNegative100 }) => ({
  flexDirection: 'row',
  alignItems: bgNegative100 ? 'flex-start' : 'center',
  gap: 16,
  padding: bgNegative100 ? 16 : 0,
  borderRadius: 8,
  backgroundColor: bgNegative100 ? hues.conditions : undefined,
}));
const Condition = styled(Text)<Look>(({ fontFamily, redesignTheme }, { isBold }) => ({
  flex: 1,
  color: redesignTheme.color.gray.dark,
  fontFamily: isBold ? fontFamily.OpenSans.bold : fontFamily.OpenSans.regular,
  fontSize: 16,
  lineHeight: 22,
}));
const Picture = styled(View)(({ border, color }) => ({
  alignSelf: 'stretch',
  alignItems: 'center',
  paddingVertical: 20,
  marginBottom: 20,
  borderRadius: border.radiusLarge,
  backgroundColor: color.cancellation.bannerSac,
}));
