import { BRAND_TOKENS as tokens } from '@zq-bc/design-system';
import { Text, View } from 'react-native';
import { Spared } from '~/app/components/lazy-section';
import { Touchable } from '~/app/components/touchable';
import { styled } from '~/app/core/theme';

export interface CarouselTitleProps {
  text: string;
  linkText?: string;
  onTap?: () => void;
  accessible?: boolean;
  accessibilityLabel?: string;
  testID?: string;
}

export const CarouselTitle = ({ text, linkText, onTap, ...link }: CarouselTitleProps) => (
  <Spared>
    <Row>
      <Title role="heading">{text}</Title>
      {linkText && (
        <LinkArea accessibilityLabel={`${linkText}: ${text}`} {...link} onPress={onTap}>
          <LinkText>{linkText}</LinkText>
        </LinkArea>
      )}
    </Row>
  </Spared>
);

/** Large texts leave the link a row of its own. */
const Row = styled(View)({
  flexDirection: 'row',
  flexWrap: 'wrap',
  alignItems: 'center',
  justifyContent: 'space-between',
  paddingHorizontal: 18,
});

const Title = styled(Text)({
  flexShrink: 1,
  marginVertical: tokens.spacingInlineTiny,
  color: tokens.colorContent900,
  fontFamily: tokens.fontFamilyGlobal,
  fontSize: tokens.fontSizeSmall,
  fontWeight: tokens.fontWeightBold,
  lineHeight: 28,
});

const LinkArea = styled(Touchable)({
  minHeight: 44,
  justifyContent: 'center',
  marginLeft: 'auto',
  paddingLeft: 8,
});

const LinkText = styled(Text)({
  color: tokens.colorBrand500,
  fontFamily: tokens.fontFamilyGlobal,
  fontSize: tokens.fontSizeMicro,
  fontWeight: tokens.fontWeightBold,
});
