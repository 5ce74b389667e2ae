import { BRAND_TOKENS, Icon, TitleFocus } from '@zq-bc/design-system';
import { type TextProps, View } from 'react-native';
import { TouchableOpacityIcon } from '~/app/components/touchable';
import { styledText } from '~/app/components/typography';
import { useClosePage } from '~/app/core/navigation';
import { Localized } from '~/app/core/texts';
import { hues, styled } from '~/app/core/theme';

interface TopNavigatorProps {
  title: string;
  goBack?: boolean;
  /** In place of the plain way back */
  handleGoBack?: () => void;
  closeButton?: boolean;
  closeAnalytics?: () => void;
}

/** The programme's top bar. */
export function TopNavigator({
  title,
  goBack,
  handleGoBack,
  closeButton,
  closeAnalytics,
}: TopNavigatorProps) {
  const close = useClosePage();
  const leave = () => {
    close();
    closeAnalytics?.();
  };
  return (
    <Container>
      <Side>
        {goBack && (
          <TouchableOpacityIcon
            accessibilityLabel={Localized.strings.general.back}
            onPress={handleGoBack ?? close}
          >
            <Icon symbol="zqicon-chevron-left" size="medium" color={BRAND_TOKENS.colorBackgroundDarker} />
          </TouchableOpacityIcon>
        )}
      </Side>
      <PageTitle>{title}</PageTitle>
      <Side>
        {closeButton && (
          <TouchableOpacityIcon accessibilityLabel={Localized.strings.general.close} onPress={leave}>
            <Icon symbol="zqicon-dismiss" size="medium" colorName="colorContent500" />
          </TouchableOpacityIcon>
        )}
      </Side>
    </Container>
  );
}

/** The top bar's parts, which the header of a flow in steps shares. */
export const Container = styled(View)(({ color }) => ({
  flexDirection: 'row',
  alignItems: 'center',
  minHeight: 44,
  backgroundColor: color.white,
  boxShadow: `0px 2px 4px ${hues.shadow.bar}`,
  zIndex: 1,
}));
export const Side = styled(View)({ width: 56, alignItems: 'center' });
const TitleCentered = styledText('small', 'bold', {
  flex: 1,
  paddingVertical: 8,
  textAlign: 'center',
});
export const PageTitle = (props: TextProps) => (
  <TitleFocus isWeak>
    <TitleCentered role="heading" aria-level={1} {...props} />
  </TitleFocus>
);
export const StepsText = styledText('xSmall', 'regular', ({ redesignTheme }) => ({
  textAlign: 'center',
  color: redesignTheme.color.content.shade500,
}));
export const ProgressBar = styled(View)<{ width?: number }>(({ redesignTheme }, { width = 0 }) => ({
  width: `${width}%`,
  height: 5,
  backgroundColor: redesignTheme.color.brand.brand500,
}));
