import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { usePageName } from '@zq-bc/design-system';
import { useEffect, useState } from 'react';
import { Keyboard, View } from 'react-native';
import { SafeRoom } from '~/app/components/foot-room';
import { closeOnLeave, useCloseOnBack } from '~/app/components/header';
import { Inert } from '~/app/components/inert';
import { Navigation } from '~/app/core/navigation';
import type { PageProps } from '~/app/core/page';
import { pageTitles } from '~/app/core/texts';
import { styled } from '~/app/core/theme';
import { catalogueEvents } from '../catalogueEvents';
import { SearchHistoryOverlay } from '../search/suggestions/SearchHistoryOverlay';
import { SearchNavbarCollection } from './SearchNavbarCollection';
import { SearchResultsListCollection } from './SearchResultsListCollection';

export interface CollectionParams {
  collectionId?: number;
  /** The same under the name that links give it. */
  id?: number;
  expiration?: string;
  sqa?: boolean;
}

/** The way back from the results leads past the collection. */
function searchElsewhere(term: string): void {
  if (term) Navigation.replace('SearchResultsPage', { categoryId: null, campaignId: null, term });
}

/** The products that a banner, a story or a link promotes together. */
export function CollectionPage({ route }: PageProps<'CollectionPage'>) {
  const { collectionId, id, expiration, sqa } = route.params ?? {};
  const navigation = useNavigation<NavigationProp<{ CollectionPage: CollectionParams }>>();
  const [isOverlayShown, setOverlayShown] = useState(false);
  const [term, setTerm] = useState('');
  const hideOverlay = () => {
    Keyboard.dismiss();
    setOverlayShown(false);
  };
  usePageName(pageTitles.productSelection);
  useCloseOnBack(isOverlayShown, hideOverlay);
  useEffect(() => catalogueEvents.collectionViewed(), []);
  useEffect(() => {
    // A browser's address keeps only what links name.
    if (collectionId) navigation.setParams({ id: collectionId });
  }, [navigation, collectionId]);
  const leaving = closeOnLeave(hideOverlay);
  return (
    <Page>
      <Content {...leaving.area}>
        <SearchNavbarCollection
          onSubmitEditing={searchElsewhere}
          onValueChange={setTerm}
          onFocus={() => setOverlayShown(true)}
          {...leaving.field}
        />
        <Content>
          <SearchHistoryOverlay
            visible={isOverlayShown}
            searchTerm={term}
            screenName="/colecao"
            onClose={hideOverlay}
            onTapTerm={searchElsewhere}
          />
          <Inert isOn={isOverlayShown} style={{ flex: 1 }}>
            <SearchResultsListCollection
              collectionId={collectionId ?? id ?? 0}
              expiration={expiration}
              isSQA={sqa}
            />
          </Inert>
        </Content>
      </Content>
    </Page>
  );
}

const Page = styled(SafeRoom)(theme => ({ flex: 1, backgroundColor: theme.color.white }));
const Content = styled(View)({ flex: 1 });
