/** These types hold an underscore themselves. */
const longTypes = ['covid_test', 'rapid_test'];

/** "vacine_12" is the vaccine 12; the id may be missing. */
export function readServiceLink(link: string): { type: string; serviceId?: string } {
  const longType = longTypes.find(type => link === type || link.startsWith(`${type}_`));
  const [type = '', serviceId] = longType ? [longType, link.slice(longType.length + 1)] : link.split('_');
  return { type, serviceId: serviceId || undefined };
}
