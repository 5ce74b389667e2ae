import { View } from 'react-native';
import { BodySecondary, H3 } from '~/app/components/typography';

interface AccordionHeaderProps {
  title: string;
  subtitle?: string;
}

/** The header of a section that opens. */
export const AccordionHeader = ({ title, subtitle }: AccordionHeaderProps) => (
  <View>
    <H3>{title}</H3>
    {subtitle ? <BodySecondary>{subtitle}</BodySecondary> : null}
  </View>
);
