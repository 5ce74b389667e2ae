import { View } from 'react-native';
import { VSeparator } from '~/app/components/layout';
import { Body, H2 } from '~/app/components/typography';
import { Localized } from '~/app/core/texts';
import { styled } from '~/app/core/theme';
import type { FormattedZivoSection } from '../state/offerSections';

interface SectionListHeaderProps {
  section: FormattedZivoSection;
  isBlackFriday?: boolean;
}

export function SectionListHeader({ section, isBlackFriday }: SectionListHeaderProps) {
  const { blackFriday, newSections } = Localized.strings.zivo;
  const isSeason = isBlackFriday && section.title === newSections.titles.superOffers;
  const { title, subtitle } = isSeason ? blackFriday : section;
  return (
    <Column>
      <VSeparator small />
      <H2>{title}</H2>
      <Body>{subtitle}</Body>
      <VSeparator small />
    </Column>
  );
}

const Column = styled(View)(({ spacing }) => ({
  paddingVertical: spacing.small,
  paddingHorizontal: spacing.medium,
}));
