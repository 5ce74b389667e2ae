import { View } from 'react-native';
import { hues, styled } from '~/app/core/theme';
import { Loading } from './Loading';

const Cover = styled(View)({
  position: 'absolute',
  top: 0,
  right: 0,
  bottom: 0,
  left: 0,
  zIndex: 100,
  alignItems: 'center',
  justifyContent: 'center',
  backgroundColor: hues.veil.light,
});

/** Covers its container while something loads, and takes the taps. */
export const OverlayLoading = ({ hasSpinner = true }: { hasSpinner?: boolean }) => (
  <Cover aria-busy testID="overlay-loading">
    {hasSpinner && <Loading />}
  </Cover>
);

const Foot = styled(View)(({ spacing }) => ({ alignItems: 'center', padding: spacing.medium }));

/** The end of a list whose next page loads. */
export const PaginatedLoading = () => (
  <Foot>
    <Loading />
  </Foot>
);
