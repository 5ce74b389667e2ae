import { RadioList } from './RadioList';

const periods = [
  { value: 1, label: '1ª semana', detail: '1 a 7 do mês' },
  { value: 2, label: '2ª semana', detail: '8 a 14 do mês' },
  { value: 3, label: '3ª semana', detail: '15 a 21 do mês' },
  { value: 4, label: '4ª semana', detail: '22 ao último dia' },
];

const frequencies = [30, 60, 90].map(value => ({ value, label: `${value} dias` }));

export interface Rhythm {
  /** Week of the month */
  period?: number;
  /** Days between two deliveries */
  frequency?: number;
}

interface RhythmFieldsProps {
  rhythm: Rhythm;
  isDisabled?: boolean;
  onChange: (rhythm: Rhythm) => void;
}

/** When deliveries come. */
export const RhythmFields = ({ rhythm, isDisabled, onChange }: RhythmFieldsProps) => (
  <>
    <RadioList
      title="Receber na:"
      options={periods}
      chosen={rhythm.period}
      isDisabled={isDisabled}
      onChange={period => onChange({ ...rhythm, period })}
    />
    <RadioList
      title="Entregar a cada:"
      options={frequencies}
      chosen={rhythm.frequency}
      isDisabled={isDisabled}
      onChange={frequency => onChange({ ...rhythm, frequency })}
    />
  </>
);

export const describeRhythm = ({ period, frequency }: { period: number | null; frequency: number | null }) =>
  period && frequency ? `${period}ª semana do mês, a cada ${frequency} dias` : 'Escolha quando receber';
