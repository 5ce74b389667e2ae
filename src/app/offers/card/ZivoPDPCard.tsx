import { memo, type ReactNode } from 'react';
import { View } from 'react-native';
import { Card } from '~/app/components/card';
import { DividerGray, VSeparator } from '~/app/components/layout';
import { LinkButton } from '~/app/components/link-button';
import { Body, BodyBold, BodySecondary, H4, OffersTitle } from '~/app/components/typography';
import { formatDecimal } from '~/app/core/format';
import { Localized } from '~/app/core/texts';
import { styled } from '~/app/core/theme';
import { ZivoButton } from '../button/ZivoButton';
import type { BuiltCardProps } from './zivoCardProps';

interface ZivoPDPCardView
  extends Pick<BuiltCardProps, 'zivo' | 'activated' | 'buttonText' | 'onTap' | 'loading' | 'onGRMTap'> {
  children: ReactNode;
}

/** The offer that a product belongs to, on the product's page. */
const PDPCard = memo(function ZivoPDPCard({ children, onGRMTap, ...props }: ZivoPDPCardView) {
  const { grm, disclaimer } = Localized.strings.zivo;
  return (
    <Card.Zivo clean>
      {children}
      {onGRMTap && <LinkButton text={grm} onTap={onGRMTap} />}
      <VSeparator small />
      <ZivoButton small {...props} />
      <VSeparator />
      <DividerGray />
      <VSeparator small />
      <BodySecondary>{disclaimer}</BodySecondary>
    </Card.Zivo>
  );
});

interface PercentageProps {
  percentage?: number;
  description?: string;
  tagline?: string;
}

const ZivoPDPCardPercentage = ({ percentage, description, tagline }: PercentageProps) => (
  <View>
    {tagline && <H4>{tagline}</H4>}
    <Line>
      <OffersTitle xLarge>{`${formatDecimal(percentage ?? '')}% `}</OffersTitle>
      <BodyBold>{Localized.strings.zivo.card.discount}</BodyBold>
    </Line>
    {description && <Body>{description}</Body>}
  </View>
);

interface ValueProps {
  value?: string;
  titleText?: string;
  tagline?: string;
}

const ZivoPDPCardValue = ({ value = '', titleText, tagline }: ValueProps) => (
  <View>
    {tagline && <H4>{tagline}</H4>}
    <Line>
      <OffersTitle xLarge>{`${value} `}</OffersTitle>
      {titleText && <BodyBold>{titleText}</BodyBold>}
    </Line>
  </View>
);

const ZivoPDPCardDePor = ({ oldPrice = '', newPrice }: { oldPrice?: string; newPrice?: string }) => (
  <View>
    <BodySecondary style={{ textDecorationLine: 'line-through' }}>{`de ${oldPrice}`}</BodySecondary>
    <Line>
      <BodyBold>{'por '}</BodyBold>
      <OffersTitle xLarge>{newPrice}</OffersTitle>
    </Line>
  </View>
);

export const ZivoPDPCard = Object.assign(PDPCard, {
  Percentage: ZivoPDPCardPercentage,
  Value: ZivoPDPCardValue,
  DePor: ZivoPDPCardDePor,
});

const Line = styled(View)({ flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline' });
