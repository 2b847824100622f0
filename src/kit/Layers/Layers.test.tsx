/*
 * Mounts a ground with a changing list of layers above it, and checks after each change that
 * exactly one text can still be reached. The layers register in effects as they mount, so the
 * order in which they first appear is the order in which they opened.
 */
import { render, screen } from '@testing-library/react-native';
import { useRef } from 'react';
import { Text, View } from 'react-native';
import { Ground, useLayer } from '.';

/**
 * Must spread what useLayer returns: those props are what hides a covered layer from the query
 * below.
 */
const Layer = ({ name, isModal }: { name: string; isModal?: boolean }) => {
  const view = useRef<View>(null);
  const reach = useLayer(view, { isModal });
  return (
    <View ref={view} {...reach}>
      <Text>{name}</Text>
    </View>
  );
};

const expectWithinReach = (name: string) => {
  // Leaves out whatever is hidden from accessibility, so a covered layer is missing here although
  // it is still mounted.
  const reached = screen.getAllByText(/./, { includeHiddenElements: false });
  expect(reached.map((text) => text.props.children)).toEqual([name]);
};

test('only the top layer is within reach, and a modal is above every sheet', () => {
  const app = (...layers: { name: string; isModal?: boolean }[]) => (
    <View>
      <Ground>
        <Text>screen</Text>
      </Ground>
      {layers.map((layer) => (
        <Layer key={layer.name} {...layer} />
      ))}
    </View>
  );
  render(app());
  expectWithinReach('screen');
  screen.rerender(app({ name: 'sheet' }));
  expectWithinReach('sheet');
  screen.rerender(app({ name: 'sheet' }, { name: 'loader', isModal: true }));
  expectWithinReach('loader');
  // The late sheet opens last, yet the loader stays on top, since a modal is looked for before the
  // last layer is taken.
  screen.rerender(
    app({ name: 'sheet' }, { name: 'loader', isModal: true }, { name: 'late sheet' }),
  );
  expectWithinReach('loader');
  // With the loader gone no modal is left, so the last one opened wins.
  screen.rerender(app({ name: 'sheet' }, { name: 'late sheet' }));
  expectWithinReach('late sheet');
  screen.rerender(app());
  expectWithinReach('screen');
});
