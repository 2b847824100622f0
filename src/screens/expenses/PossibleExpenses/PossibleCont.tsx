import { WaitForReview } from '@/shared/WaitForReview';
import type { PossibleCardsProps } from './hooks/usePossibleCards';
import { PossibleCards } from './PossibleCards';

const PossibleCont = (props: PossibleCardsProps) => (
  <WaitForReview screen="PossibleCards">
    <PossibleCards {...props} />
  </WaitForReview>
);

export default PossibleCont;
