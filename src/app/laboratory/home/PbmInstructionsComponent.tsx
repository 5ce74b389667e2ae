import { View } from 'react-native';
import { AssetImage } from '~/app/components/asset-image';
import { VSeparator } from '~/app/components/layout';
import { styledText } from '~/app/components/typography';
import { Localized } from '~/app/core/texts';
import { styled } from '~/app/core/theme';

interface PbmInstructionsCardProps {
  /** Path of a picture. */
  icon: string;
  title: string;
  descriptions: string;
}

const PbmInstructionsCardComponent = ({ icon, title, descriptions }: PbmInstructionsCardProps) => (
  <Row>
    <IconTile>
      <AssetImage value={icon} size="xsmall" />
    </IconTile>
    <Texts>
      <CardTitle>{title}</CardTitle>
      <Description>{descriptions}</Description>
    </Texts>
  </Row>
);

/** How a programme works, in two steps. */
export function PbmInstructionsComponent() {
  const { title, firstCard, secondCard } = Localized.strings.components.cardPbmInfo.pbmDetails;
  return (
    <>
      <BlockTitle role="heading">{title}</BlockTitle>
      <VSeparator />
      <PbmInstructionsCardComponent icon="icon.pbm.iconDiscount" {...firstCard} />
      <VSeparator />
      <PbmInstructionsCardComponent icon="icon.pbm.iconRegistration" {...secondCard} />
      <VSeparator />
    </>
  );
}

const BlockTitle = styledText('medium', 'bold', ({ cardPbm }) => ({
  color: cardPbm.titleDetail,
  lineHeight: 22.4,
}));
const Row = styled(View)({ flexDirection: 'row', alignItems: 'center', gap: 12 });
const Texts = styled(View)({ flex: 1, marginRight: 40 });
const IconTile = styled(View)(({ border, cardPbm }) => ({
  width: 40,
  height: 40,
  alignItems: 'center',
  justifyContent: 'center',
  borderRadius: border.radiusMedium,
  backgroundColor: cardPbm.backgroundIconColor,
}));
const CardTitle = styledText('small', 'bold', ({ cardPbm }) => ({ color: cardPbm.subTitleDetail }));
const Description = styledText('small', 'regular', ({ cardPbm }) => ({ color: cardPbm.subTitleDetail }));
