import type { FormTypes } from '@/core/records/forms';
import { accountAPI } from '@/core/services/account-api';
import { useLoad } from '@/core/services/use-request';

import { objectToPickerItems } from '../logic/form-types';

function readTypes({ subjectList, requestType, requesterType }: FormTypes) {
  return {
    subjects: objectToPickerItems(subjectList),
    requestTypes: objectToPickerItems(requestType),
    requesterTypes: objectToPickerItems(requesterType),
  };
}

const none = readTypes({});

/** What the server gives to choose from in the forms: nothing until it comes, or when it doesn't. */
export const useFormTypes = () => useLoad(accountAPI.getFormTypes, readTypes).data ?? none;
