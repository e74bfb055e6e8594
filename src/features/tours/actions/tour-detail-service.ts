import type { CustomerCounts } from '@/core/records/hotel-search';
import type { TourDateTime, TourDetail } from '@/core/records/tour';
import { TourAPI } from '@/core/services/tour-api';

import { tourDetailRequest } from '../logic/detail-request';

type Id = string | number;

export class TourDetailService {
  constructor(
    private readonly tourId: Id | undefined,
    private readonly url: string | undefined,
    private readonly tourDateTime: TourDateTime,
    private readonly tourCustomers: CustomerCounts,
  ) {}

  getTourDetailParams() {
    return tourDetailRequest(this.tourId, this.url, this.tourDateTime, this.tourCustomers);
  }

  getTourDetail(signal?: AbortSignal): Promise<TourDetail> {
    return TourAPI.tourDetail(this.getTourDetailParams(), signal);
  }
}
