import 'expo';
import { AppRegistry } from 'react-native';

import { Gallery } from './gallery';

AppRegistry.registerComponent('Gallery', () => Gallery);
AppRegistry.runApplication('Gallery', { rootTag: document.getElementById('root') });
