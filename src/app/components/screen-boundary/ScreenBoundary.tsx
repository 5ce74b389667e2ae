import type { ReactNode } from 'react';
import { View } from 'react-native';
import { useClosePage } from '~/app/core/navigation';
import { Localized } from '~/app/core/texts';
import { styled } from '~/app/core/theme';
import { ErrorBoundary } from '../error-boundary';
import { Placeholder } from '../placeholder';

interface FailureProps {
  /** There is no header with a way back. */
  needsWayBack?: boolean;
  tryAgain: () => void;
}

function Failure({ needsWayBack, tryAgain }: FailureProps) {
  const close = useClosePage();
  return (
    <Page>
      <Placeholder
        type={Placeholder.Type.Generic}
        onTap={tryAgain}
        onTapSecondary={needsWayBack ? close : undefined}
        sencodaryButtonText={Localized.strings.general.back}
      />
    </Page>
  );
}

type BoundaryProps = Pick<FailureProps, 'needsWayBack'> & { children: ReactNode };

/** Keeps a page or a package's screen that can't be drawn from taking the app with it. */
export const ScreenBoundary = ({ children, needsWayBack }: BoundaryProps) => (
  <ErrorBoundary fallback={tryAgain => <Failure needsWayBack={needsWayBack} tryAgain={tryAgain} />}>
    {children}
  </ErrorBoundary>
);

const Page = styled(View)(({ color }) => ({ flex: 1, backgroundColor: color.white }));
