/** Of a whole graph, with the row of labels below it. */
export const GRAPH_HEIGHT = 228;
export const X_AXIS_HEIGHT = 28;
/** Between the highest value and the upper edge, and between the lowest one and the labels. */
export const VERTICAL_SPACING = 16;
export const PLOT_HEIGHT = GRAPH_HEIGHT - X_AXIS_HEIGHT;

export const NUMBER_OF_TICKS = 4;
/** How many periods can be seen at once. */
export const NUMBER_OF_TICKS_X_AXIS = 6;
/** Until it has been measured. */
export const Y_AXIS_DEFAULT_WIDTH = 40;

export const BORDER_RADIUS = 4;
export const SELECTED_BOX_PADDING = 4;
/** Shares of the step from one period to the next. */
export const SPACING_INNER = 0.38;
export const SPACING_OUTER = 0.35;
/** Between the bars of one period. */
export const SPACING_IN_BARS = 4;

/** Of the line of an area graph and around its dots. */
export const STROKE_WIDTH = 2;
export const DOT_CIRCLE_RADIUS = 4;
