import { styledText } from '~/app/components/typography';

const TitleText = styledText('xxMedium', 'bold', { marginTop: 32, marginBottom: 24, color: '#363844' });

export const Title = ({ children }: { children: string }) => <TitleText role="heading">{children}</TitleText>;
