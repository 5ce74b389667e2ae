import { Localized } from '~/app/core/texts';

interface ServiceTypeInfo {
  icon: string;
  title: string;
  titleSingular?: string;
  title2?: string;
  subtitle: string | null;
}

/** The types of services, and for whom one can be booked. */
const icons = {
  forMe: 'icon.schedule.scheduleForMe',
  forOther: 'icon.schedule.scheduleForOther',
  rapid_test: 'icon.schedule.test',
  service: 'icon.schedule.medicalCrossSignboard',
  combo: 'icon.schedule.medicalCaseAidKit',
  vacine: 'icon.schedule.vaccine',
  covid_test: 'icon.schedule.test',
};

const isKnown = (type: string): type is keyof typeof icons => Object.hasOwn(icons, type);

export function getServiceTypeInfo(type?: string): ServiceTypeInfo | undefined {
  if (type === undefined || !isKnown(type)) return undefined;
  return { icon: icons[type], ...Localized.strings.schedule.services[type] };
}
