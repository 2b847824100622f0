import { LOGIN_METHOD } from '@/constants/buckets';
import { useBackHandler } from '@/kit/hooks';
import { useSelector } from '@/store/useSelector';
import { DummyEnterName } from './DummyEnterName';
import { EnterName } from './EnterName';

/** Apple has told the names already. */
export const EnterNameSwitch = () => {
  const loginMethod = useSelector(({ persistedUserData }) => persistedUserData.loginMethod);
  // The account exists now: there is nothing to go back to.
  useBackHandler(undefined, true);
  return loginMethod === LOGIN_METHOD.APPLE ? <DummyEnterName /> : <EnterName />;
};
