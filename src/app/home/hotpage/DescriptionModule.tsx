import { useState } from 'react';
import { useWindowDimensions, View } from 'react-native';
import { Touchable } from '~/app/components/touchable';
import { Body, styledText } from '~/app/components/typography';
import { Localized } from '~/app/core/texts';
import { hues, styled } from '~/app/core/theme';

const LINES = 4;
const LINE_HEIGHT = 20;

/** A text that shows its first lines until the customer wants all of it. */
export function DescriptionModule({ text }: { text?: string | null }) {
  const [isCollapsible, setIsCollapsible] = useState(false);
  const [isExpanded, setIsExpanded] = useState(false);
  const { fontScale } = useWindowDimensions();
  if (!text) return null;
  const isCut = isCollapsible && !isExpanded;
  return (
    <Box>
      <View>
        <Body
          numberOfLines={isCut ? LINES : undefined}
          onLayout={({ nativeEvent }) =>
            nativeEvent.layout.height > (LINES + 0.5) * LINE_HEIGHT * fontScale && setIsCollapsible(true)
          }
          style={{ textAlign: 'justify', lineHeight: LINE_HEIGHT }}
        >
          {text}
        </Body>
        {isCut && <Veil />}
      </View>
      {isCollapsible && (
        <Toggle
          accessibilityRole="button"
          aria-expanded={isExpanded}
          onPress={() => setIsExpanded(!isExpanded)}
        >
          <ToggleText>{Localized.strings.hotpage.showCollapseText(isExpanded)}</ToggleText>
        </Toggle>
      )}
    </Box>
  );
}

const Box = styled(View)(({ spacing }) => ({ paddingHorizontal: spacing.gutter }));
const Veil = styled(View)({
  position: 'absolute',
  left: 0,
  right: 0,
  bottom: 0,
  height: 15,
  backgroundColor: hues.quietVeil,
});
const Toggle = styled(Touchable)({ minHeight: 44, justifyContent: 'center', alignSelf: 'flex-start' });
const ToggleText = styledText('small', 'bold', ({ redesignTheme }) => ({
  color: redesignTheme.color.brand.brand500,
}));
