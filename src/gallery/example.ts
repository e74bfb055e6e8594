import type { ComponentType } from 'react';

/** Controls in one of their states, by title. */
export type Examples = Record<string, ComponentType>;
