import { useState } from 'react';
import { watchMember } from '../core/member';

export type RequestStatus = 'idle' | 'loading' | 'success' | 'error';

interface Ends<Answer, Result> {
  done(answer: Answer): Result;
  failed(failure: unknown): Result;
}

/** Follows a request. What comes when somebody else is the member reaches nobody. */
export function useRequestStatus() {
  const [status, setStatus] = useState<RequestStatus>('idle');

  async function follow<Answer, Result>(
    send: () => Promise<Answer>,
    { done, failed }: Ends<Answer, Result>,
  ): Promise<Result | undefined> {
    const isSameMember = watchMember();
    const end = (next: RequestStatus, tell: () => Result) => {
      setStatus(isSameMember() ? next : 'idle');
      return isSameMember() ? tell() : undefined;
    };
    setStatus('loading');
    return send().then(
      answer => end('success', () => done(answer)),
      failure => end('error', () => failed(failure)),
    );
  }

  return { status, follow, resetStatus: () => setStatus('idle') };
}
