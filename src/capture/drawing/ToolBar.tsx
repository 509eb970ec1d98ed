/*
 * Renders the buttons that change the pen: one group picks the tool, the other picks which setting
 * is being changed, with undo and empty at its ends. Nothing is kept here: a press on a tool or
 * setting passes a whole new pen to `onChange`, and the `pen` that comes back decides which button
 * looks chosen.
 */
import { type BoardTool, chooseTool, hasInside, type Pen, type SettingMode } from './pen';
import { ToolButton } from './ToolButton';
import type { DrawingText } from './texts';

/**
 * The tool's name is at once the key, the text to look up and the value compared with
 * `primaryAction`, so each may stand here once.
 */
const TOOLS: { tool: BoardTool; icon: 'crayon' | 'line' | 'rectangle' | 'ellipse' | 'zoomPan' }[] = [
  { tool: 'polyline', icon: 'crayon' },
  { tool: 'line', icon: 'line' },
  { tool: 'rectangle', icon: 'rectangle' },
  { tool: 'ellipse', icon: 'ellipse' },
  { tool: 'scrollable', icon: 'zoomPan' },
];

interface Props {
  pen: Pen;
  /** Of what is chosen. */
  color: string;
  say: (key: DrawingText) => string;
  onChange: (pen: Pen) => void;
}
/** With what one draws. */
export const Tools = ({ pen, color, say, onChange }: Props) =>
  TOOLS.map(({ tool, icon }) => (
    <ToolButton
      key={tool}
      icon={icon}
      label={say(tool)}
      color={color}
      isChosen={pen.primaryAction === tool}
      onPress={() => onChange(chooseTool(pen, tool))}
    />
  ));

interface SettingsProps extends Props {
  onUndo: () => void;
  onEmpty: () => void;
}
/** What the choices below are for, between the ways to take something back. */
export function Settings({ pen, color, say, onChange, onUndo, onEmpty }: SettingsProps) {
  // Changes `settingMode` alone; the colours and the width stay as they are.
  const mode = (settingMode: SettingMode, icon: 'palette' | 'fill' | 'lineWidth') => (
    <ToolButton
      icon={icon}
      label={say(settingMode)}
      color={color}
      isChosen={pen.settingMode === settingMode}
      onPress={() => onChange({ ...pen, settingMode })}
    />
  );
  // While the page is being moved there is nothing to set, so undo and empty stand alone.
  return (
    <>
      <ToolButton icon="undo" label={say('undo')} color={color} onPress={onUndo} />
      {pen.primaryAction !== 'scrollable' && (
        <>
          {mode('strokeColor', 'palette')}
          {hasInside(pen) && mode('fillColor', 'fill')}
          {mode('strokeWidth', 'lineWidth')}
        </>
      )}
      <ToolButton icon="broom" label={say('empty')} color={color} onPress={onEmpty} />
    </>
  );
}
