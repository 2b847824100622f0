/*
 * Renders decorated strings and reads back what is shown, so that splitting, choice of decorator
 * and look are tested as one. The table compares rows of text, weight and colour that spans takes
 * from the rendered tree. The tests after it cover the splitter alone, variables that change
 * between renders, and gradients on both platforms.
 */
import { render, screen } from '@testing-library/react-native';
import { StyleSheet, type TextStyle } from 'react-native';
import { device } from '@/platform/device';
import { getSplittedValuesForDecoratedText, TextDecorator, type TextDecoratorProps } from '.';

type Span = { children: unknown[] | null; props: { style: TextStyle } };

/** The shown runs with their weight and colour; empty ones leave nothing to see. */
const spans = (props: TextDecoratorProps) => {
  render(<TextDecorator {...props} />);
  const outer = screen.toJSON() as unknown as { children: Span[] };
  // Each child of the outer text is one piece. The splitter also returns empty runs, for instance
  // before a marker that opens the string, and these are dropped here.
  return outer.children.flatMap(({ children, props: { style } }) => {
    const { fontFamily, color } = StyleSheet.flatten(style);
    const text = children?.join('') ?? '';
    return text ? [[text, fontFamily?.replace('Inter-', ''), color]] : [];
  });
};

/**
 * Written out rather than read from the theme, so another theme colour makes these tests fail.
 */
const WHITE = '#FFFFFF';
const SILVER = '#A5A5A5';

// A colour counts only after the word "color", so "size|silver" stays white. "{{}}" has nothing
// between its braces and is a plain run, while "{{open|Bold" begins like a marker and is decorated
// although it never closes. A name without a decorator, such as Regular, leaves the marker as it
// is written.
test.each<[string, unknown[][]]>([
  ['', []],
  ['plain', [['plain', 'Regular', WHITE]]],
  [
    '{{Pay before|color|silver}} {{Sept 15|SemiBold}}',
    [
      ['Pay before', 'Regular', SILVER],
      [' ', 'Regular', WHITE],
      ['Sept 15', 'SemiBold', WHITE],
    ],
  ],
  ['{{a|Bold|color|#79E7A5}}', [['a', 'Bold', '#79E7A5']]],
  ['{{a|Medium|size|silver}}', [['a', 'Medium', WHITE]]],
  ['{{a|color}}', [['a', 'Regular', WHITE]]],
  ['{{}}', [['{{}}', 'Regular', WHITE]]],
  ['x {{a}b|Bold}}', [['x {{a}b|Bold}}', 'Regular', WHITE]]],
  ['{{open|Bold', [['open', 'Bold', WHITE]]],
  ['{{a|Regular}}', [['{{a|Regular}}', 'Regular', WHITE]]],
  ['{{a|NoFormat}}', [['{{a|NoFormat}}', 'Regular', WHITE]]],
  ['{{a|constructor}}', [['{{a|constructor}}', 'Regular', WHITE]]],
  ['{{count|Bold}}', [['0', 'Bold', WHITE]]],
  ['{{gone|Bold}}', [['gone', 'Bold', WHITE]]],
  ['{{toString|Bold}}', [['toString', 'Bold', WHITE]]],
])('%s', (value, expected) => {
  // Only null and undefined fall back to the name: count shows 0, gone shows "gone". toString is
  // not a key of the object itself, so it shows its name too.
  expect(spans({ value, variables: { count: 0, gone: null } })).toEqual(expected);
});

// Markers stand at the odd places, which is why two that touch have an empty run between them. A
// line break inside the braces does not end a marker.
test('runs and markers stand by turns', () => {
  expect(getSplittedValuesForDecoratedText('{{a|Bold}}{{b\n|Bold}} c')).toEqual([
    '',
    '{{a|Bold}}',
    '',
    '{{b\n|Bold}}',
    ' c',
  ]);
});

// The component is memoised, so this checks that other variables get past its comparison of props.
test('variables that arrive, change and go are shown at once', () => {
  const sent = (variables?: { email: string }) => (
    <TextDecorator value="Sent to {{email|Bold}}" variables={variables} />
  );
  render(sent());
  screen.getByText('Sent to email');
  for (const email of ['a@example.com', 'b@example.com']) {
    screen.rerender(sent({ email }));
    screen.getByText(`Sent to ${email}`);
  }
  screen.rerender(sent());
  screen.getByText('Sent to email');
});

test('gradient words have their colours on iOS and are white on Android', () => {
  const isIOS = jest.replaceProperty(device, 'isIOS', true);
  // Goes by the prop instead of a component's name, so it holds whatever draws the gradient.
  const gradients = () =>
    screen.UNSAFE_root.findAll((node) => Array.isArray(node.props.colors)).map(
      (node) => node.props.colors,
    );
  // Names are looked up in the theme, while the hex value is passed on as written.
  render(<TextDecorator value="{{win|gradient|color|silver;#123456;white}}" />);
  expect(gradients()[0]).toEqual([SILVER, '#123456', WHITE]);
  // The word "color" without a value falls back to the two colours of the theme.
  screen.rerender(<TextDecorator value="{{win|gradient|color}}" />);
  expect(gradients()[0]).toEqual(['#4AFFE0', '#FFC94A']);

  isIOS.replaceValue(false);
  // The word differs from the one before on purpose: the platform is not a prop, so with equal
  // props the memoised component could keep its old tree.
  screen.rerender(<TextDecorator value="{{won|gradient}}" />);
  expect(gradients()).toEqual([]);
  expect(StyleSheet.flatten(screen.getByText('won').props.style)).toMatchObject({
    color: WHITE,
    fontFamily: 'Inter-SemiBold',
  });
});
