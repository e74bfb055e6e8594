import type { CampaignConditionsAnswer, CampaignsData, CategoryCampaign } from '@/core/records/campaign';

import { appApiClient } from './app-api-client';
import { post } from './operation';

export const CampaignAPI = {
  getCategoryCampaigns: (signal?: AbortSignal) =>
    appApiClient.get<CategoryCampaign[]>('/common/category-campaign', signal),
  getConditions: post<{ url: string }, CampaignConditionsAnswer>('/common/new-campaign-detail'),
  getCampaigns: (signal?: AbortSignal) => appApiClient.get<CampaignsData>('/common/new-campaign', signal),
};
