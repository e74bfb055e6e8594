import type { Screen } from '../screen/screen';
import type { AppWorld } from './app-world';
import type { DrawingThread } from './drawing-thread';
import type { Gestures } from './gestures';

/** Parts of the running app that native code uses. */
export interface Run {
  world: AppWorld;
  screen: Screen;
  drawing: DrawingThread;
  gestures: Gestures;
  /** Sends an event that doesn't come from a view. */
  emit(event: string, details?: unknown): Promise<void>;
  moveTo(place: 'foreground' | 'background'): Promise<void>;
  fault(text: string): void;
}
