import { navigationRef } from '@/core/navigation/reference';
import { HotelSearchService } from '@/core/services/hotel-search-service';

import { EmptyState, type EmptyStateProps } from './empty-state';

interface PlanHolidayStateProps extends Omit<EmptyStateProps, 'buttonLabel' | 'buttonOnPress'> {
  hasButton?: boolean;
}

/** Stands in an empty list of the member's own, and leads to hotels that fill it. */
export const PlanHolidayState = ({ hasButton = true, ...rest }: PlanHolidayStateProps) => (
  <EmptyState
    {...rest}
    buttonLabel={hasButton ? 'Yeni Tatil Planla' : undefined}
    buttonOnPress={() => void HotelSearchService.routing('erken-rezervasyon-otelleri', navigationRef)}
  />
);
