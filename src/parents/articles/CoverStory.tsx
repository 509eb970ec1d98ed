import type { App } from '../../app/App';
import { openOutside } from '../../grownUps/openOutside';
import { HtmlText } from '../../media/viewers/HtmlText';
import { Dialog } from '../../ui/Dialog';

interface Props {
  app: App;
  title: string;
  /** As its editors write it. */
  description: string;
  onClose: () => void;
}
/** What the articles behind a cover are about. */
export const CoverStory = ({ app, title, description, onClose }: Props) => (
  <Dialog title={title} onClose={onClose}>
    <HtmlText app={app} html={description} onOpen={(url) => void openOutside(app, url)} />
  </Dialog>
);
