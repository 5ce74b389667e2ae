import { useColumn } from '@zq-bc/design-system';
import { FlatList, View } from 'react-native';
import { Root } from '~/app/components/layout';
import { Loading } from '~/app/components/loading';
import { LoadingState } from '~/app/components/loading-state';
import { Placeholder } from '~/app/components/placeholder';
import { H2 } from '~/app/components/typography';
import { useVisitEffect } from '~/app/core/page';
import { useQuery } from '~/app/core/query';
import { Localized } from '~/app/core/texts';
import { styled } from '~/app/core/theme';
import { laboratoryEvents } from '../laboratoryEvents';
import { openProgramme } from './openProgramme';
import { PbmItem } from './PbmItem';

const GAP = 8;

function Programmes() {
  const { width } = useColumn();
  const { data, error, loading, retry } = useQuery('list-pbm');
  const programmes = data?.listPbm ?? [];
  return (
    <LoadingState loading={loading} error={error} data={programmes.length > 0}>
      <LoadingState.Shimmer>
        <Centre>
          <Loading />
          <H2 center>{Localized.strings.pbm.loading}</H2>
        </Centre>
      </LoadingState.Shimmer>
      <LoadingState.ErrorPlaceholder>
        <Placeholder type={Placeholder.Type.Generic} onTap={() => void retry()} />
      </LoadingState.ErrorPlaceholder>
      <LoadingState.EmptyState>
        <Placeholder type={Placeholder.Type.EmptySearch} />
      </LoadingState.EmptyState>
      <FlatList
        numColumns={2}
        data={programmes}
        keyExtractor={({ programId }) => programId}
        contentContainerStyle={{ padding: GAP }}
        renderItem={({ item }) => (
          <PbmItem
            pbm={item}
            flex={1}
            maxWidth={width / 2 - 3 * GAP}
            marginHorizontal={GAP}
            marginVertical={GAP}
            onTap={pbm => openProgramme(pbm)}
          />
        )}
      />
    </LoadingState>
  );
}

const Centre = styled(View)({ flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 16 });

/** All laboratories' programmes. */
export function PbmListPage() {
  useVisitEffect(() => laboratoryEvents.listViewed());
  return (
    <Root bgColor>
      <Programmes />
    </Root>
  );
}
