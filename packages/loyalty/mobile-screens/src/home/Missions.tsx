/*
 * Loads the month's missions and either lists them under their term or offers a button to start
 * them. The loaded `isStarted` decides between the two, so a successful start loads everything
 * again instead of changing state here. A failed start goes to the parent as a notice, while a
 * failed load is shown in place.
 */
import { Button } from '@zq-bc/design-system';
import { BrandText, Loaded, type Notice, useLoaded, useRefInject, useSubmission } from '@zq-bc/ports';
import type { MissionsInfo } from '@zq-bc-loyalty/business-impl/contracts';
import { View } from 'react-native';
import { answerOf } from '../answerOf';
import { Mission } from './Mission';

/**
 * Compared with the `status` inside the answer, so this case arrives as data and not as an error.
 */
const NOT_FOUND = 404;

/** How long the month's missions last, or when the next ones come. */
function describeTerm({ zoltMissionInfo, zoltMissions }: MissionsInfo): string {
  // A missing count reads as 0, which means today. One day gives "Falta 1 dia para completar as
  // missões", three give "Faltam 3 dias para completar as missões".
  const days = zoltMissionInfo?.daysToEnd ?? 0;
  const left = `${days} ${days === 1 ? 'dia' : 'dias'}`;
  // `every` is true for an empty list, and a missing list counts the same, so without missions the
  // text announces new ones.
  const isDone = zoltMissions?.every(({ status }) => status === 'concluded') ?? true;
  if (isDone) return days === 0 ? 'Novas missões amanhã!' : `Novas missões em ${left}!`;
  return days === 0
    ? 'As missões terminam hoje'
    : `${days === 1 ? 'Falta' : 'Faltam'} ${left} para completar as missões`;
}

/** Points for what a member buys within the month. Who has no missions sees nothing of them. */
export function Missions({ onNotice }: { onNotice: (notice: Notice) => void }) {
  const controller = useRefInject('MissionsController');
  const starter = useRefInject('MissionActiveController');
  const [isStarting, submit] = useSubmission();
  const missions = useLoaded(() =>
    answerOf<MissionsInfo | null>((onSuccess, onError) => {
      controller.subscribeMission({ onSuccess, onError });
      return controller.getMissionsInfo();
    }),
  );
  // `undefined` must pass: there is no data yet while loading or after a failure, and `Loaded`
  // below handles both.
  if (missions.data === null || missions.data?.status === NOT_FOUND) return null;

  const start = async (info: MissionsInfo) => {
    // The failure comes through a callback, not through the promise, so this flag carries it past
    // the `await`.
    let hasFailed = false;
    const onError = () => {
      hasFailed = true;
    };
    // Must precede `activate`, or a failure could come before anyone listens.
    starter.subscribeMission({ onSuccess() {}, onError });
    await starter.activate(info.zoltMissions ?? []);
    if (hasFailed) onNotice({ message: 'Não foi possível começar as missões. Tente novamente.' });
    else missions.retry();
  };

  return (
    <View style={{ gap: 12 }}>
      <BrandText isHeading size={20}>
        Missões do mês
      </BrandText>
      <Loaded load={missions} failure="Não conseguimos carregar as missões.">
        {info =>
          info && (
            <>
              {info.zoltMissionInfo?.isStarted ? (
                <BrandText isQuiet>{describeTerm(info)}</BrandText>
              ) : (
                <Button
                  fullWidth
                  label="Começar missões"
                  loading={isStarting}
                  onPress={() => void submit(() => start(info))}
                />
              )}
              {info.zoltMissions?.map((mission, index) => (
                <Mission key={mission.id} mission={mission} place={index + 1} />
              ))}
            </>
          )
        }
      </Loaded>
    </View>
  );
}
