import { useContainer } from '~/app/core/StateContainer';
import { PbmConflictAlert } from '../card/PbmConflictAlert';
import type { DiscountSteps } from './DiscountSteps';
import { PbmBannerMed } from './PbmBannerMed';
import PbmModal from './PbmModal';

/** What the way to a laboratory's price asks the customer. */
export function DiscountDialogs({ steps }: { steps: DiscountSteps }) {
  const { accountModal, requestedData, conflict, isBusy } = useContainer(steps, state => state);
  return (
    <>
      <PbmModal
        isVisible={Boolean(accountModal)}
        type={accountModal}
        onClose={steps.closeAccountModal}
        onTapButton={steps.handleFlowRedirect}
      />
      <PbmBannerMed
        isVisible={Boolean(requestedData)}
        isShowOnModalOnlyDoctorData={requestedData === 'doctor'}
        loading={isBusy}
        submitForm={result => void steps.activatePbmRecipeData(result)}
        dismissModal={steps.dismissModal}
      />
      <PbmConflictAlert
        isVisible={Boolean(conflict)}
        pbm={conflict}
        loading={isBusy}
        onAlertTap={() => void steps.handlePbmAlertTap()}
        onCancelTap={steps.closeConflict}
      />
    </>
  );
}
