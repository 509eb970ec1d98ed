import type { PieceText } from '../../lessons/pieces/texts';
import { Button } from '../../ui/Button';
import { Sheet } from '../../ui/Sheet';

interface Props {
  isOn: boolean;
  say: (key: PieceText) => string;
  onSwitch: () => void;
  onExplain: () => void;
  onClose: () => void;
}
/** Whether one film shall follow the other, or all that lies between them comes too. */
export const ModeSheet = ({ isOn, say, onSwitch, onExplain, onClose }: Props) => (
  <Sheet title={say('pleaseChooseMode')} onClose={onClose}>
    <Button title={say(isOn ? 'turnOffAutoPlay' : 'turnOnAutoPlay')} onPress={onSwitch} />
    <Button kind="plain" title={say('whatIdAutoPlay')} onPress={onExplain} />
    <Button kind="quiet" title={say('cancel')} onPress={onClose} />
  </Sheet>
);
