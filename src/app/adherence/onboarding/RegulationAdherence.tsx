import { Container } from '~/app/core/container';
import { EnvironmentService } from '~/app/core/environment';
import { Localized } from '~/app/core/texts';
import { PDFViewer } from '~/app/stores/shared';
import { AdherencePage } from '../components/AdherencePage';
import { TopNavigator } from '../components/TopNavigator';

/** The programme's regulation. */
export const RegulationAdherence = () => (
  <AdherencePage>
    <TopNavigator goBack title={Localized.strings.adherence.regulation} />
    <PDFViewer url={Container.get(EnvironmentService).getString('ADHERENCE_REGULATION_URL')} />
  </AdherencePage>
);
