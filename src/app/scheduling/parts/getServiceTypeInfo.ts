/**
 * Looks up the icon and the Portuguese texts for a type of service, or for the choice of whom to
 * book for. The table is keyed by the type's text, and an unknown or absent type gives undefined,
 * which callers must handle. The entries forMe and forOther have neither titleSingular nor title2.
 */
interface ServiceTypeInfo {
  icon: string;
  title: string;
  titleSingular?: string;
  title2?: string;
  subtitle: string | null;
}

/**
 * For titles that read the same in all three places.
 */
const same = (title: string) => ({ title, titleSingular: title, title2: title });

/** The types of services, and for whom one can be booked. */
const table: Record<string, ServiceTypeInfo> = {
  forMe: { icon: 'icon.schedule.scheduleForMe', title: 'Agendar para mim', subtitle: null },
  forOther: { icon: 'icon.schedule.scheduleForOther', title: 'Agendar para outra pessoa', subtitle: null },
  rapid_test: {
    icon: 'icon.schedule.test',
    ...same('Testes laboratoriais rápidos'),
    subtitle: 'Hormônios, Ist’s, gravidez e outros',
  },
  service: {
    icon: 'icon.schedule.medicalCrossSignboard',
    ...same('Serviços farmacêuticos'),
    subtitle: 'Glicemia, pressão e outros',
  },
  combo: {
    icon: 'icon.schedule.medicalCaseAidKit',
    ...same('Pacotes de serviços'),
    subtitle: 'Combos de serviços de saúde',
  },
  vacine: {
    icon: 'icon.schedule.vaccine',
    title: 'Vacinas',
    titleSingular: 'Vacina',
    title2: 'Vacinação',
    subtitle: 'Gripe, Febre amarela e outras',
  },
  covid_test: {
    icon: 'icon.schedule.test',
    title: 'Testes para COVID-19',
    titleSingular: 'Teste para COVID-19',
    title2: 'Teste de COVID-19',
    subtitle: 'Rápidos e seguros',
  },
};

/**
 * Object.hasOwn keeps inherited names out: "toString" would otherwise find a function of
 * Object.prototype. The copy keeps a caller's changes away from the shared table.
 */
export function getServiceTypeInfo(type?: string): ServiceTypeInfo | undefined {
  const info = type !== undefined && Object.hasOwn(table, type) ? table[type] : undefined;
  return info && { ...info };
}
