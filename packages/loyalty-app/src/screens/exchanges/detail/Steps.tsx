import { View } from 'react-native';
import { KitIcon } from '../../../kit/KitIcon';
import { Text } from '../../../kit/Text';
import { ValuePx } from '../../../kit/theme';
import { ZoltThemeDefault } from '../../../kit/ZoltThemeDefault';

const { status: colors, greys } = ZoltThemeDefault.colorsZolt;

/** How far an order has come */
interface Progress {
  currentStatus: 'success' | 'error';
  /** From 1 on */
  currentStep: number;
  /** In place of the step's own name */
  currentTitle?: string;
}

const success = (currentStep: number): Progress => ({ currentStatus: 'success', currentStep });
const error = (currentStep: number, currentTitle?: string): Progress => ({
  currentStatus: 'error',
  currentStep,
  currentTitle,
});

const progresses: Readonly<Record<string, Progress | undefined>> = {
  SUBMITTED: success(1),
  PAYMENT_APPROVED: success(1),
  SELLER_APPROVED: success(2),
  DELIVERY_IN_PROGRESS: success(3),
  COMPLETED_SHIPMENT: success(4),
  CANCELLED_PAYMENT: error(1),
  CANCELLED_ANTI_FRAUD: error(1),
  CANCELLED_SUBORDER_MANUAL: error(1, 'Troca cancelada'),
  CANCELLED_SELLER: error(2),
  CANCELLED_SUBORDER_SELLER: error(2, 'Cancelado pelo parceiro'),
  CANCELLED_SUBORDER_CLIENT: error(3),
  EXPIRED_VOUCHER: error(3),
};

export const updateStepperProps = (statusCode: string): Progress => progresses[statusCode] ?? success(1);

export interface Step {
  name: string;
  /** "info-circle" is a step to come, an empty circle. */
  icon: 'check-circle' | 'times-circle' | 'info-circle';
  color: string;
}

/** How one step looks: what lies behind has worked, whatever came after it. */
export function switchStatusStep(
  { currentStep, currentStatus }: Progress,
  position: number,
): Omit<Step, 'name'> {
  if (currentStep > position || (currentStep === position && currentStatus === 'success'))
    return { icon: 'check-circle', color: colors.success };
  return { icon: currentStep === position ? 'times-circle' : 'info-circle', color: colors.error };
}

const names = ['Troca recebida', 'Aprovada pelo parceiro', 'Liberada para você', 'Concluída'];

function StepItem({ name, icon, color, barColor }: Step & { barColor?: string }) {
  const size = ValuePx(32);
  return (
    <View style={{ flex: 1, alignItems: 'center' }}>
      {barColor && (
        <View
          style={{
            position: 'absolute',
            top: size / 2 - 2,
            right: ValuePx(-16),
            width: ValuePx(32),
            height: ValuePx(4),
            backgroundColor: barColor,
          }}
        />
      )}
      <View style={{ borderRadius: size, backgroundColor: greys.white }}>
        {icon === 'info-circle' ? (
          <View style={{ width: size, height: size, borderRadius: size, backgroundColor: greys.grey2 }} />
        ) : (
          <KitIcon source={icon} size={size} color={color} />
        )}
      </View>
      <Text
        align="center"
        colorName="grey5"
        numberOfLines={3}
        style={{
          marginTop: 4,
          width: ValuePx(65),
          minHeight: 40,
          fontSize: ValuePx(11),
          lineHeight: ValuePx(16),
        }}
      >
        {name}
      </Text>
    </View>
  );
}

/** Steps side by side; what has been done is tied together. */
export const Steps = ({ array }: { array: Step[] }) => (
  <View aria-hidden style={{ flexDirection: 'row' }}>
    {array.map((step, index) => (
      <StepItem
        key={step.name}
        {...step}
        barColor={
          index === array.length - 1
            ? undefined
            : array[index + 1]?.icon === 'info-circle'
              ? greys.grey2
              : step.color
        }
      />
    ))}
  </View>
);

/** How far an exchange has come, from its status */
export function ExchangeSteps({ statusCode }: { statusCode: string }) {
  const progress = updateStepperProps(statusCode);
  const array = names.map((name, index) => ({
    ...switchStatusStep(progress, index + 1),
    name: (index + 1 === progress.currentStep && progress.currentTitle) || name,
  }));
  const reached = array[progress.currentStep - 1]?.name;
  return (
    <View
      accessible
      accessibilityLabel={`Etapa ${progress.currentStep} de ${names.length}: ${reached}`}
      style={{ padding: 16, paddingTop: 24 }}
    >
      <Steps array={array} />
    </View>
  );
}
