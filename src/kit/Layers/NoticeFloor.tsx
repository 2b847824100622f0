import { type ReactNode, useRef, useState } from 'react';
import { Dimensions, View } from 'react-native';
import { useNoticeFloor } from './lowerEdge';

const GAP = 8;

/**
 * For buttons below a list whose heading is at the top: notices stand right above them, and cover
 * neither.
 */
export const NoticeFloor = ({ children }: { children: ReactNode }) => {
  const view = useRef<View>(null);
  const [height, setHeight] = useState(0);
  useNoticeFloor(height);
  const measure = () =>
    view.current?.measureInWindow((_x, y) =>
      setHeight(Math.round(Dimensions.get('window').height - y + GAP)),
    );
  return (
    <View ref={view} onLayout={measure}>
      {children}
    </View>
  );
};
