export { LogoBar } from './LogoBar';
export { ProfileHead } from './ProfileHead';
export { ProfileSection } from './ProfileSection';
export { ProfileTabButton, type ProfileTabButtonProps } from './ProfileTabButton';
export { ProfileTiles } from './ProfileTiles';
