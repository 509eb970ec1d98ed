import { firstScreenIsUp } from '../app/moments';
import { Screen } from '../app/Screen';
import { screen } from '../platform/screen';

/** The first step of the start: a device held upright stays so until there is something to see. */
export class Starter extends Screen {
  protected onMount() {
    // One held across would turn its picture twice.
    if (this.app.state.orientation !== 'portrait') return;
    screen.lock('portrait');
    void firstScreenIsUp(this.app).then(screen.unlock);
  }
  render = () => null;
}
