import type { ReactNode } from 'react';
import { useLevel } from '../shared/motion';
import { AnimatedBasicText } from '../theme/BasicText';
import { styled } from '../theme/styled';
import { useTokens } from '../theme/ThemeProvider';

interface FieldLabelProps {
  children: ReactNode;
  /** Above the text; else it stands in its place. */
  raised: boolean;
  error?: boolean;
}

/** A label that makes room for the text. Its ways are shares of its own size, so that they grow with the font. */
export function FieldLabel({ children, raised, error = false }: FieldLabelProps) {
  const theme = useTokens();
  const level = useLevel(raised ? 1 : 0);
  return (
    <Label
      numberOfLines={1}
      aria-hidden
      style={{
        maxWidth: raised ? '100%' : '75%',
        color: error ? theme.colorFeedbackNegative500 : theme.colorContent500,
        transform: [
          { translateY: level.interpolate({ inputRange: [0, 1], outputRange: ['62%', '0%'] }) },
          { scale: level.interpolate({ inputRange: [0, 1], outputRange: [4 / 3, 1] }) },
        ],
      }}
    >
      {children}
    </Label>
  );
}

const Label = styled(AnimatedBasicText)(theme => ({
  alignSelf: 'flex-start',
  fontSize: theme.fontSizeNano,
  transformOrigin: 'left center',
  pointerEvents: 'none',
}));
