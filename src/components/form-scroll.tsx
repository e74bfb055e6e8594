import { createContext, useContext, useImperativeHandle, useRef, type Ref } from 'react';
import { Keyboard, ScrollView, type ScrollViewProps, type View } from 'react-native';

import { ScrollAreaContext, useScrollArea } from './lists/scroll-area';
import { focusedField } from './text-field';

interface FormScrollProps extends ScrollViewProps {
  /** Height that is covered by a bar at the top. */
  coveredTop?: number;
  ref?: Ref<ScrollView>;
}

type Field = Pick<View, 'measureInWindow'> | null;

const ShowField = createContext<(field: Field) => void>(() => {});

/** Scrolls something of the page into view, such as the first field that is wrong. */
export const useShowField = () => useContext(ShowField);

/** Space kept free around a field that is scrolled into view, for its label and its error. */
const ROOM = 32;

/** Scroll view that keeps the field being typed in above the keyboard. */
export function FormScroll({ ref, coveredTop = 0, onScroll, onLayout, onContentSizeChange, ...rest }: FormScrollProps) {
  const scroller = useRef<ScrollView>(null);
  const { area, moved } = useScrollArea(scroller);
  const offset = useRef(0);
  useImperativeHandle(ref, () => scroller.current!);

  function show(field: Field) {
    const frame = scroller.current?.getNativeScrollRef();
    if (!field || !frame) return;
    frame.measureInWindow((_x, top, _width, height) =>
      field.measureInWindow((_fieldX, fieldTop, _fieldWidth, fieldHeight) => {
        const below = fieldTop + fieldHeight + ROOM - (top + height);
        const above = top + coveredTop + ROOM - fieldTop;
        const shift = below > 0 ? below : above > 0 ? -above : 0;
        if (shift) scroller.current?.scrollTo({ y: Math.max(0, offset.current + shift) });
      }),
    );
  }

  return (
    <ShowField value={show}>
      <ScrollAreaContext value={area}>
        <ScrollView
          ref={scroller}
          keyboardShouldPersistTaps="handled"
          scrollEventThrottle={16}
          {...rest}
          onScroll={(event) => {
            offset.current = event.nativeEvent.contentOffset.y;
            moved();
            onScroll?.(event);
          }}
          onContentSizeChange={(width, height) => {
            moved();
            onContentSizeChange?.(width, height);
          }}
          onLayout={(event) => {
            moved();
            onLayout?.(event);
            // The field keeps the focus when the keyboard closes, and the page may be elsewhere by then.
            if (Keyboard.isVisible()) show(focusedField());
          }}
        />
      </ScrollAreaContext>
    </ShowField>
  );
}
