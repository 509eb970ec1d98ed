import type { App } from '../../app/App';
import { say } from '../../app/talk';
import { RoundButton } from '../../ui/RoundButton';
import { colors } from '../../ui/theme';
import { shareMedia } from './shareMedia';
import { viewerTexts } from './texts';

interface Props {
  app: App;
  address: string;
  /** What the shared file's name ends in; by itself as the address does. */
  ending?: string;
  /** What it is called; by itself as in the address. */
  name?: string;
  color?: string;
}
export const ShareButton = ({ app, address, ending, name, color = colors.black }: Props) => (
  <RoundButton
    icon="share"
    label={say(app, viewerTexts, 'share')}
    color={color}
    onPress={() => void shareMedia(app, address, ending, name)}
  />
);
