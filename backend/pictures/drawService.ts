/** What stands for each kind of health service, on a grid of 100 by 100. */
const drawings: Record<string, { tint: string; shapes: string }> = {
  vacine: {
    tint: '#1F8A55',
    shapes: `<g transform="rotate(45 50 50)"><rect x="36" y="26" width="28" height="44" rx="4" fill="#fff" stroke="currentColor" stroke-width="4"/>
<rect x="40" y="44" width="20" height="22" fill="currentColor" opacity=".45"/><path d="M50 26V8M38 8h24M30 26h40M50 70v24M43 34h7M43 42h7" stroke="currentColor" stroke-width="4" stroke-linecap="round" fill="none"/></g>`,
  },
  rapid_test: {
    tint: '#C2621B',
    shapes: `<path d="M34 12h22M38 12v62a7 7 0 0 0 14 0V12" fill="#fff" stroke="currentColor" stroke-width="4" stroke-linecap="round"/>
<path d="M40 46h10v28a5 5 0 0 1-10 0Z" fill="currentColor" opacity=".45"/><path d="M72 40c8 11 11 16 11 22a11 11 0 0 1-22 0c0-6 3-11 11-22Z" fill="currentColor"/>`,
  },
  service: {
    tint: '#2A6FC2',
    shapes: `<path d="M50 86C22 66 12 52 12 36a19 19 0 0 1 38-6 19 19 0 0 1 38 6c0 16-10 30-38 50Z" fill="#fff" stroke="currentColor" stroke-width="4" stroke-linejoin="round"/>
<path d="M16 50h18l6-14 10 28 8-18 4 4h22" fill="none" stroke="currentColor" stroke-width="4" stroke-linecap="round" stroke-linejoin="round"/>`,
  },
  covid_test: {
    tint: '#7447B8',
    shapes: `<rect x="30" y="10" width="40" height="80" rx="8" fill="#fff" stroke="currentColor" stroke-width="4"/>
<rect x="41" y="22" width="18" height="34" rx="4" fill="currentColor" opacity=".2"/><path d="M44 32h12M44 42h12" stroke="currentColor" stroke-width="4" stroke-linecap="round"/>
<circle cx="50" cy="72" r="7" fill="currentColor"/>`,
  },
  combo: {
    tint: '#A57A0A',
    shapes: `<path d="M36 28v-8a6 6 0 0 1 6-6h16a6 6 0 0 1 6 6v8" fill="none" stroke="currentColor" stroke-width="4"/>
<rect x="12" y="28" width="76" height="56" rx="8" fill="#fff" stroke="currentColor" stroke-width="4"/><path d="M50 42v28M36 56h28" stroke="currentColor" stroke-width="9" stroke-linecap="round"/>`,
  },
  dashboard: {
    tint: '#4A5468',
    shapes: `<rect x="14" y="20" width="72" height="66" rx="8" fill="#fff" stroke="currentColor" stroke-width="4"/><path d="M14 40h72M32 12v16M68 12v16" stroke="currentColor" stroke-width="4" stroke-linecap="round"/>
<path d="m36 62 10 10 20-20" fill="none" stroke="currentColor" stroke-width="6" stroke-linecap="round" stroke-linejoin="round"/>`,
  },
};

/** The picture at the head of a service's card. */
export function drawService(name: string): string | undefined {
  const drawing = Object.hasOwn(drawings, name) ? drawings[name] : undefined;
  return (
    drawing &&
    `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 250 118" width="500" height="236" color="${drawing.tint}">
<circle cx="125" cy="64" r="52" fill="#fff" opacity=".55"/><circle cx="38" cy="30" r="9" fill="#fff" opacity=".6"/><circle cx="212" cy="92" r="14" fill="#fff" opacity=".6"/>
<path d="M206 26h14M213 19v14M30 88h12M36 82v12" stroke="currentColor" stroke-width="3" stroke-linecap="round" opacity=".5"/>
<g transform="translate(85 20) scale(.82)">${drawing.shapes}</g></svg>`
  );
}
