import { View, type ViewProps } from 'react-native';
import { styled } from '~/app/core/theme';
import { Loading } from './Loading';

const Room = styled(View)(({ spacing }) => ({
  flexGrow: 1,
  alignItems: 'center',
  justifyContent: 'center',
  padding: spacing.large,
}));

/** Fills the room of what is on its way, be it a page or a part of one. */
export const LoadingView = (props: ViewProps) => (
  <Room {...props}>
    <Loading />
  </Room>
);
