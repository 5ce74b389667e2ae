import { memo } from 'react';
import { Shimmer } from '~/app/components/shimmer';
import { styled } from '~/app/core/theme';

const Block = styled(Shimmer)(({ spacing }) => ({ padding: spacing.gutter, paddingTop: spacing.large }));

/** Stands in the form's place while its data loads. */
export const FormShimmer = memo(() => (
  <Block>
    <Shimmer.Form itemCount={5} showSubmit />
  </Block>
));
