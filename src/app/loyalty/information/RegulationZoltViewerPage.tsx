import { HtmlText } from '@zq-bc/design-system';
import { openAddress } from '@zq-bc/ports';
import { LoadingView } from '~/app/components/loading';
import { LoadingState } from '~/app/components/loading-state';
import { Placeholder } from '~/app/components/placeholder';
import { useTheme } from '~/app/core/theme';
import { Content } from './informationStyled';
import { useLiveText } from './useLiveText';

/** The programme's rules, as they are now. */
export function RegulationZoltViewerPage() {
  const { color, fontFamily } = useTheme();
  const { text, isLate, retry } = useLiveText('regulation-zolt', 'regulation');
  return (
    <Content contentContainerStyle={{ flexGrow: 1, padding: 16, paddingBottom: 40 }}>
      <LoadingState loading={text === undefined && !isLate} error={text === undefined && isLate}>
        <LoadingState.Shimmer>
          <LoadingView />
        </LoadingState.Shimmer>
        <LoadingState.ErrorPlaceholder>
          <Placeholder type={Placeholder.Type.Generic} onTap={retry} />
        </LoadingState.ErrorPlaceholder>
        <HtmlText
          html={text ?? ''}
          style={{
            color: color.zolt.neutral.dark,
            fontFamily: fontFamily.primary.regular,
            fontSize: 14,
            lineHeight: 22,
          }}
          boldStyle={{ fontFamily: fontFamily.primary.bold }}
          onLinkPress={openAddress}
        />
      </LoadingState>
    </Content>
  );
}
