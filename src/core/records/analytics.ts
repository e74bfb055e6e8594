/** The list that a hotel was opened from outside the search. */
export interface AnalyticsListContext {
  listId: string;
  listName: string;
  locationId: string;
}
