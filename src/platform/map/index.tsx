import type { ComponentType } from 'react';

import { joinedServices } from '../joined-services';

import { PlainMap } from './plain-map';
import type { MapProps } from './types';

// A phone crashes when the map service opens without a key.
export const Map: ComponentType<MapProps> = joinedServices.maps ? require('./google-map').GoogleMap : PlainMap;
