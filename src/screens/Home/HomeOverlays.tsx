import type { HomeFigures } from './hooks/useHomeScreen';

export type HomeOverlaysProps = { home: HomeFigures; isFocused: boolean };

/** The sheets and overlays that open by themselves. Each decides when, and draws nothing before. */
export const HomeOverlays = (_props: HomeOverlaysProps) => <></>;
