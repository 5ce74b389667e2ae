import { View, type ViewProps } from 'react-native';
import { type IconName, KitIcon } from './KitIcon';
import { Text } from './Text';
import { styled, useThemeContext, type ZoltTheme } from './theme';

export interface StepperProps extends ViewProps {
  array: readonly { name: string }[];
  /** Counted from 1. */
  currentStep: number | string;
  currentStatus?: 'info' | 'success' | 'warn' | 'error';
  /** Of each step. */
  containerWidth?: number;
}

function currentIcon({ greys, status }: ZoltTheme['colorsZolt'], of: StepperProps['currentStatus']) {
  const icons: Record<string, [IconName, string]> = {
    info: ['info-circle', greys.grey5],
    warn: ['exclamation-triangle', status.caution],
    error: ['times-circle', status.error],
  };
  return icons[of ?? ''] ?? (['check-circle', status.success] as const);
}

/** Steps side by side: done, under way and still ahead. */
export function Stepper({ array, currentStep, currentStatus, containerWidth, ...row }: StepperProps) {
  const { colorsZolt } = useThemeContext().theme;
  const current = Number(currentStep) - 1;

  const signOf = (place: number) => {
    if (place > current) return <Ahead />;
    const [icon, color] = currentIcon(colorsZolt, place === current ? currentStatus : 'success');
    return <KitIcon source={icon} size={35} color={color} />;
  };

  return (
    <View style={{ width: '100%', maxWidth: 300, minWidth: '70%', paddingLeft: 36, marginTop: 8 }}>
      <View {...row} style={[{ flexDirection: 'row', justifyContent: 'space-around' }, row.style]}>
        {array.map(({ name }, place) => (
          <View key={name} style={{ minWidth: 70, width: containerWidth, justifyContent: 'center' }}>
            {!Number.isNaN(current) && (
              <View style={{ minHeight: 35, flexDirection: 'row', alignItems: 'center', marginBottom: 5 }}>
                {signOf(place)}
                {place < array.length - 1 && (
                  <Connector
                    isDone={place < current}
                    style={containerWidth ? { width: containerWidth * 0.42 } : undefined}
                  />
                )}
              </View>
            )}
            <Name align="center" colorName="grey5" numberOfLines={3}>
              {name}
            </Name>
          </View>
        ))}
      </View>
    </View>
  );
}

const Ahead = styled(View)(theme => ({
  width: 32,
  height: 32,
  borderRadius: 16,
  backgroundColor: theme.colorsZolt.greys.grey2,
}));

const Connector = styled(View)<{ isDone: boolean }>((theme, { isDone }) => ({
  height: 4,
  minWidth: 26,
  maxWidth: 300,
  marginHorizontal: 12,
  backgroundColor: isDone ? theme.colorsZolt.status.success : theme.colorsZolt.greys.grey2,
}));

/** Stands centred under its sign. */
const Name = styled(Text)({ width: 70, minHeight: 32, marginLeft: -16, fontSize: 11, lineHeight: 16 });
