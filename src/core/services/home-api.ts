import type { HomepageData } from '@/core/records/home';

import { appApiClient } from './app-api-client';

export const getHomepage = () => appApiClient.get<HomepageData>('/home/index');
