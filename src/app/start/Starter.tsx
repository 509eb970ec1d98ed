import { screen } from '../../platform/screen';
import { Screen } from '../Screen';
import { waits } from '../waits';
import { Logo } from './Logo';

/** The first picture: upright for a moment, then on to the layout. */
export class Starter extends Screen {
  protected onMount() {
    screen.lock('portrait');
    // These go on when another screen lies on top; this one never closes.
    this.timers.after(waits.portraitLock, screen.unlock);
    this.timers.after(waits.splashToLayout, () =>
      this.navigation.navigate('PreBlank', { fullscreen: false }),
    );
  }
  protected onBackPress = () => true;

  render() {
    return <Logo />;
  }
}
