import { HomeScreen } from '@/features/home/screens/home-screen';

import { createStack } from '../create-stack';

export const SearchStackNavigator = createStack([['SearchScreen', HomeScreen]]);
