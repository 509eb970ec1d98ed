import { remeasure } from '../app/layout';
import { Screen } from '../app/Screen';

/** The second step: the layout is measured, by which every screen is drawn. */
export class PreBlank extends Screen {
  protected onMount() {
    remeasure(this.app);
  }
  render = () => null;
}
