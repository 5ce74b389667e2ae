import { AssetImage } from '~/app/components/asset-image';
import { LoadingView } from '~/app/components/loading';
import { LoadingState } from '~/app/components/loading-state';
import { Placeholder } from '~/app/components/placeholder';
import { Navigation } from '~/app/core/navigation';
import { useVisitEffect } from '~/app/core/page';
import { useQuery } from '~/app/core/query';
import { Localized } from '~/app/core/texts';
import { useTheme } from '~/app/core/theme';
import { informationEvents } from './informationEvents';
import { Content, Greetings, InfoRow, InfoText, InfoTouchable } from './informationStyled';

/** What members ask most. */
export function Mechanic2() {
  useVisitEffect(informationEvents.faqSeen);
  const { color } = useTheme();
  const { data, error, loading, retry } = useQuery('get-zolt-faq');
  const questions = data?.getZoltFaqs;
  return (
    <Content contentContainerStyle={{ flexGrow: 1 }}>
      <LoadingState loading={loading} error={error} data={questions && questions.length > 0}>
        <LoadingState.Shimmer>
          <LoadingView />
        </LoadingState.Shimmer>
        <LoadingState.ErrorPlaceholder>
          <Placeholder type={Placeholder.Type.Generic} onTap={() => void retry()} />
        </LoadingState.ErrorPlaceholder>
        <LoadingState.EmptyState>
          <Greetings style={{ padding: 24 }}>{Localized.strings.zolt.mechanic_02.empty}</Greetings>
        </LoadingState.EmptyState>
        {questions?.map(item => (
          <InfoTouchable
            key={item.id}
            onPress={() => {
              informationEvents.questionPressed(item.question);
              Navigation.push('Mechanic3', item);
            }}
          >
            <InfoRow>
              <InfoText>{item.question}</InfoText>
              <AssetImage
                value="icon.atomic.zolt.chevronZolt"
                type={color.zolt.highlight.primary}
                size="xxsmall"
              />
            </InfoRow>
          </InfoTouchable>
        ))}
      </LoadingState>
    </Content>
  );
}
