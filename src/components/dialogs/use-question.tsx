import { useState } from 'react';

import { useNextWindow } from './use-next-window';
import { WarningModal } from './warning-modal';

interface Question {
  text: string;
  /** Runs once the question has gone. */
  onYes: () => void;
}

/** Asks before something is done that can't be taken back. Draw `questionDialog` anywhere in the screen. */
export function useQuestion() {
  const [question, setQuestion] = useState<Question>();
  const openNext = useNextWindow();
  const close = () => setQuestion(undefined);
  return {
    ask: (text: string, onYes: () => void) => setQuestion({ text, onYes }),
    questionDialog: question && (
      <WarningModal
        visible
        setVisible={close}
        text={question.text}
        onConfirm={() => {
          close();
          openNext(question.onYes, 'message');
        }}
      />
    ),
  };
}
