/*
 * Plays touches as the events that the gesture library would send. The app first creates a handler
 * and attaches it to a view; a gesture then looks for a handler of its kind around the touched
 * view and sends its stages to the drawing thread, which calls the functions left for that view.
 * Each gesture goes from none through began and active to ended, and each change names the stage
 * before it.
 */
import { parentsOf, type Point, type View } from '../screen/screen';
import type { DrawingThread } from './drawing-thread';
import type { Answers } from './phone';

type Kind = 'PanGestureHandler' | 'PinchGestureHandler' | 'TapGestureHandler';

/** The stages of a gesture, as the gesture library numbers them. */
const stages = { none: 0, began: 2, active: 4, ended: 5 };
const steps = 5;
/**
 * Serves only to work out the speed; no time passes between the steps. A swipe by 100 has a speed
 * of 500 per second.
 */
const seconds = 0.2;

/** Gestures that the system watches for; their functions run on the drawing thread. */
export class Gestures {
  /**
   * Keeps the order in which handlers were created, on which find relies.
   */
  private readonly watched = new Map<number, { kind: string; view?: number }>();

  constructor(private readonly drawing: DrawingThread) {}

  readonly modules: Answers = {
    RNGestureHandlerModule: {
      install: () => true,
      createGestureHandler: (kind: string, id: number) => void this.watched.set(id, { kind }),
      // The handler must have been created before; for an unknown id Object.assign throws.
      // Attaching again replaces the view.
      attachGestureHandler: (id: number, view: number) => void Object.assign(this.watched.get(id)!, { view }),
      dropGestureHandler: (id: number) => void this.watched.delete(id),
    },
  };

  /** A finger that comes down on a view, moves and lets go. */
  swipe(under: View, from: Point, by: Point) {
    const send = this.find('PanGestureHandler', under);
    // The share runs from 0 at the start to 1 at the end. For a swipe by 100, a share of 0.2 gives
    // a translation of 20, while the speed stays the same throughout.
    const at = (share: number) => ({
      absoluteX: from.x + by.x * share,
      absoluteY: from.y + by.y * share,
      translationX: by.x * share,
      translationY: by.y * share,
      velocityX: by.x / seconds,
      velocityY: by.y / seconds,
    });
    send(stages.began, stages.none, at(0));
    send(stages.active, stages.began, at(1 / steps));
    // Updates carry no old stage, which makes them plain events. By 100, the gesture becomes
    // active at 20, then reports 20, 40, 60, 80 and 100, and ends at 100.
    for (let step = 1; step <= steps; step++) send(stages.active, undefined, at(step / steps));
    send(stages.ended, stages.active, at(1));
  }

  doubleTap(under: View, { x, y }: Point) {
    // The handler reports a completed tap gesture once, so both taps together give a single run
    // through the stages.
    const send = this.find('TapGestureHandler', under);
    send(stages.began, stages.none, { x, y });
    send(stages.active, stages.began, { x, y });
    send(stages.ended, stages.active, { x, y });
  }

  /** Two fingers that move apart, and leave one after the other. */
  pinch(under: View, { x, y }: Point) {
    const send = this.find('PinchGestureHandler', under);
    const both = { numberOfPointers: 2, focalX: x, focalY: y };
    send(stages.began, stages.none, { ...both, scale: 1 });
    send(stages.active, stages.began, { ...both, scale: 1 });
    send(stages.active, undefined, { ...both, scale: 2 });
    // With one finger left, the centre jumps to it, 80 to the right, while the scale stays. A
    // handler that follows the centre has to notice the change in numberOfPointers.
    send(stages.active, undefined, { ...both, scale: 2, focalX: x + 80, numberOfPointers: 1 });
    send(stages.ended, stages.active, { ...both, scale: 2, numberOfPointers: 0 });
  }

  private find(kind: Kind, under: View) {
    const tags = parentsOf(under).map(({ node }) => node.tag);
    // The first handler created wins, even if another sits closer to the touched view. One that
    // isn't attached yet counts as view 0, and 0 also stands for no match, which throws below.
    const [id, { view = 0 }] = [...this.watched].find(
      ([, watched]) => watched.kind === kind && tags.includes(watched.view ?? 0),
    ) ?? [0, {}];
    if (!view) throw new Error('nothing there takes such a gesture');
    return (state: number, oldState: number | undefined, details: object) => {
      const event = oldState === undefined ? 'onGestureHandlerEvent' : 'onGestureHandlerStateChange';
      // The details come last, so that the counts of a pinch replace the single pointer assumed
      // here.
      this.drawing.emit(event, view, { handlerTag: id, state, oldState, numberOfPointers: 1, ...details });
    };
  }
}
