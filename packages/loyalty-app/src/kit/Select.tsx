import { describedBy } from '@zq-bc/design-system';
import { useId, useState } from 'react';
import { View } from 'react-native';
import { useAnalytics } from '../providers/AnalyticsProvider';
import { BorderLabel } from './BorderLabel';
import { FieldMessage } from './FieldMessage';
import { KitIcon } from './KitIcon';
import { listbox } from './listbox';
import { SelectDialog } from './SelectDialog';
import { Text } from './Text';
import { Touchable } from './Touchable';
import { useThemeContext } from './theme';

interface Option<Value> {
  value: Value;
  label: string;
}

export interface SelectProps<Value> {
  list: readonly Option<Value>[];
  /** Gets an empty text for "Selecione". */
  onSelect: (value: Value | '') => void;
  defaultValue?: Value | '';
  label?: string;
  hideLabel?: boolean;
  /** Asks for a quantity, which is 1 until one is chosen. */
  isCount?: boolean;
  /** False leaves out "Selecione". */
  hasSelect?: boolean;
  status?: 'default' | 'error';
  message?: string;
  onOpen?: () => void;
}

const NONE = 'Selecione';

/** A field whose value is chosen in a window. It shows what the caller holds. */
export function Select<Value extends string | number>({
  list,
  onSelect,
  defaultValue,
  label,
  hideLabel = false,
  isCount = false,
  hasSelect = true,
  status = 'default',
  message,
  onOpen,
}: SelectProps<Value>) {
  const { status: statusColors, backgrounds, greys, dividersBorders } = useThemeContext().theme.colorsZolt;
  const { trackLogEvent } = useAnalytics();
  const [isOpen, setOpen] = useState(false);
  const messageId = useId();

  const isWrong = status === 'error';
  const ground = isWrong ? statusColors.errorLight : backgrounds.lightDefault;
  const chosen = list.find(({ value }) => value === defaultValue);
  const shown = chosen?.label ?? (isCount ? '1' : NONE);
  const options: Option<Value | ''>[] = hasSelect ? [{ value: '', label: NONE }, ...list] : [...list];

  const choose = (option: Option<Value | ''>) => {
    onSelect(option.value);
    setOpen(false);
    void trackLogEvent('pdp-produto', 'clique:opcao', [label, option.label].filter(Boolean).join(':'));
  };

  return (
    <View style={{ width: '100%' }}>
      <Touchable
        accessibilityLabel={`${label ?? (isCount ? 'Quantidade' : 'Opção')}: ${shown}`}
        aria-expanded={isOpen}
        {...describedBy(messageId, isWrong ? message : undefined)}
        onPress={() => setOpen(true)}
        style={{
          width: '100%',
          minHeight: 48,
          flexDirection: 'row',
          alignItems: 'center',
          paddingHorizontal: 8,
          borderWidth: 2,
          borderRadius: 4,
          borderColor: isWrong ? statusColors.error : dividersBorders.inputBorder,
          backgroundColor: ground,
        }}
      >
        <Text
          type="h3"
          colorName={chosen ? 'grey8' : 'grey5'}
          style={{ flex: 3, paddingTop: 10, paddingBottom: 8 }}
        >
          {shown}
        </Text>
        <View style={{ flex: 1, alignItems: 'flex-end' }}>
          <KitIcon source="chevron-down" color={greys.grey5} />
        </View>
      </Touchable>
      {!hideLabel && label ? <BorderLabel ground={ground}>{label}</BorderLabel> : null}
      {isWrong && <FieldMessage id={messageId} message={message} />}
      <SelectDialog
        hasHeader
        titleHeader={label}
        visible={isOpen}
        onClose={() => setOpen(false)}
        onShow={onOpen}
      >
        <View {...listbox(label || 'Opções')}>
          {options.map(option => (
            <Touchable
              key={option.value}
              role="option"
              aria-selected={option === chosen}
              style={{ paddingVertical: 20 }}
              onPress={() => choose(option)}
            >
              <Text type="h4">{option.label}</Text>
            </Touchable>
          ))}
        </View>
      </SelectDialog>
    </View>
  );
}
