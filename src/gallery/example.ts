import type { ComponentType } from 'react';

/** A control in one of its states, under a title. */
export type Examples = Record<string, ComponentType>;
