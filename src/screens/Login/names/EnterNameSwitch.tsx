import { useSelector } from 'react-redux';
import { useBackHandler } from '@/common/hooks';
import { LOGIN_METHOD } from '@/constants/buckets';
import type { RootState } from '@/store/rootState';
import { DummyEnterName } from './DummyEnterName';
import { EnterName } from './EnterName';

/** Apple has told the names already. */
export const EnterNameSwitch = () => {
  const loginMethod = useSelector(
    ({ persistedUserData }: RootState) => persistedUserData.loginMethod,
  );
  // The account exists now: there is nothing to go back to.
  useBackHandler(undefined, true);
  return loginMethod === LOGIN_METHOD.APPLE ? <DummyEnterName /> : <EnterName />;
};

export default EnterNameSwitch;
