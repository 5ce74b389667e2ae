import { View } from 'react-native';
import { Button } from '../../kit/Button';
import { Text } from '../../kit/Text';
import { styled, useThemeContext } from '../../kit/theme';
import { Triangle } from './Triangle';
import { useFocusOnShow } from './useFocusOnShow';

export interface TooltipProps {
  legend?: string;
  /** "top": the arrow stands above the bubble; else beneath it. */
  orientation?: 'top' | 'bottom';
  next: () => void;
  leaveTutorial: () => void;
  /** Move the arrow towards that side. */
  left?: boolean;
  right?: boolean;
}

const ASIDE = 227;

/** Explains what is lit, and leads on. */
export function Tooltip({
  legend = '',
  orientation = 'top',
  next,
  leaveTutorial,
  left = false,
  right = false,
}: TooltipProps) {
  const { greys } = useThemeContext().theme.colorsZolt;
  const bubble = useFocusOnShow();
  const text = legend || 'Acesse todas as informações sobre a sua conta zolt tocando no seu nome.';
  const isAbove = orientation === 'top';
  const arrow = (
    <View
      style={{
        alignSelf: 'center',
        marginVertical: 1,
        marginRight: left ? ASIDE : 0,
        marginLeft: right && !left ? ASIDE : 0,
      }}
    >
      <Triangle w={20} h={12} direction={isAbove ? 'top' : 'bottom'} color={greys.white} />
    </View>
  );

  return (
    <>
      {isAbove && arrow}
      <Bubble ref={bubble} tabIndex={-1} role="dialog" aria-label={text}>
        <Text type="body2" colorName="secondary">
          {text}
        </Text>
        <View style={{ flexDirection: 'row', flexWrap: 'wrap', gap: 8, marginTop: 10 }}>
          <Button
            small
            text="Próximo"
            buttonBackgroundColor="primaryLight"
            style={{ width: 'auto' }}
            onPress={next}
          />
          <Button
            small
            text="Sair do Tutorial"
            style={{ width: 'auto', backgroundColor: 'transparent' }}
            onPress={leaveTutorial}
          />
        </View>
      </Bubble>
      {!isAbove && arrow}
    </>
  );
}

const Bubble = styled(View)(theme => ({
  padding: 16,
  borderRadius: 8,
  backgroundColor: theme.colorsZolt.greys.white,
}));
