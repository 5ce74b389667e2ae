import { BRAND_TOKENS as tokens } from '@zq-bc/design-system';
import { Fragment, type ReactNode } from 'react';
import { Text, View, type ViewProps, type ViewStyle } from 'react-native';
import { styled } from '~/app/core/theme';
import { RadioButton } from './RadioButton';

interface Option<Value> {
  value: Value;
  /** The option's label, unless `renderItem` draws another. */
  text?: string;
}

interface RadioButtonProviderProps<Value, Item extends Option<Value>> {
  items: { title: string; data: readonly Item[] };
  value?: Value;
  onSelect?: (value: Value) => void;
  disabled?: boolean;
  testID?: string;
  renderHeader?: () => ReactNode;
  renderItem?: (item: Item) => ReactNode;
  /** Leaves the options without a label. */
  hideItem?: boolean;
  /** Drawn between two options. */
  renderDivisor?: () => ReactNode;
  containerProps?: ViewProps & ViewStyle;
  alignItems?: ViewStyle['alignItems'];
}

const RadioButtonProviderContainer = styled(View)<ViewStyle>((_theme, props) => ({
  paddingTop: props.paddingTop ?? 20,
  paddingLeft: props.paddingLeft ?? 20,
  paddingRight: props.paddingRight ?? 20,
  paddingBottom: props.paddingBottom ?? 0,
}));

const RadioButtonHeader = styled(Text)({
  marginBottom: tokens.spacingInsetTiny,
  color: tokens.colorContent900,
  fontFamily: tokens.fontFamilyGlobal,
  fontWeight: tokens.fontWeightBold,
  fontSize: tokens.fontSizeTiny,
  lineHeight: 22,
});

const RadioLabel = styled(Text)<{ disabled?: boolean }>((_theme, { disabled }) => ({
  flex: 1,
  marginLeft: 20,
  color: disabled ? tokens.colorContent500 : tokens.colorContent900,
  fontFamily: tokens.fontFamilyGlobal,
  fontWeight: tokens.fontWeightRegular,
  fontSize: tokens.fontSizeMicro,
  lineHeight: 20,
}));

const DivisorRadioButton = styled(View)({
  width: '100%',
  height: 1,
  backgroundColor: tokens.colorBackground300,
});

/** A titled list of choices of which one holds. The owner keeps the chosen value. */
function RadioButtonProvider<Value, Item extends Option<Value>>(
  props: RadioButtonProviderProps<Value, Item>,
) {
  const { items, value, onSelect, disabled, testID, renderHeader, renderItem, hideItem, renderDivisor } =
    props;
  return (
    <RadioButtonProviderContainer
      role="radiogroup"
      aria-label={items.title}
      testID={`${testID}-container-provider`}
      {...props.containerProps}
    >
      {renderHeader ? (
        renderHeader()
      ) : (
        <RadioButtonHeader role="heading" testID={`${testID}-header-provider`}>
          {items.title}
        </RadioButtonHeader>
      )}
      {items.data.map((item, index) => (
        <Fragment key={`radio-button-${item.value}`}>
          <RadioButton
            value={item.value}
            selected={value === item.value}
            disabled={disabled}
            alignItems={props.alignItems}
            onPress={onSelect}
            testID={`${testID}-items`}
          >
            {renderItem?.(item)}
            {!renderItem && !hideItem && (
              <RadioLabel disabled={disabled} testID={`${testID}-radio-label`}>
                {item.text}
              </RadioLabel>
            )}
          </RadioButton>
          {index < items.data.length - 1 && renderDivisor?.()}
        </Fragment>
      ))}
    </RadioButtonProviderContainer>
  );
}

export const RadioButtonGroup = {
  Provider: RadioButtonProvider,
  Button: RadioButton,
  Label: RadioLabel,
  Header: RadioButtonHeader,
  Divisor: DivisorRadioButton,
};
