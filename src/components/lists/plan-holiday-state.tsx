import { navigationRef } from '@/core/navigation/reference';
import { HotelSearchService } from '@/core/services/hotel-search-service';

import { EmptyState, type EmptyStateProps } from './empty-state';

interface PlanHolidayStateProps extends Omit<EmptyStateProps, 'buttonLabel' | 'buttonOnPress'> {
  hasButton?: boolean;
}

/** Shown in an empty list of the member's own; leads to hotels that can fill it. */
export const PlanHolidayState = ({ hasButton = true, ...rest }: PlanHolidayStateProps) => (
  <EmptyState
    {...rest}
    buttonLabel={hasButton ? 'Yeni Tatil Planla' : undefined}
    buttonOnPress={() => void HotelSearchService.routing('erken-rezervasyon-otelleri', navigationRef)}
  />
);
