import { useState } from 'react';
import { ScrollView, type StyleProp, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { colors } from './colors';
import { Illustrations } from './Illustrations';
import { listbox } from './listbox';
import { textScaling } from './Text';
import { Touchable } from './Touchable';
import { useThemeContext } from './theme';

type Held = { selected?: boolean } & Record<string, unknown>;

export interface SelectListProps<Option> {
  /** A new list replaces what is chosen by its own `selected`. */
  items: readonly Option[];
  /** The field that an option is known by. */
  id: string;
  /** The field that shows. */
  name: string;
  /** False leaves one choice at most. */
  multiSelect?: boolean;
  disableSelectAll?: boolean;
  /** Told of the option as it was before the press. */
  onChangeText: (option: Option) => void;
  textStyle?: StyleProp<TextStyle>;
  styleContainerEachItem?: StyleProp<ViewStyle>;
  style?: StyleProp<ViewStyle>;
  testIdOrigin?: string;
}

const rowStyle = { minHeight: 56, width: '100%', borderTopWidth: 1, borderColor: '#C7F7F9' } as const;

/** Choices that are all in sight; "Todos" stands for none of them. */
export function SelectList<Option extends object>({
  items,
  id,
  name,
  multiSelect = true,
  disableSelectAll = false,
  onChangeText,
  textStyle,
  styleContainerEachItem = rowStyle,
  style,
  testIdOrigin = '',
}: SelectListProps<Option>) {
  const [given, setGiven] = useState(items);
  const [held, setHeld] = useState(items as readonly Held[]);
  if (given !== items) {
    setGiven(items);
    setHeld(items as readonly Held[]);
  }

  const select = (option: Held, selected: boolean) => ({ [id]: option[id], [name]: option[name], selected });

  const press = (pressed: Held) => {
    const flipped = held.map(option => {
      if (option[id] === pressed[id]) return select(option, !option.selected);
      return multiSelect ? option : select(option, false);
    });
    setHeld(flipped);
    onChangeText(pressed as Option);
  };

  return (
    <View style={style}>
      <ScrollView showsVerticalScrollIndicator={false} {...listbox('Opções')}>
        {!disableSelectAll && (
          <View style={styleContainerEachItem}>
            <Choice
              label={`Todos (${held.length})`}
              accessibilityLabel="Filtrar por todos os parceiros"
              selected={!held.some(({ selected }) => selected)}
              onPress={() => setHeld(held.map(option => select(option, false)))}
            />
          </View>
        )}
        {held.map((option, place) => {
          const label = String(option[name]);
          return (
            // biome-ignore lint/suspicious/noArrayIndexKey: options may lack a key
            <View key={place} style={styleContainerEachItem}>
              <Choice
                label={label}
                accessibilityLabel={label}
                testID={`${testIdOrigin} ${label}`}
                selected={option.selected ?? false}
                textStyle={textStyle}
                onPress={() => press(option)}
              />
            </View>
          );
        })}
      </ScrollView>
    </View>
  );
}

interface ChoiceProps {
  label: string;
  accessibilityLabel: string;
  testID?: string;
  selected: boolean;
  textStyle?: StyleProp<TextStyle>;
  onPress: () => void;
}

function Choice({ label, selected, textStyle, ...touchable }: ChoiceProps) {
  const { fontsZolt } = useThemeContext().theme;
  return (
    <Touchable
      {...touchable}
      role="option"
      aria-selected={selected}
      style={{ flexGrow: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' }}
    >
      <Text
        {...textScaling}
        style={[
          { flexShrink: 1, fontSize: 16, color: colors.darkGrey },
          { fontFamily: selected ? fontsZolt.bold : fontsZolt.regular },
          textStyle,
        ]}
      >
        {label}
      </Text>
      {selected && <Illustrations.checkGreen style={{ marginLeft: 10, marginRight: 8 }} />}
    </Touchable>
  );
}
