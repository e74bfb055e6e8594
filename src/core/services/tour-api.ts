import type {
  TourCategoryPage,
  TourDetail,
  TourDetailRequest,
  TourSearchResult,
  TourSearchTerm,
} from '@/core/records/tour';

import { appApiClient } from './app-api-client';
import { post } from './operation';

export const TourAPI = {
  tourSearchTerm: (term: string, signal?: AbortSignal) =>
    appApiClient.get<TourSearchTerm[]>(`/tour/search-term?term=${encodeURIComponent(term)}`, signal),
  tourSearch: (query: string, signal?: AbortSignal) =>
    appApiClient.get<TourSearchResult>(`/tour/search?${query}`, signal),
  tourDetail: post<TourDetailRequest, TourDetail>('/tour/detail'),
  getTourCategories: post<{ url: string }, TourCategoryPage>('/common/get-components'),
};
