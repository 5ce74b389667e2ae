import { usePageName } from '@zq-bc/design-system';
import { useEffect, useRef, useState } from 'react';
import { ScrollView, View } from 'react-native';
import { VSeparator } from '~/app/components/layout';
import { Navigation } from '~/app/core/navigation';
import { useVisitEffect } from '~/app/core/page';
import { useQuery, useRetryOnReturn } from '~/app/core/query';
import { Localized, pageTitles } from '~/app/core/texts';
import { styled, useTheme } from '~/app/core/theme';
import { ZoltModal } from '../modal/ZoltModal';
import { openAccelerator } from '../openAccelerator';
import { type Accelerator, sortAccelerators } from './accelerators';
import { HomeCardMissions } from './HomeCardMissions';
import { homeEvents } from './homeEvents';
import { ZoltHomeContainer } from './homeStyles';
import { getInformationSheets } from './informationSheets';
import { useMemberStanding } from './useMemberStanding';
import { type ConcludedMission, useMissions } from './useMissions';
import { ZoltHomeAcceleratorCarousel } from './ZoltHomeAcceleratorCarousel';
import { ZoltHomeHeader } from './ZoltHomeHeader';
import { ZoltHomeHowToWin } from './ZoltHomeHowToWin';
import { type Information, ZoltHomeMoreInfo } from './ZoltHomeMoreInfo';
import { ZoltHomeSuperiorTiles } from './ZoltHomeSuperiorTiles';

const information = {
  faq: 'Mechanic2A',
  contact: 'Mechanic2B',
  regulation: 'RegulationZoltViewerPage',
} as const;

function openInformation(kind: Information): void {
  homeEvents.informationOpened(kind);
  Navigation.push(information[kind]);
}

function showProducts(accelerator: Accelerator, position: number): void {
  homeEvents.acceleratorOpened(accelerator, position);
  openAccelerator(accelerator);
}

/** The programme explained, by the tiles at the top. */
function Explanations({ onCatalogue }: { onCatalogue: () => void }) {
  const { color } = useTheme();
  const [shown, setShown] = useState<number>();
  const sheets = getInformationSheets();
  const sheet = shown === undefined ? undefined : sheets[shown];
  const close = () => setShown(undefined);
  const open = (index: number) => {
    if (sheets[index]) homeEvents.sheetOpened(sheets[index].about);
    setShown(index);
  };
  return (
    <Tiles>
      {sheets.map(({ title, icon, testId }, index) => (
        <ZoltHomeSuperiorTiles
          key={title}
          text={title}
          iconImg={icon}
          iconColor={color.zolt.highlight.accessory}
          index={index}
          onTouch={open}
          testID={testId}
        />
      ))}
      {sheet && (
        <ZoltModal
          isVisible
          title={sheet.title}
          description={[sheet.description]}
          hasImage={sheet.images.length > 0}
          image={sheet.images}
          buttonText={sheet.buttonText}
          index={shown}
          onTouch={close}
          onShowCatalog={() => {
            close();
            onCatalogue();
          }}
          onClose={close}
        />
      )}
    </Tiles>
  );
}

function MissionConcluded({ mission, onClose }: { mission: ConcludedMission; onClose: () => void }) {
  const texts = Localized.strings.zolt.home_zolt;
  const [d0, d1, d2, d3] = texts.descriptionMissionConcluded;
  const { index, zoltMission } = mission;
  return (
    <ZoltModal
      isVisible
      hasTopImage
      title={`${texts.youConcludedMission} ${index + 1}!`}
      description={[`${d0} `, `${d1} ${zoltMission.amountPoints} ${d2}`, `\n${d3}`]}
      buttonText={texts.submit}
      onTouch={() => {
        homeEvents.missionRead(index);
        onClose();
      }}
      onClose={onClose}
    />
  );
}

/** The programme's page in the shop: a member's points, and how to earn more. Each part loads, and fails, on its own. */
export function HomePageZolt() {
  const { color } = useTheme();
  const standing = useMemberStanding();
  const missions = useMissions();
  const accelerators = useQuery('get-zolt-new-accelerators');
  const list = accelerators.data?.getNewAccelerators;
  const wasLeft = useRef(false);
  const isBalanceOld = useRef(false);

  useEffect(() => {
    if (list) homeEvents.acceleratorsSeen(list);
  }, [list]);

  const comeBack = () => {
    homeEvents.pageSeenAgain();
    if (isBalanceOld.current) void standing.load();
    isBalanceOld.current = false;
  };
  usePageName(pageTitles.loyalty);
  useRetryOnReturn(standing.hasFailed && standing.load);
  useVisitEffect(() => {
    homeEvents.pageViewed();
    if (wasLeft.current) comeBack();
    return () => {
      wasLeft.current = true;
    };
  });

  const openProgramme = () => {
    Navigation.push('EmbeddedZolt');
    isBalanceOld.current = true;
  };
  const openCatalogue = () => {
    homeEvents.catalogueOpened();
    openProgramme();
  };

  return (
    <ZoltHomeContainer>
      <ZoltHomeHeader
        isLoading={standing.isLoading}
        error={standing.hasFailed}
        isActive={standing.isActive}
        total={standing.balance}
        onEmbeddedOpen={openProgramme}
        onPressError={() => void standing.load()}
      />
      <ScrollView>
        <VSeparator height={32} />
        <Explanations onCatalogue={openCatalogue} />
        <ZoltHomeHowToWin />
        {!missions.isMissing && (
          <>
            <HomeCardMissions
              data={missions.missions}
              info={missions.info}
              isLoading={missions.isLoading}
              isError={missions.isError}
              loadingButton={missions.isStarting}
              onPressStartMission={missions.start}
              onPressError={missions.retry}
            />
            <VSeparator />
          </>
        )}
        <ZoltHomeAcceleratorCarousel
          isLoading={accelerators.loading && !list}
          isError={Boolean(accelerators.error)}
          data={list && sortAccelerators(list)}
          showProducts={showProducts}
          onPressError={() => void accelerators.retry()}
        />
        <VSeparator height={32} />
        <ZoltHomeMoreInfo tintColor={color.zolt.highlight.primary} handleMoreInfoTouch={openInformation} />
      </ScrollView>
      {missions.concluded && (
        <MissionConcluded mission={missions.concluded} onClose={missions.closeConcluded} />
      )}
    </ZoltHomeContainer>
  );
}

const Tiles = styled(View)(({ spacing }) => ({
  flexDirection: 'row',
  flexWrap: 'wrap',
  justifyContent: 'space-evenly',
  rowGap: spacing.small,
  marginBottom: spacing.medium,
}));
