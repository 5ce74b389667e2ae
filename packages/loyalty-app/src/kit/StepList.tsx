import { useColumn } from '@zq-bc/design-system';
import { Image } from 'expo-image';
import type { ComponentType } from 'react';
import { ScrollView, View } from 'react-native';
import { DynamicSvg } from './DynamicSvg';
import { HtmlContent } from './HtmlContent';
import type { PictureProps } from './picture';
import { Text } from './Text';
import { styled, ValuePx } from './theme';

export interface StepListEntry {
  /** May have markup. */
  title?: string;
  /** Shown where there is no title. */
  text?: string;
  SVG?: ComponentType<PictureProps>;
  imageLink?: string;
  imageUrl?: string;
}

export interface StepListProps {
  steps: readonly StepListEntry[];
  isEnumerated?: boolean;
  /** What every picture's path begins with. */
  baseImgUrl?: string;
  isSmall?: boolean;
  bordered?: boolean;
}

/** Steps as cards that scroll sideways. */
export function StepList({
  steps,
  isEnumerated = true,
  baseImgUrl = '',
  isSmall = false,
  bordered = false,
}: StepListProps) {
  const { width } = useColumn();
  const edge = ValuePx(isSmall ? (width - 48) / 2 : width - 160);
  return (
    <ScrollView horizontal showsHorizontalScrollIndicator={false} tabIndex={0}>
      {steps.map((step, index) => (
        <Card
          // biome-ignore lint/suspicious/noArrayIndexKey: a step is its place in the order
          key={index}
          bordered={bordered && !isSmall}
          style={{ width: edge, minHeight: edge }}
        >
          {isEnumerated && (
            <Disc>
              <Text type="body2" bold colorName="secondary">
                {index + 1}
              </Text>
            </Disc>
          )}
          <View style={{ width: '100%', alignItems: 'center', justifyContent: 'center' }}>
            <Picture step={step} baseImgUrl={baseImgUrl} />
            <HtmlContent
              type="h3"
              html={step.title || step.text || ''}
              style={{ textAlign: 'center', marginVertical: ValuePx(12), paddingHorizontal: ValuePx(12) }}
            />
          </View>
        </Card>
      ))}
    </ScrollView>
  );
}

function Picture({ step, baseImgUrl }: { step: StepListEntry; baseImgUrl: string }) {
  if (step.SVG) return <DynamicSvg SVG={step.SVG} width={88} height={88} />;
  const path = step.imageLink || step.imageUrl;
  const size = { width: ValuePx(80), height: ValuePx(80) };
  if (!path) return <View style={size} />;
  return <Image source={baseImgUrl + path} contentFit="contain" accessibilityLabel="" style={size} />;
}

const Card = styled(View)<{ bordered: boolean }>(({ colorsZolt }, { bordered }) => ({
  marginHorizontal: ValuePx(16),
  marginBottom: ValuePx(32),
  padding: ValuePx(12),
  borderRadius: ValuePx(8),
  borderWidth: bordered ? 2 : 0,
  borderColor: colorsZolt.greys.grey2,
  backgroundColor: bordered ? colorsZolt.backgrounds.lightDefault : colorsZolt.greys.grey1,
}));

const Disc = styled(View)(theme => ({
  alignSelf: 'flex-start',
  minWidth: ValuePx(25),
  minHeight: ValuePx(25),
  alignItems: 'center',
  justifyContent: 'center',
  marginBottom: ValuePx(4),
  borderRadius: ValuePx(25),
  backgroundColor: theme.colorsZolt.brands.yellow,
}));
