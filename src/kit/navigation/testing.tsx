import {
  createNavigatorFactory,
  StackRouter,
  useNavigationBuilder,
} from '@react-navigation/native';
import { Fragment, type ReactNode } from 'react';

/** Keeps the screens below the top one, as the real stack does, without its native code. */
const PlainStack = (props: { children: ReactNode }) => {
  const { state, descriptors, NavigationContent } = useNavigationBuilder(StackRouter, props);
  return (
    <NavigationContent>
      {state.routes.map(({ key }) => (
        <Fragment key={key}>{descriptors[key]?.render()}</Fragment>
      ))}
    </NavigationContent>
  );
};

/** For tests: a stack navigator without transitions. */
export const createPlainStack = createNavigatorFactory(PlainStack);
