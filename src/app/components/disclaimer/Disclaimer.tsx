import { View } from 'react-native';
import { styled } from '~/app/core/theme';
import { DividerGray } from '../layout';
import { BodySecondary } from '../typography';

/** A legal notice at the end of a page. */
export const Disclaimer = ({ string }: { string: string }) => (
  <View>
    <DividerGray />
    <Text>{string}</Text>
    <DividerGray />
  </View>
);

const Text = styled(BodySecondary)(theme => ({
  paddingVertical: theme.spacing.medium,
  paddingHorizontal: theme.spacing.gutter,
}));
