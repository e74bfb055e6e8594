import 'expo';
import { AppRegistry } from 'react-native';

import { loadAppFonts } from '@/platform/fonts';

import { Gallery } from './gallery';

loadAppFonts();
AppRegistry.registerComponent('Gallery', () => Gallery);
AppRegistry.runApplication('Gallery', { rootTag: document.getElementById('root') });
