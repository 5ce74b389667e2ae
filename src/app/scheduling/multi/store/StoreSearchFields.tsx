import { useRef, useState } from 'react';
import { View } from 'react-native';
import { VSeparator } from '~/app/components/layout';
import { Body } from '~/app/components/typography';
import { useContainer } from '~/app/core/StateContainer';
import { Localized } from '~/app/core/texts';
import { ScheduleProvider } from '../../state/ScheduleProvider';
import { RegionSearch } from './RegionSearch';
import { ScheduleSearchBar } from './ScheduleSearchBar';
import { ScheduleSearchClearButton } from './ScheduleSearchClearButton';

interface StoreSearchFieldsProps {
  serviceId: string;
  onSearch: (text: string) => void;
}

/** A text, or a region where the back end knows those. */
export function StoreSearchFields({ serviceId, onSearch }: StoreSearchFieldsProps) {
  const [text, setText] = useState('');
  const [isSearched, setSearched] = useState(false);
  const hasRegions = useContainer(ScheduleProvider, state => state.featureFlagNeighborhood.data);
  const bar = useRef<{ clear: () => void }>(null);
  const texts = Localized.strings.scheduleFlow.stepFour;
  const change = (typed: string) => {
    setText(typed);
    if (typed) return;
    setSearched(false);
    onSearch('');
  };
  const submit = () => {
    if (!text.trim()) return;
    setSearched(true);
    onSearch(text);
  };
  return (
    <View style={{ marginTop: 16, paddingHorizontal: 16 }}>
      <ScheduleSearchBar
        ref={bar}
        name="store"
        placeholder={texts.searchPlaceholder}
        onValueChange={change}
        onSubmitEditing={submit}
      />
      {/* What a text has found stands right below it. */}
      {isSearched ? (
        <ScheduleSearchClearButton
          icon="zqicon-dismiss"
          label={texts.clearSearch}
          onPress={() => bar.current?.clear()}
        />
      ) : (
        hasRegions && (
          <>
            <VSeparator />
            <Body>{texts.byRegion}</Body>
            <RegionSearch serviceId={serviceId} onSearch={onSearch} />
          </>
        )
      )}
    </View>
  );
}
