import { Screen } from '../Screen';
import { Logo } from './Logo';

interface LayoutEvent {
  nativeEvent: { layout: { width: number; height: number } };
}
/** Stays below all later screens; players that fill the screen have the layout measured anew through it. */
export class PreBlank extends Screen {
  protected onMount() {
    void this.app._checkNotificationStatus();
    this.app.remeasure();
  }
  protected onBackPress = () => true;

  _iosOnLayout = ({ nativeEvent: { layout } }: LayoutEvent) => this.app.remeasure(layout);
  _androidOnLayout = this._iosOnLayout;

  render() {
    return <Logo />;
  }
}
