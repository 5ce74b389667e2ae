import { LatestOnly } from '@zq-bc/ports';
import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { InputLabelOverField } from '~/app/components/field-label';
import { PickerField } from '~/app/components/picker-field';
import { Container } from '~/app/core/container';
import { Localized } from '~/app/core/texts';
import { ScheduleEmptyInformation } from '../../components';
import type { ScheduleRegionOption } from '../../state/records';
import { ScheduleProvider } from '../../state/ScheduleProvider';

interface RegionSearchProps {
  serviceId: string;
  onSearch: (text: string) => void;
}

type Options = readonly ScheduleRegionOption[];
type Ask = () => Promise<Options>;

/** The options of one of the pickers. Only those that were asked for last count. */
function useOptions() {
  const [options, setOptions] = useState<Options>([]);
  const [loading, setLoading] = useState(false);
  /** Asks again for those that could not be loaded. */
  const [retry, setRetry] = useState<() => Promise<void>>();
  const [last] = useState(() => new LatestOnly());
  const hold = (held: Options, isLoading = false) => {
    setOptions(held);
    setLoading(isLoading);
    setRetry(undefined);
  };
  const load = async (ask: Ask) => {
    const isLast = last.begin();
    hold([], true);
    const found = await ask().catch(() => undefined);
    if (!isLast()) return;
    hold(found ?? []);
    if (!found) setRetry(() => () => load(ask));
  };
  const empty = () => {
    last.forget();
    hold([]);
  };
  return { options, loading, load, empty, retry };
}

/** Finds stores by their state, city and district, of those that have any. */
export function RegionSearch({ serviceId, onSearch }: RegionSearchProps) {
  const [chosen, setChosen] = useState({ state: '', city: '', district: '' });
  const states = useOptions();
  const cities = useOptions();
  const districts = useOptions();
  const provider = Container.get(ScheduleProvider);
  const texts = Localized.strings.scheduleFlow.stepFour;

  // biome-ignore lint/correctness/useExhaustiveDependencies: the service stays the same
  useEffect(() => void states.load(() => provider.getStoresStates(serviceId)), []);

  const onPickerStateChange = (state: string) => {
    setChosen({ state, city: '', district: '' });
    districts.empty();
    void cities.load(() => provider.getStoresCities(serviceId, state));
  };
  const onPickerCityChange = (city: string) => {
    setChosen({ ...chosen, city, district: '' });
    void districts.load(() => provider.getStoresDistricts(serviceId, chosen.state, city));
    onSearch(`${city} ${chosen.state}`);
  };
  const onPickerDistrictChange = (district: string) => {
    setChosen({ ...chosen, district });
    onSearch(`${district} ${chosen.city} ${chosen.state}`);
  };

  const pickers = [
    {
      ...states,
      label: texts.state,
      failure: texts.statesFailed,
      value: chosen.state,
      onValueChange: onPickerStateChange,
    },
    {
      ...cities,
      label: texts.city,
      failure: texts.citiesFailed,
      value: chosen.city,
      onValueChange: onPickerCityChange,
    },
    {
      ...districts,
      label: texts.district,
      failure: texts.districtsFailed,
      value: chosen.district,
      onValueChange: onPickerDistrictChange,
    },
  ];
  const failed = pickers.find(({ retry }) => retry);
  return (
    <View style={{ gap: 8 }}>
      {pickers.map(({ label, options, loading, value, onValueChange }) => (
        <InputLabelOverField key={label} label={label}>
          <PickerField
            items={options}
            loading={loading}
            disabled={options.length === 0}
            placeholder={texts.choose}
            value={value || null}
            onValueChange={picked => onValueChange(String(picked))}
          />
        </InputLabelOverField>
      ))}
      {failed && <ScheduleEmptyInformation info={failed.failure} onRetry={failed.retry} />}
    </View>
  );
}
