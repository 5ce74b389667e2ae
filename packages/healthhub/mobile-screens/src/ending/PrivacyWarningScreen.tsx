import { Announced, Button, Link, ListItem } from '@zq-bc/design-system';
import {
  BrandText,
  InDoubtError,
  isSessionOver,
  Loaded,
  messageFor,
  openAddress,
  Rows,
  useRefInject,
  useSubmission,
} from '@zq-bc/ports';
import { AlreadyBookedError, bookingNotices } from '@zq-bc-healthhub/business-impl/contracts';
import { useState } from 'react';
import { Step } from '../components/Step';

interface Problem {
  message: string;
  /** The booking may have been made. */
  isInDoubt?: boolean;
  /** What may help */
  way?: { label: string; onPress: () => void };
}

/** Asks for the consent to use everybody's data, and books. */
export function PrivacyWarningScreen() {
  const controller = useRefInject('PrivacyWarningController');
  const screen = useRefInject('ScreenNavHook');
  const policy = useRefInject('EnvironmentConfig').getByKey('PRIVACY_POLICY_URL');
  const [hasAgreed, setAgreed] = useState(false);
  const [problem, setProblem] = useState<Problem>();
  const [isBooking, submit] = useSubmission();
  const isInDoubt = problem?.isInDoubt === true;
  const toggle = () => setAgreed(!hasAgreed);

  const toHours = { label: 'Escolher outro horário', onPress: () => controller.chooseOtherHours() };
  const toAppointments = { label: 'Ver meus agendamentos', onPress: () => controller.cancel() };
  const tell = (error: Error) => {
    if (isSessionOver(error)) return;
    const message = messageFor(error);
    if (error instanceof InDoubtError) setProblem({ message: bookingNotices.inDoubt, isInDoubt: true });
    else setProblem({ message, way: error instanceof AlreadyBookedError ? toAppointments : toHours });
  };
  const book = async () => {
    setProblem(undefined);
    controller.analyticsLogEventContinue();
    await controller.continue().catch(tell);
  };
  const lookAgain = async () => {
    const isMade = await controller.settle().catch(tell);
    if (isMade === false) setProblem({ message: bookingNotices.notMade });
  };
  screen.useFocusEffect(() => {
    if (isInDoubt) void submit(lookAgain);
  }, [isInDoubt]);

  return (
    <Step
      controller={controller}
      title="Aviso de privacidade"
      next={{ disabled: !hasAgreed, loading: isBooking, onPress: () => void submit(book) }}
    >
      <Loaded load={() => controller.getPrivacyTerms()}>
        {({ text, agreement }) => (
          <>
            <BrandText>{text}</BrandText>
            <Link text="Ler a política de privacidade" onPress={() => openAddress(policy)} />
            <Rows>
              <ListItem
                label={agreement}
                checkboxProps={{ checked: hasAgreed, onChange: toggle }}
                onPress={toggle}
              />
            </Rows>
          </>
        )}
      </Loaded>
      {problem && (
        <Announced>
          <BrandText isStrong color="colors.globalFeedbackNegative500">
            {problem.message}
          </BrandText>
        </Announced>
      )}
      {problem?.way && <Button fullWidth styleType="secondary" disabled={isBooking} {...problem.way} />}
    </Step>
  );
}
