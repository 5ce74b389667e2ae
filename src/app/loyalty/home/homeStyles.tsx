/*
 * Holds the styles shared by the parts of the programme's page: its container, its section titles
 * and two weights for stressed words.
 */
import { Text, View } from 'react-native';
import { styledText } from '~/app/components/typography';
import { styled } from '~/app/core/theme';

/** The programme's page stands on white. */
export const ZoltHomeContainer = styled(View)(({ color }) => ({ flex: 1, backgroundColor: color.white }));

/**
 * Not exported: `ZoltTitle` wraps it so that a title always has the role of a level 2 heading for
 * screen readers.
 */
const Heading = styledText('xxMedium', 'bold', ({ color, spacing }) => ({
  marginVertical: spacing.small,
  marginHorizontal: spacing.gutter,
  color: color.zolt.neutral.dark,
}));

export const ZoltTitle = ({ children }: { children: string }) => (
  <Heading role="heading" aria-level={2}>
    {children}
  </Heading>
);

/** Inside another text, whose size and colour they keep. */
export const AlmostBold = styled(Text)(({ fontFamily }) => ({ fontFamily: fontFamily.primary.bold }));
export const MediumBold = styled(Text)(({ fontFamily }) => ({ fontFamily: fontFamily.primary.medium }));
