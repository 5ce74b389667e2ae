import type { ComponentType, ReactNode } from 'react';
import { Platform, type StyleProp, type TextStyle, View, type ViewProps, type ViewStyle } from 'react-native';
import { useParams } from '../providers/ParamsProvider';
import { IconButton } from './IconButton';
import type { IconSource } from './KitIcon';
import { ScreenTitle } from './ScreenTitle';
import type { TextProps } from './Text';
import { styled, ValuePx } from './theme';

export interface HeaderIcon {
  iconSource: IconSource;
  /** Names the button where its icon doesn't: arrow, cross and magnifier have names. */
  accessibilityLabel?: string;
  onPress?: () => void;
  small?: boolean;
  style?: StyleProp<ViewStyle>;
}

export interface HeaderProps extends ViewProps {
  titleLeft?: string;
  titleCenter?: string;
  numberOfTitleLines?: number;
  titleCenterStyle?: StyleProp<TextStyle>;
  iconLeft?: HeaderIcon;
  /** Stands beside `iconLeft`, and only with it. */
  secondComponentLeft?: () => ReactNode;
  iconRight?: HeaderIcon;
  doubleIconRight?: { firstIcon?: HeaderIcon; secondIcon?: HeaderIcon };
  ComponentLeft?: ComponentType;
  componentRight?: () => ReactNode;
}

const testIds: Partial<Record<string, string>> = { search: 'btn PesquisaLupa', times: 'btn Fechar' };
const BACK_HINT = `Voltar para a tela anterior [botão], ${Platform.select({
  ios: 'toque duas vezes para ativar.',
  default: '',
})}`;

/** The bar at the top of a screen. */
export function Header({
  titleLeft,
  titleCenter,
  numberOfTitleLines = 1,
  titleCenterStyle,
  iconLeft,
  secondComponentLeft,
  iconRight,
  doubleIconRight,
  ComponentLeft,
  componentRight,
  ...bar
}: HeaderProps) {
  const { partnerFriendlyName = '' } = useParams();
  const placeHint = `Você está acessando a Zolt dentro do épi ${partnerFriendlyName}`;
  const { firstIcon, secondIcon } = doubleIconRight ?? {};

  return (
    <Bar {...bar}>
      {Boolean(titleLeft) && (
        <Layer>
          <Title>{titleLeft}</Title>
        </Layer>
      )}
      {iconLeft && (
        <Layer>
          <BarButton
            icon={iconLeft}
            testID={iconLeft.iconSource === 'chevron-left' ? 'btn Voltar' : ''}
            accessibilityHint={BACK_HINT}
          />
          {secondComponentLeft && (
            <SecondLeft accessible accessibilityHint="Zolt, o ponto das grandes marcas, [título]">
              {secondComponentLeft()}
            </SecondLeft>
          )}
        </Layer>
      )}
      {Boolean(titleCenter) && (
        <Middle>
          <Title
            numberOfLines={numberOfTitleLines}
            ellipsizeMode="tail"
            style={[{ maxWidth: '100%' }, titleCenterStyle]}
          >
            {titleCenter}
          </Title>
        </Middle>
      )}
      {iconRight && (
        <RightBlock>
          <BarButton
            icon={iconRight}
            testID={testIds[String(iconRight.iconSource)] ?? ''}
            accessibilityHint={placeHint}
          />
        </RightBlock>
      )}
      {firstIcon && (
        <RightBlock style={{ right: ValuePx(56) }}>
          <BarButton icon={firstIcon} />
        </RightBlock>
      )}
      {secondIcon && (
        <RightBlock>
          <BarButton icon={secondIcon} />
        </RightBlock>
      )}
      {ComponentLeft && (
        <Layer>
          <ComponentLeft />
        </Layer>
      )}
      {componentRight && (
        <RightBlock accessible accessibilityHint={placeHint}>
          {componentRight()}
        </RightBlock>
      )}
    </Bar>
  );
}

interface BarButtonProps {
  icon: HeaderIcon;
  testID?: string;
  accessibilityHint?: string;
}

const BarButton = ({ icon: { onPress, ...icon }, ...marks }: BarButtonProps) => (
  <View style={{ width: ValuePx(icon.small ? 24 : 32) }}>
    <IconButton {...icon} {...marks} onPress={() => onPress?.()} />
  </View>
);

const Bar = styled(View)(theme => ({
  width: '100%',
  minHeight: ValuePx(64),
  flexDirection: 'row',
  alignItems: 'center',
  // The title in the middle keeps clear of the buttons.
  paddingHorizontal: ValuePx(55),
  backgroundColor: theme.colorsZolt.backgrounds.lightDefault,
}));

/** Layers cover the whole bar and let presses through to the buttons beneath them. */
const Layer = styled(View)({
  position: 'absolute',
  top: 0,
  bottom: 0,
  left: ValuePx(16),
  right: ValuePx(16),
  flexDirection: 'row',
  alignItems: 'center',
  pointerEvents: 'box-none',
});

const SecondLeft = styled(View)({ position: 'absolute', left: ValuePx(40), paddingLeft: ValuePx(16) });
const Middle = styled(View)({ flexShrink: 1, maxWidth: ValuePx(250), marginHorizontal: 'auto' });
const RightBlock = styled(View)({ position: 'absolute', right: ValuePx(16) });

const TitleText = styled(ScreenTitle)(theme => ({
  alignSelf: 'center',
  maxWidth: ValuePx(250),
  color: theme.colorsZolt.brands.secondary,
}));
const Title = (props: TextProps) => <TitleText type="h4" {...props} />;
