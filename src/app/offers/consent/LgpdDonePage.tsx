import { TitleFocus } from '@zq-bc/design-system';
import { View } from 'react-native';
import { AssetImage } from '~/app/components/asset-image';
import { Button } from '~/app/components/button';
import { VSeparator } from '~/app/components/layout';
import { Body, H1 } from '~/app/components/typography';
import { Navigation } from '~/app/core/navigation';
import type { PageProps } from '~/app/core/page';
import { Localized } from '~/app/core/texts';
import { styled } from '~/app/core/theme';

export interface ConsentDoneParams {
  goBackToZoltProgram?: () => void;
  /** False where the customer had to answer before going on. */
  isMenu: boolean;
  /** The key of the consents' page. */
  previousComponentId: string;
}

/** Confirms the answers, and leads back to where the customer came from. */
export function LgpdDonePage({ route }: PageProps<'LgpdDonePage'>) {
  const { goBackToZoltProgram, isMenu = true, previousComponentId = '' } = route.params ?? {};
  const { messageSuccessUpdate, doneDescription, done, goOn } = Localized.strings.lgpd;
  const finish = () => {
    Navigation.close(previousComponentId);
    Navigation.close(route.key);
    goBackToZoltProgram?.();
  };
  return (
    <Page>
      <AssetImage value="image.custom.lgpdImage" size="xlarge" />
      <VSeparator height={24} />
      <TitleFocus>
        <H1 center>{messageSuccessUpdate}</H1>
      </TitleFocus>
      <VSeparator small />
      <Body center>{doneDescription}</Body>
      <VSeparator height={32} />
      <Button.CallToAction expanded text={isMenu ? done : goOn} onTap={finish} />
    </Page>
  );
}

const Page = styled(View)(({ color }) => ({
  flex: 1,
  alignItems: 'center',
  justifyContent: 'center',
  padding: 24,
  backgroundColor: color.white,
}));
