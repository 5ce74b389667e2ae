import { styledText } from '~/app/components/typography';

export const SheetTitle = styledText('xMedium', 'bold', { marginBottom: 24, lineHeight: 25 });

export const CommentTitle = styledText('medium', 'regular', { marginVertical: 24 });
