import { BRAND_TOKENS as tokens } from '@zq-bc/design-system';
import { Text, type TextStyle } from 'react-native';
import { styled } from '~/app/core/theme';

interface LabelLook {
  fontWeight?: TextStyle['fontWeight'];
  fontSize?: number;
  fontColor?: string;
}

/** A text of the subscription pages. A label inside another sets a part of the sentence apart. */
export const Label = styled(Text)<LabelLook>(
  (_, { fontWeight = tokens.fontWeightRegular, fontSize = tokens.fontSizeMicro, fontColor }) => ({
    flexShrink: 1,
    fontFamily: tokens.fontFamilyGlobal,
    fontWeight,
    fontSize,
    lineHeight: Math.max(22, Math.round(fontSize * 1.4)),
    color: fontColor ?? tokens.colorContent900,
  }),
);
