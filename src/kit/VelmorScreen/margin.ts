/** Side margin of the content of every screen. */
export const MARGIN_SIDE = 16;

/** Lets a scroll view between the margins reach the edges: it cuts off what stands out of its content. */
export const scrollsToEdges = { marginHorizontal: -MARGIN_SIDE, paddingHorizontal: MARGIN_SIDE };
