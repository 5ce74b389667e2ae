import { HtmlText, Icon, isMotionReduced, BRAND_TOKENS as tokens } from '@zq-bc/design-system';
import { openAddress } from '@zq-bc/ports';
import { useState } from 'react';
import { LayoutAnimation, View } from 'react-native';
import { Touchable } from '~/app/components/touchable';
import { styled } from '~/app/core/theme';
import { Label } from '../components/Label';

interface AccordionItemProps {
  title: string;
  /** The answer, with markup. */
  content: string;
  /** Stands under the question while it is closed. */
  preview?: string;
  hasSeparator: boolean;
  testID: string;
}

/** A question that opens on its answer. */
export function AccordionItem({ title, content, preview, hasSeparator, testID }: AccordionItemProps) {
  const [isOpen, setOpen] = useState(false);
  function toggle() {
    if (!isMotionReduced()) LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);
    setOpen(!isOpen);
  }
  return (
    <Frame testID={`${testID}-item-container`}>
      <Question aria-expanded={isOpen} onPress={toggle} testID={`${testID}-toggle-button`}>
        <Label style={{ flex: 1 }} fontWeight={tokens.fontWeightBold} testID={`${testID}-title`}>
          {title}
        </Label>
        <View testID={`${testID}-icon-container`}>
          <Icon
            symbol={isOpen ? 'zqicon-chevron-up' : 'zqicon-chevron-down'}
            size="medium"
            color={tokens.colorSubscription500}
          />
        </View>
      </Question>
      {!isOpen && Boolean(preview) && (
        <Label numberOfLines={1} fontColor={tokens.colorContent700} testID={`${testID}-preview`}>
          {preview}
        </Label>
      )}
      {isOpen && (
        <HtmlText
          html={content}
          style={answer}
          boldStyle={strong}
          onLinkPress={openAddress}
          testID={`${testID}-content`}
        />
      )}
      {hasSeparator && <Separator testID={`${testID}-separator`} />}
    </Frame>
  );
}

const answer = {
  fontFamily: tokens.fontFamilyGlobal,
  fontSize: tokens.fontSizeMicro,
  lineHeight: 22,
  color: tokens.colorContent700,
};
const strong = { fontWeight: tokens.fontWeightBold };
const Frame = styled(View)({ paddingTop: 12 });
const Question = styled(Touchable)({
  flexDirection: 'row',
  alignItems: 'center',
  minHeight: 44,
  columnGap: 16,
});
const Separator = styled(View)({ height: 1, marginTop: 16, backgroundColor: tokens.colorBackground300 });
