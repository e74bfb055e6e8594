import type { Screen } from '../screen/screen';
import type { AppWorld } from './app-world';
import type { DrawingThread } from './drawing-thread';
import type { Gestures } from './gestures';

/** What native code can reach of the running app. */
export interface Run {
  world: AppWorld;
  screen: Screen;
  drawing: DrawingThread;
  gestures: Gestures;
  /** Events that no view sends. */
  emit(event: string, details?: unknown): Promise<void>;
  moveTo(place: 'foreground' | 'background'): Promise<void>;
  fault(text: string): void;
}
