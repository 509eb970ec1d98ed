import { Screen } from '../Screen';
import { Logo } from './Logo';

/** Has the layout measured before anything is drawn by it. */
export class PreBlank extends Screen {
  protected onMount() {
    this.app.remeasure();
  }
  protected onBackPress = () => true;

  render() {
    return <Logo />;
  }
}
