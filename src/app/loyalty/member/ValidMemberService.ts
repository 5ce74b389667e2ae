import { statusOf } from '@zq-bc/loyalty-app/src/services';
import { Container } from '~/app/core/container';
import type { StatusCode } from '../codes';
import { type Member, ProgrammeClient } from './ProgrammeClient';

interface MemberRecord {
  StatusCode: StatusCode;
}

export class ValidMemberService {
  constructor(private readonly authorization: string) {}

  /** The member's record. Rejects with the answer's status: 404 for who is no member. */
  getMemberStatusCode(...member: Member): Promise<MemberRecord> {
    return Container.get(ProgrammeClient)
      .ask<MemberRecord>(this.authorization, member, cpf => `members/${cpf}`)
      .catch(failure => Promise.reject(statusOf(failure)));
  }
}
