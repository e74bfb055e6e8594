import { createStack } from '../create-stack';
import { placeholder } from '../placeholder-screen';

export const SearchStackNavigator = createStack([['SearchScreen', placeholder('Zentravoya')]]);
