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

/** Lists of choices for the forms, from the server; empty until they are loaded, or when they can't be. */
export const useFormTypes = () => useLoad(accountAPI.getFormTypes, readTypes).data ?? none;
