const TIME_LIMIT = 20_000;

/** What the card gateway answers: the token's `id`, or the status of its refusal. */
interface GatewayAnswer {
  id?: string;
  status?: number;
}

/** The gateway that keeps cards and gives tokens in their place. */
export class MundiPaggProvider {
  /** Never rejects: without an answer there is neither an id nor a status. */
  async getCardToken(url: string, body: object): Promise<GatewayAnswer> {
    try {
      const response = await fetch(url, {
        method: 'POST',
        headers: { 'content-type': 'application/json' },
        body: JSON.stringify(body),
        signal: AbortSignal.timeout(TIME_LIMIT),
      });
      return response.ok ? await response.json() : { status: response.status };
    } catch {
      return {};
    }
  }
}
