const withTerm = (parameters: Record<string, string>) => {
  const query = Object.entries(parameters).map(([name, value]) => `${name}=${encodeURIComponent(value)}`);
  return `search?${query.join('&')}`;
};

/** The search for a text, in the form that can be refined */
export const toTextSearch = (term: string): string =>
  withTerm({
    N: '2822573665',
    Nrpp: '12',
    Ntt: term,
    limit: '12',
    onlyData: 'true',
    suppressResults: 'False',
  });

/** What is left of a search when all filters go */
export const toUnfiltered = (term: string): string =>
  term ? withTerm({ searchExpression: term }) : 'search';

/** The search whose refinements are offered. A text that was only typed isn't in `searchUrl` yet. */
export const toRefinable = (searchUrl: string, term: string): string =>
  term && !searchUrl.includes('=') ? toTextSearch(term) : searchUrl;
