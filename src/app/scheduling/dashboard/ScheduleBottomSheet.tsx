import { BottomSheet } from '~/app/components/bottom-sheet';
import { Button } from '~/app/components/button';
import { VBox } from '~/app/components/layout';
import { Body } from '~/app/components/typography';
import { useClosePage } from '~/app/core/navigation';
import type { PageProps } from '~/app/core/page';
import { Localized } from '~/app/core/texts';

/** The answer to a frequent question. */
export function ScheduleBottomSheet({ route: { params } }: PageProps<'ScheduleBottomSheet'>) {
  const closePage = useClosePage();
  return (
    <BottomSheet centerTitle title={params?.title} onClose={closePage}>
      <VBox style={{ gap: 24, paddingVertical: 16 }}>
        <Body center noGutter type="gray">
          {params?.description}
        </Body>
        <Button.Lightest
          expanded
          text={Localized.strings.schedule.dashboard.bottomSheet.buttonText}
          onTap={closePage}
        />
      </VBox>
    </BottomSheet>
  );
}
