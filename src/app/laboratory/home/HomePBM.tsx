import { Card } from '~/app/components/card';
import { HomeCardContent } from '~/app/components/home-card-content';
import { VSeparator } from '~/app/components/layout';
import { LinkButton } from '~/app/components/link-button';
import { useQuery } from '~/app/core/query';
import { Localized } from '~/app/core/texts';

const SHOWN = 4;

/** The first programmes, and the way to all of them. */
export function HomePBM({ onTap }: { onTap: () => void }) {
  const { data, error, loading } = useQuery('list-pbm');
  const logos = data?.listPbm.slice(0, SHOWN).flatMap(({ logoUrl }) => logoUrl ?? []);
  if (logos?.length === 0) return null;
  return (
    <Card.PBM>
      <HomeCardContent images={logos ?? []} loading={loading} error={Boolean(error)} />
      <VSeparator small />
      <LinkButton expanded text={Localized.strings.home.pbm} onTap={onTap} />
    </Card.PBM>
  );
}
