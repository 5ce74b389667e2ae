import { View } from 'react-native';
import { Button, type ButtonProps } from '../button/Button';
import { Icon } from '../icon/Icon';
import { Link, type LinkProps } from '../link/Link';
import { useAnnouncement } from '../shared/useAnnouncement';
import { BasicText } from '../theme/BasicText';
import { styled } from '../theme/styled';
import { useTokens } from '../theme/ThemeProvider';

const light = {
  content: 'colorContentWhite',
  sideButton: 'white-icon-only',
  link: 'white',
  button: 'white-secondary',
} as const;
const dark = {
  content: 'colorContent900',
  sideButton: 'black-icon-only',
  link: 'black',
  button: 'black-secondary',
} as const;

const LOOKS = {
  informative: { ...light, icon: 'zqicon-info-circle', ground: 'colorFeedbackInformative500' },
  positive: { ...light, icon: 'zqicon-checkmark-circle', ground: 'colorFeedbackPositive500' },
  negative: { ...light, icon: 'zqicon-warning-circle', ground: 'colorFeedbackNegative500' },
  'negative-alternative': {
    ...light,
    icon: 'zqicon-warning-circle',
    ground: 'colorFeedbackNegativeAlternative500',
  },
  warning: { ...dark, icon: 'zqicon-warning', ground: 'colorFeedbackWarning100' },
} as const;

export interface SnackbarProps {
  type?: keyof typeof LOOKS;
  title?: string;
  message?: string;
  sideButtonProps?: ButtonProps;
  linkProps?: LinkProps;
  buttonProps?: ButtonProps;
}

export function Snackbar({
  type = 'informative',
  title,
  message,
  sideButtonProps,
  linkProps,
  buttonProps,
}: SnackbarProps) {
  const theme = useTokens();
  const look = LOOKS[type];
  const color = theme[look.content];
  const announced = useAnnouncement([title, message].filter(Boolean).join('. '));
  return (
    <Container {...announced} style={{ backgroundColor: theme[look.ground] }}>
      <InformativeContainer>
        <Icon symbol={look.icon} size="medium" color={color} />
        <TitleAndMessageContainer>
          {title ? <Title style={{ color }}>{title}</Title> : null}
          {message ? (
            <BasicText
              style={{ color }}
              numberOfLines={linkProps || buttonProps ? 2 : 3}
              ellipsizeMode="tail"
            >
              {message}
            </BasicText>
          ) : null}
        </TitleAndMessageContainer>
        {sideButtonProps && (
          <Button
            {...sideButtonProps}
            styleType={look.sideButton}
            size="small"
            iconName="zqicon-chevron-right"
          />
        )}
      </InformativeContainer>
      {linkProps && (
        <LinkContainer>
          <Link {...linkProps} variant={look.link} />
        </LinkContainer>
      )}
      {buttonProps && <Button {...buttonProps} fullWidth styleType={look.button} size="small" />}
    </Container>
  );
}

const Container = styled(View)(theme => ({
  width: '100%',
  gap: theme.spacingStackMicro,
  padding: theme.spacingInsetTiny,
  borderRadius: theme.borderRadiusRounded,
}));

const InformativeContainer = styled(View)(theme => ({
  flexDirection: 'row',
  alignItems: 'center',
  gap: theme.spacingInlineMicro,
}));

const TitleAndMessageContainer = styled(View)({ flex: 1 });

/** The link's text stands under the message: its own inset and this one are as wide as the icon and its gap. */
const LinkContainer = styled(View)(theme => ({ paddingLeft: theme.spacingInlineSmall }));

const Title = styled(BasicText)(theme => ({
  fontSize: theme.fontSizeTiny,
  fontWeight: theme.fontWeightBold,
}));
