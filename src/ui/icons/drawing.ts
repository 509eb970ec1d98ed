export interface IconDrawing {
  solid: string;
  /** A second tone, drawn faintly in the same colour. */
  tint?: string;
}
