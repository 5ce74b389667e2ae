import { Root } from '~/app/components/layout';
import { OverlayLoading } from '~/app/components/loading';
import { LoadingState } from '~/app/components/loading-state';
import { Placeholder } from '~/app/components/placeholder';
import { ANALYTICS_STRINGS } from '~/app/core/analytics';
import { Navigation, type Subscription } from '~/app/core/navigation';
import { AppPageComponent, type PageProps } from '~/app/core/page';
import { useQuery } from '~/app/core/query';
import { Localized } from '~/app/core/texts';
import { FixedMessage } from '../components/FixedMessage';
import { flyerEvents } from './flyerEvents';
import { PDFViewer } from './PDFViewer';

const { CLOSE_ALERT } = ANALYTICS_STRINGS.MORE.STORES.TABLOID.NAVIGATION;

function handleErrorBackPress(): void {
  Navigation.dismissModal();
  flyerEvents.leftWithout();
}

function Flyer({ priceRangeId }: { priceRangeId: number }) {
  const { data, loading, error, retry } = useQuery('get-tabloid', { priceRangeId });
  const flyer = data?.getTabloid.tabloid;
  return (
    <LoadingState loading={loading} error={error} data={Boolean(flyer)}>
      <LoadingState.Shimmer>
        <OverlayLoading />
      </LoadingState.Shimmer>
      <LoadingState.ErrorPlaceholder>
        <Placeholder type={Placeholder.Type.Generic} onTap={() => void retry()} />
      </LoadingState.ErrorPlaceholder>
      <LoadingState.EmptyState>
        <Placeholder type={Placeholder.Type.NoTabloid} onTap={handleErrorBackPress} />
      </LoadingState.EmptyState>
      <FixedMessage message={Localized.strings.components.tabloid.pdfAlert} analyticsClose={CLOSE_ALERT} />
      <PDFViewer url={`data:application/pdf;base64,${flyer?.docTabloide}`} />
    </LoadingState>
  );
}

/** The offers flyer of a store's price range. */
export class TabloidViewerPage extends AppPageComponent<PageProps<'TabloidViewerPage'>> {
  private visits?: Subscription;

  override componentDidMount() {
    this.visits = Navigation.events().bindComponent(this);
  }

  override componentWillUnmount() {
    this.visits?.remove();
  }

  override componentDidAppear() {
    flyerEvents.opened();
  }

  override render() {
    return (
      <Root>
        <Flyer priceRangeId={this.props.route.params?.priceRangeId ?? 0} />
      </Root>
    );
  }
}
