import { useForm } from '@/components/fields/use-form';
import type { CallMeContext } from '@/core/records/hotel-page';
import type { AccountUser } from '@/core/records/member';

import { callMeFormSchema, determineTopicFromContext, fieldsToReset, startCallMeForm } from '../logic/call-me-form';

interface Opening {
  userProfile: AccountUser;
  context: CallMeContext;
}

/** Call-back form, prefilled with what is known of the traveller and of the screen that opened it. */
export function useCallMeForm({ userProfile, context }: Opening) {
  const form = useForm(startCallMeForm(userProfile, context), callMeFormSchema, { errorsShow: 'onceChanged' });
  const { values, change, reset } = form;
  return {
    form,
    isPrefilledTopic: determineTopicFromContext(context) !== '',
    chooseTopic(topic: string) {
      reset(fieldsToReset(values.topic, topic));
      change({ topic });
    },
  };
}
