/*
 * Puts one entry in the top menu that asks before anything is dropped. The entry sets a flag, and
 * the flag mounts the drawer, which receives the id and onDone unchanged. Closing unmounts it, so
 * the next opening starts it afresh.
 */
import { useState } from 'react';
import { assetIndex } from '@/assets/images';
import { TopMenu } from '@/kit/TopMenu';
import {
  type RecommendationActionParams,
  RemoveRecommendationDrawer,
} from '@/shared/TaxRecommendations';

/** Lets people drop a recommendation instead of following it. */
export const RemovalMenu = ({ id, onDone }: RecommendationActionParams) => {
  const [isAsking, setIsAsking] = useState(false);
  return (
    <>
      <TopMenu
        options={[
          {
            text: 'Remove recommendation',
            leftIcon: () => <assetIndex.BinWhite />,
            onClick: () => setIsAsking(true),
          },
        ]}
      />
      {isAsking ? (
        <RemoveRecommendationDrawer id={id} onDone={onDone} onClose={() => setIsAsking(false)} />
      ) : null}
    </>
  );
};
