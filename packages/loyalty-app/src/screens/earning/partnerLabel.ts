const labels: Partial<Record<string, string>> = { 'pomar-doce': 'pomar_doce', 'calmi-quor': 'calmiquor' };

/** What reports call a partner, by the name of its page */
export const partnerLabel = (linkUrl: string): string => labels[linkUrl] ?? linkUrl;
