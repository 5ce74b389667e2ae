import { Navigation } from '~/app/core/navigation';
import type { PbmProgram } from '../PbmProvider';

/** The products of one programme. */
export function openProgramme({ programId, name }: PbmProgram, pageOrigin?: string): void {
  Navigation.push('SearchResultsPage', {
    programId,
    hasSimpleHeader: true,
    hideSearchBar: true,
    pageOrigin,
    topBar: { title: { text: name } },
  });
}
