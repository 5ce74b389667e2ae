import type { ReactElement } from 'react';
import { View, type ViewProps } from 'react-native';
import { HtmlContent } from './HtmlContent';
import { replaceHtmlTag } from './replaceHtmlTag';
import { Text } from './Text';
import { styled } from './theme';

export interface StepsTextProps extends Omit<ViewProps, 'children'> {
  /** Texts, which may have markup, or whatever else explains a step. */
  data: readonly (string | ReactElement)[];
}

/** Instructions with numbers, joined by a line. */
export const StepsText = ({ data, ...view }: StepsTextProps) => (
  <View {...view}>
    {data.map((step, index) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: a step is its place in the order
      <StepCell key={index}>
        <View style={{ alignItems: 'center', paddingRight: 8 }}>
          <View style={{ paddingVertical: 8 }}>
            <Disc>
              <Text bold colorName="purpleDark">
                {index + 1}
              </Text>
            </Disc>
          </View>
          {index < data.length - 1 && <Line />}
        </View>
        <View style={{ flex: 1, paddingTop: 8 }}>
          {typeof step === 'string' ? <HtmlContent html={replaceHtmlTag(step)} /> : step}
        </View>
      </StepCell>
    ))}
  </View>
);

const GAP = 24;

const StepCell = styled(View)({ flexDirection: 'row', marginBottom: GAP, marginRight: 8 });

const Disc = styled(View)(theme => ({
  minWidth: 25,
  minHeight: 25,
  alignItems: 'center',
  justifyContent: 'center',
  borderRadius: 25,
  backgroundColor: theme.colorsZolt.brands.purpleLight,
}));

/** Reaches the next number, however long the text beside it is. */
const Line = styled(View)(theme => ({
  flex: 1,
  width: 2,
  marginBottom: -GAP,
  backgroundColor: theme.colorsZolt.brands.purpleLight,
}));
