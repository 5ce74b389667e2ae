import { useColumn } from '@zq-bc/design-system';
import { FlatList } from 'react-native';
import { Root } from '~/app/components/layout';
import { LoadingState } from '~/app/components/loading-state';
import { Placeholder } from '~/app/components/placeholder';
import { H2 } from '~/app/components/typography';
import { ANALYTICS_STRINGS, AnalyticsService } from '~/app/core/analytics';
import { Container } from '~/app/core/container';
import { Navigation, type Subscription } from '~/app/core/navigation';
import { AppPageComponent } from '~/app/core/page';
import { useQuery } from '~/app/core/query';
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
        <H2 center>Carregando...</H2>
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

/** All laboratories' programmes. */
export class PbmListPage extends AppPageComponent {
  private visits?: Subscription;

  override componentDidMount() {
    this.visits = Navigation.events().bindComponent(this);
  }

  override componentWillUnmount() {
    this.visits?.remove();
  }

  override componentDidAppear() {
    Container.get(AnalyticsService).sendEvent(ANALYTICS_STRINGS.BUY.PBM.LIST_OPEN_SCREEN);
  }

  override render() {
    return (
      <Root bgColor>
        <Programmes />
      </Root>
    );
  }
}
