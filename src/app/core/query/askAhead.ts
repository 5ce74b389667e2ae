import { Container } from '../container';
import { type Answered, type QueryData, type QueryName, type QueryVariables, query } from '../graphql';
import { type BranchStockPair, PriceProvider } from '../region';
import { UserProvider } from '../session';

type FetchPolicy = 'network-only' | 'no-cache';

/** How long a question may be on its way and its answer wait for somebody to want it, in milliseconds. */
const LIFETIME = 20_000;
/** The same for a page that is opening. If it never did, what is shown later may have been changed since. */
const OPENING = 3000;

interface Question {
  asked: number;
  answer: Promise<unknown>;
  /** Of a page that is opening: whether what it asks about is as it was. */
  holds?: () => boolean;
}

type PageQuestion = Pick<Question, 'holds'> & { isQuiet?: boolean };

/** What was asked ahead, by all that the answer belongs to. */
class AskedAhead {
  readonly questions = new Map<string, Question>();
}

function keyOf(name: QueryName, variables: unknown, region: BranchStockPair | null): string {
  const customer = Container.get(UserProvider).getCustomerId();
  return JSON.stringify([name, variables, region, customer, Container.get(PriceProvider).state.benefitCard]);
}

/**
 * Asks what a `LiveQuery` is likely to ask soon. It gets this answer when it then asks exactly the same, for the same
 * customer and at the same region's and benefit card's prices; otherwise the answer is dropped.
 */
export function askAhead<Name extends QueryName>(
  name: Name,
  variables: QueryVariables<Name>,
  region: BranchStockPair | null,
  fetchPolicy?: FetchPolicy,
  { holds, isQuiet = true }: PageQuestion = {},
): Promise<Answered<QueryData<Name>>> {
  const { questions } = Container.get(AskedAhead);
  const now = Date.now();
  for (const [key, { asked }] of questions) if (now - asked > LIFETIME) questions.delete(key);
  const key = keyOf(name, variables, region);
  const ask = query as (...call: unknown[]) => Promise<unknown>;
  // A page that is opened again is to show how things are now.
  const question = (!holds && questions.get(key)) || {
    asked: now,
    holds,
    answer: ask(name, variables, { fetchPolicy, isQuiet }),
  };
  questions.set(key, question);
  return question.answer as Promise<Answered<QueryData<Name>>>;
}

/**
 * The same for a page that is opening, once the region is known: it is sure to ask this. So a failure counts as well, and the
 * customer hears of it. The answer is dropped if it no longer `holds` by then.
 */
export function askForPage<Name extends QueryName>(
  name: Name,
  variables: QueryVariables<Name>,
  fetchPolicy: FetchPolicy,
  { holds = () => true, isQuiet = false }: PageQuestion = {},
): void {
  const prices = Container.get(PriceProvider);
  const { branchIdBranchStockIdWhenUserOpenApp: region } = prices.state;
  if (prices.isKnown()) void askAhead(name, variables, region, fetchPolicy, { holds, isQuiet });
}

/** The same for those who wait until the region is known: meanwhile it asks for that of the last start. */
export async function askForLastRegion<Name extends QueryName>(
  name: Name,
  getVariables: (region: BranchStockPair) => QueryVariables<Name>,
  fetchPolicy: FetchPolicy,
): Promise<void> {
  const region = await Container.get(PriceProvider).guessRegion();
  if (region) void askAhead(name, getVariables(region), region, fetchPolicy);
}

/** The answer to what was asked ahead, once; nothing when that was something else, or a guess that has failed. */
export async function takeAhead<Name extends QueryName>(
  name: Name,
  variables: QueryVariables<Name>,
): Promise<Answered<QueryData<Name>> | undefined> {
  const { questions } = Container.get(AskedAhead);
  const { branchIdBranchStockIdWhenUserOpenApp: region } = Container.get(PriceProvider).state;
  const key = keyOf(name, variables, region);
  const question = questions.get(key);
  questions.delete(key);
  if (!question || question.holds?.() === false) return undefined;
  if (Date.now() - question.asked > (question.holds ? OPENING : LIFETIME)) return undefined;
  const answer = (await question.answer) as Answered<QueryData<Name>>;
  return answer.error && !question.holds ? undefined : answer;
}
