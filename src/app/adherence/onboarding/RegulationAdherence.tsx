import { Container } from '~/app/core/container';
import { EnvironmentService } from '~/app/core/environment';
import { PDFViewer } from '~/app/stores/shared';
import { AdherencePage } from '../widgets/AdherencePage';
import { TopNavigator } from '../widgets/TopNavigator';

/** The programme's regulation. */
export const RegulationAdherence = () => (
  <AdherencePage>
    <TopNavigator goBack title="Regulamento" />
    <PDFViewer url={Container.get(EnvironmentService).getString('ADHERENCE_REGULATION_URL')} />
  </AdherencePage>
);
