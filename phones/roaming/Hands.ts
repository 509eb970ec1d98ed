import { Fingers } from '../Fingers';
import type { Phone } from '../Phone';
import { canPush, isHeard, isIn, middleOf, type Place, placeAt } from '../places';
import { isButton, isField, nameOf } from '../view';

/** Part of the window's width or height. */
type Part = number;

const reachIn = (places: Place[]): Place[] =>
  places.filter((place) => {
    const { view, seen } = place;
    const isFree = (isButton(view) || isField(view)) && seen.right > seen.left && seen.bottom > seen.top;
    const upper = isFree && placeAt(places, ...middleOf(seen));
    return upper && isIn(upper, place) && isHeard(place);
  });

/** What somebody can do with a phone in hand. */
export class Hands {
  private written = 0;

  constructor(private readonly phone: Phone) {}

  private known: { places?: Place[]; reach: Place[] } = { reach: [] };
  /** All that a finger can reach. */
  get reach(): Place[] {
    const places = this.phone.views.inPlace;
    if (places !== this.known.places) this.known = { places, reach: reachIn(places) };
    return this.known.reach;
  }

  /** The place may have gone since it was seen. */
  private isThere = ({ seen }: Place): boolean =>
    placeAt(this.phone.views.inPlace, ...middleOf(seen)) !== undefined;
  async tap(place: Place, ms = 80): Promise<void> {
    if (!this.isThere(place)) return;
    const fingers = new Fingers(this.phone);
    await fingers.put('finger', ...middleOf(place.seen));
    await this.phone.pass(ms);
    await fingers.lift('finger');
  }
  /** Where there is such a button. */
  async tapName(name: RegExp): Promise<void> {
    const place = this.reach.find(({ view }) => isButton(view) && name.test(nameOf(view)));
    if (!place) return;
    await this.tap(place);
    await this.phone.pass(100);
  }
  /** Two small hands at once. */
  async tapBoth(one: Place, other: Place): Promise<void> {
    const fingers = new Fingers(this.phone);
    await fingers.put('left', ...middleOf(one.seen));
    const isThere = this.isThere(other);
    if (isThere) await fingers.put('right', ...middleOf(other.seen));
    await this.phone.pass(80);
    await fingers.lift('left');
    if (isThere) await fingers.lift('right');
  }
  /** A finger pushes what lies there. Where that is a list, the system takes over. */
  async push(x: Part, y: Part, across: Part, down: Part): Promise<void> {
    const { views, window } = this.phone;
    const from: [number, number] = [x * window.width, y * window.height];
    const way: [number, number] = [across * window.width, down * window.height];
    let list = placeAt(views.inPlace, ...from);
    if (!list) return;
    const fingers = new Fingers(this.phone);
    await fingers.put('finger', ...from);
    await fingers.drag({ finger: way });
    while (list && !canPush(list.pushes[across ? 'across' : 'down'])) list = list.around;
    if (!list) return fingers.lift('finger');
    await fingers.cancel('finger');
    views.send(list.view, 'topScrollBeginDrag');
    views.push(list.view, { x: -way[0], y: -way[1] });
    views.send(list.view, 'topScrollEndDrag');
  }

  async write({ view }: Place, text: string, isSent: boolean): Promise<void> {
    const { views, window } = this.phone;
    views.send(view, 'topFocus');
    this.keyboard('Show', window.height * 0.6);
    await this.phone.pass(300);
    views.send(view, 'topChange', { text, eventCount: ++this.written });
    await this.phone.pass(200);
    if (isSent) views.send(view, 'topSubmitEditing', { text });
    views.send(view, 'topEndEditing', { text });
    views.send(view, 'topBlur');
    this.keyboard('Hide', window.height);
    await this.phone.pass(300);
  }
  private keyboard(does: 'Show' | 'Hide', screenY: number): void {
    const event = { duration: 0, easing: 'keyboard', endCoordinates: { screenY } };
    for (const when of this.phone.os === 'ios' ? ['Will', 'Did'] : ['Did'])
      this.phone.tell(`keyboard${when}${does}`, event);
  }
}
