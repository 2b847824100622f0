import { type ParamListBase, useNavigation } from '@react-navigation/native';
import type { StackNavigationProp } from '@react-navigation/stack';
import { useEffect, useState } from 'react';
import { isStill } from './motion';

/** A first route, a reset or a phone without animations never tells of an end. */
const LONGEST_MS = 1000;

/** True until the screen has slid in. */
export const useIsInTransition = () => {
  const navigation = useNavigation<StackNavigationProp<ParamListBase>>();
  const [isInTransition, setIsInTransition] = useState(!isStill);
  useEffect(() => {
    if (!isInTransition) return;
    const end = () => setIsInTransition(false);
    const timer = setTimeout(end, LONGEST_MS);
    const unsubscribe = navigation.addListener('transitionEnd', end);
    return () => {
      clearTimeout(timer);
      unsubscribe();
    };
  }, [navigation, isInTransition]);
  return isInTransition;
};
