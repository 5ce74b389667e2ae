import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Root, Scroll } from '~/app/components/layout';
import { styled } from '~/app/core/theme';

/** The scrolling body of the pages that confirm an account or recover a password. */
export const AccountBody = ({ children }: { children: ReactNode }) => (
  <Root>
    <Scroll>
      <Content>{children}</Content>
    </Scroll>
  </Root>
);

const Content = styled(View)(({ spacing }) => ({
  padding: spacing.gutter,
  paddingTop: spacing.large,
  paddingBottom: spacing.xLarge,
}));
