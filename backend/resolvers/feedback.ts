import type { MutationCreateFeedbackArgs, Success } from '../schema.generated.ts';
import type { Context } from './Context.ts';

export const feedbackMutations = {
  createFeedback({ feedback }: MutationCreateFeedbackArgs, { state }: Context): Success {
    state.feedback.push(feedback);
    return { success: true };
  },
};
