import { enumRegulations, type RegulationName } from '../../content/regulations';
import { HTMLRender } from '../../kit/HTMLRender';
import { ZoltThemeDefault } from '../../kit/theme';

const heads: Record<RegulationName, [title: string, updated: string]> = {
  WQ: ['Regulamento Pomar Doce Mais', '04/2023'],
  KX: ['Regulamento Clube Ultri', '11/2022'],
  QU: ['Regulamento Sua Calmi Quor', '06/2023'],
  CT: ['Regulamento Calmitov &amp; Você', '06/2023'],
  app: ['Regulamento Zolt', '21/08/2023'],
  privacidade: ['Aviso de Privacidade', '31/08/2023'],
};

interface RegulationTextProps {
  name: RegulationName;
  /** A newer one than the app brings along */
  html?: string | null;
}

/** A regulation, with its title and the day of its last change in a box that scrolls with it */
export function RegulationText({ name, html }: RegulationTextProps) {
  const [title, updated] = heads[name];
  const { primaryLight } = ZoltThemeDefault.colorsZolt.brands;
  const box = `margin: 40px 32px; padding: 64px; border-radius: 20px; background: ${primaryLight};`;
  const head = `<h1 style="margin: 0 0 32px; font-size: 64px;">${title}</h1>DATA DA ÚLTIMA ATUALIZAÇÃO:<br>${updated}`;
  return (
    <HTMLRender
      title={title}
      html={`<div style="${box}">${head}</div><div style="padding: 0 32px 64px;">${html ?? enumRegulations[name]}</div>`}
    />
  );
}
