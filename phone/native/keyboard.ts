import { insets, keyboardHeight, window } from '../device';
import { urgency, type View } from '../screen/screen';
import type { Run } from './run';

/**
 * Keyboard of the phone. It lies over the app: the window keeps its size, as on every Android whose apps reach below
 * the system's bars.
 */
export class Keyboard {
  /** Text field with the focus. */
  field?: View;
  /** Text in the field. */
  private text = '';
  private changes = 0;

  constructor(private readonly run: Run) {}

  /** Upper edge of the keyboard, or the end of the screen. */
  get top() {
    return window.height - (this.field ? keyboardHeight : 0);
  }

  async open(field: View) {
    const last = this.field;
    this.field = field;
    this.text = field.node.props.text ?? '';
    if (last && last.node.tag !== field.node.tag) await this.run.screen.send(last, 'topBlur', {}, urgency.discrete);
    await this.run.screen.send(field, 'topFocus', {}, urgency.discrete);
    if (!last) await this.emit('keyboardDidShow', keyboardHeight - insets.bottom);
  }

  /** Closes it; the field keeps the cursor unless it lost that itself. */
  async close() {
    if (!this.field) return;
    this.field = undefined;
    await this.emit('keyboardDidHide', 0);
  }

  async leave(field: View) {
    if (field.node.tag !== this.field?.node.tag) return;
    await this.run.screen.send(field, 'topBlur', {}, urgency.discrete);
    await this.close();
  }

  /** Replaces the text, character by character. */
  async write(text: string) {
    this.text = '';
    for (const letter of text || ['']) await this.press(letter);
  }

  /** Takes over a text that the app has put in place of the typed one. */
  correct(field: View, text: string | null) {
    if (field.node.tag === this.field?.node.tag) this.text = text ?? this.text;
  }

  private async press(letter: string) {
    if (!this.field) throw new Error('No text field is open');
    const text = this.text + letter;
    if (text.length > (this.field.node.props.maxLength ?? Infinity)) return;
    this.text = text;
    await this.run.screen.send(this.field, 'topChange', { text, eventCount: ++this.changes }, urgency.discrete);
  }

  private emit(event: string, height: number) {
    const endCoordinates = { screenX: 0, screenY: this.top, width: window.width, height };
    return this.run.emit(event, { easing: 'keyboard', duration: 0, endCoordinates });
  }
}
