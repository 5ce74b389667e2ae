import { Icon, BRAND_TOKENS as tokens } from '@zq-bc/design-system';
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Touchable } from '~/app/components/touchable';
import { styled } from '~/app/core/theme';
import { Label } from '../components/Label';

export interface SessionEntry {
  title: string;
  onPress: () => void;
  testID: string;
  children: ReactNode;
  /** Without the arrow there is nothing to press. */
  displayArrow?: boolean;
}

/** One thing that can be changed about a subscription. */
export const BaseSession = ({ title, onPress, testID, children, displayArrow = true }: SessionEntry) => (
  <Block
    disabled={!displayArrow}
    accessibilityRole={displayArrow ? 'button' : 'none'}
    onPress={onPress}
    testID={`${testID}-base-session-wrapper`}
  >
    <Row>
      <Title testID={`${testID}-base-session-title`}>{title}</Title>
      {displayArrow && <Icon symbol="zqicon-chevron-right" size="medium" color={tokens.colorContent500} />}
    </Row>
    {children}
  </Block>
);

const Block = styled(Touchable)({
  rowGap: 18,
  padding: 16,
  borderTopWidth: 4,
  borderColor: tokens.colorBackground200,
});
const Row = styled(View)({ flexDirection: 'row', justifyContent: 'space-between', columnGap: 8 });
const Title = styled(Label)({ fontSize: tokens.fontSizeTiny, fontWeight: tokens.fontWeightBold });
