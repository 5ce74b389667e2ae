import { Button, CardInformative, Chip } from '@zq-bc/design-system';
import { BrandText, clock, useNow } from '@zq-bc/ports';
import type { CalendarDay } from '@zq-bc-adherence/business-impl/contracts';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { dayText } from '../components/DatePickerField';
import { FieldTextInput } from '../components/FieldTextInput';
import { Sheet } from '../components/Sheet';

const usualIntervals = ['2', '3', '5', '7', '15', '30'];

function OtherInterval({ onConfirm, onClose }: { onConfirm: (days: string) => void; onClose: () => void }) {
  const [text, setText] = useState('');
  const days = Number(text.trim());
  const isInterval = Number.isInteger(days) && days > 0;
  const confirm = () => {
    if (isInterval) onConfirm(String(days));
  };
  return (
    <Sheet title="Outro intervalo" onClose={onClose}>
      <FieldTextInput
        autoFocus
        label="De quantos em quantos dias?"
        inputMode="numeric"
        maxLength={3}
        value={text}
        onChangeText={setText}
        onSubmitEditing={confirm}
      />
      <Button fullWidth label="Confirmar" disabled={!isInterval} onPress={confirm} />
    </Sheet>
  );
}

function startText(day?: CalendarDay): string {
  if (!day) return ', mas não há mais doses até o fim do tratamento';
  return day === clock.today() ? ' começando hoje' : ` começando em ${dayText(day)}`;
}

interface DayIntervalProps {
  days: string;
  nextDay?: CalendarDay;
  onChange: (days: string) => void;
}

/** Chooses the days between two dose days. */
export function DayInterval({ days, nextDay, onChange }: DayIntervalProps) {
  /** The one that isn't among the usual ones. */
  const [custom, setCustom] = useState(days);
  const [isAsking, setAsking] = useState(false);
  const start = useNow(() => startText(nextDay));
  const intervals = [...new Set([...usualIntervals, custom].filter(Boolean))];
  intervals.sort((one, other) => Number(one) - Number(other));
  const handleAddCustomFrequencyOption = (added: string) => {
    setCustom(added);
    setAsking(false);
    onChange(added);
  };
  return (
    <>
      <BrandText isStrong>Escolha um intervalo de dias</BrandText>
      <View style={styles.chips}>
        {intervals.map(interval => (
          <Chip
            key={interval}
            label={interval}
            selected={interval === days}
            onPress={() => onChange(interval)}
          />
        ))}
        <Chip
          type="suggestion"
          label="Outro"
          iconName="zqicon-plus"
          accessibilityLabel="Outro intervalo"
          onPress={() => setAsking(true)}
        />
      </View>
      {days !== '' && (
        <CardInformative
          fullWidth
          color="informative"
          numberOfLabelLines={3}
          label={`O medicamento será tomado à cada ${days} ${days === '1' ? 'dia' : 'dias'}${start}.`}
        />
      )}
      {isAsking && (
        <OtherInterval onConfirm={handleAddCustomFrequencyOption} onClose={() => setAsking(false)} />
      )}
    </>
  );
}

const styles = StyleSheet.create({ chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 } });
