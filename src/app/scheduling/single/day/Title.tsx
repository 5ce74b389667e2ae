import { styledText } from '~/app/components/typography';
import { hues } from '~/app/core/theme';

const TitleText = styledText('xxMedium', 'bold', { marginTop: 32, marginBottom: 24, color: hues.ink });

export const Title = ({ children }: { children: string }) => <TitleText role="heading">{children}</TitleText>;
