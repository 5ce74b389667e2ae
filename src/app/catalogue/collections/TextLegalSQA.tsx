import { BRAND_TOKENS } from '@zq-bc/design-system';
import { useEffect, useState } from 'react';
import { Text, View } from 'react-native';
import { AssetImage } from '~/app/components/asset-image';
import { Touchable } from '~/app/components/touchable';
import { styledText } from '~/app/components/typography';
import { Container } from '~/app/core/container';
import { Localized } from '~/app/core/texts';
import { styled } from '~/app/core/theme';
import { TradeProvider } from '../trade';

/** The promotion's rules, which the customer opens and closes. */
export function TextLegalSQA({ text }: { text?: string | null }) {
  const [isOpen, setOpen] = useState<boolean>();
  useEffect(() => {
    void Container.get(TradeProvider)
      .getFeaturesFlagTextLegal()
      .then(
        ({ enabledLegalTextSQA, legalTextClosedByDefaultSQA }) =>
          enabledLegalTextSQA && setOpen(!legalTextClosedByDefaultSQA),
      );
  }, []);
  if (isOpen === undefined || !text) return null;
  return (
    <Box aria-expanded={isOpen} onPress={() => setOpen(!isOpen)}>
      {isOpen && <LegalText>{text}</LegalText>}
      <Row>
        <Label>{Localized.strings.sqa.legalText.label}</Label>
        <AssetImage
          value="icon.custom.collapseSQAIcon"
          style={{ width: 16, transform: [{ rotate: isOpen ? '0deg' : '180deg' }] }}
        />
        <Line />
      </Row>
    </Box>
  );
}

const Box = styled(Touchable)(theme => ({
  minHeight: 44,
  justifyContent: 'center',
  gap: theme.spacing.small,
  paddingHorizontal: theme.spacing.gutter,
}));
const Row = styled(View)(theme => ({
  flexDirection: 'row',
  alignItems: 'center',
  gap: theme.spacing.xSmall,
}));
const Line = styled(View)({ flex: 1, height: 1, backgroundColor: BRAND_TOKENS.colorBackground300 });
const LegalText = styled(Text)(theme => ({
  color: theme.color.black,
  fontFamily: theme.fontFamily.primary.regular,
  fontSize: 8,
  textAlign: 'center',
}));
const Label = styledText('xxSmall');
