import { View } from 'react-native';
import { Icon } from '../icon/Icon';
import { useAnnouncement } from '../shared/useAnnouncement';
import { BasicText } from '../theme/BasicText';
import { styled } from '../theme/styled';

interface HelperTextProps {
  id?: string;
  message?: string;
  icon?: string;
  error?: boolean;
  disabled?: boolean;
}

/** The line under a field. */
export function HelperText({ id, message, icon, error = false, disabled = false }: HelperTextProps) {
  const announced = useAnnouncement(error ? message : undefined);
  if (!message) return null;
  const color = error ? 'colorFeedbackNegative500' : disabled ? 'colorContent400' : 'colorContent500';
  return (
    <Row>
      {icon && <Icon symbol={icon} size="small" colorName={color} />}
      <Message id={id} tint={color} {...(error && announced)}>
        {message}
      </Message>
    </Row>
  );
}

const Row = styled(View)(theme => ({
  flexDirection: 'row',
  alignItems: 'center',
  gap: theme.spacingInlineNano,
  marginTop: theme.spacingStackNano,
  paddingHorizontal: theme.spacingInlineTiny,
}));

const Message = styled(BasicText)<{
  tint: 'colorFeedbackNegative500' | 'colorContent400' | 'colorContent500';
}>((theme, { tint }) => ({
  flexShrink: 1,
  fontSize: theme.fontSizeNano,
  color: theme[tint],
}));
