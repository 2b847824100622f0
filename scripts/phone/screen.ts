type Props = Record<string, unknown>;
type HandleEvent = (instance: unknown, name: string, event: Props) => void;

/** Part of what is drawn. `instance` is what React knows it by. */
type Shown = {
  tag: number;
  kind: string;
  props: Props;
  instance: unknown;
  children: Shown[];
};

/** React's packages tell objects of the phone from the script's own by asking for a field. */
const ofPhone = (part: Shown): Shown => new Proxy(part, { has: () => true });

const copy = (part: Shown, children: Shown[], changed: Props = {}) =>
  ofPhone({ ...part, props: { ...part.props, ...changed }, children: [...children] });

const textOf = ({ kind, props, children }: Shown): string =>
  kind === 'RCTRawText' ? String(props.text) : children.map(textOf).filter(Boolean).join(' ');

/** All parts, each followed by those that hold it. */
const withHolders = (part: Shown, holders: Shown[] = []): Shown[][] => [
  [part, ...holders],
  ...part.children.flatMap((child) => withHolders(child, [part, ...holders])),
];

const isButton = ({ props }: Shown) => {
  const { disabled } = (props.accessibilityState ?? {}) as { disabled?: boolean };
  return props.onClick === true && !disabled;
};

/** Holds what the script draws, for a person who reads, presses and types. */
export const createScreen = () => {
  let drawn: Shown[] = [];
  let handle: HandleEvent = () => {};
  const ignored = () => {};
  const measured = (_: Shown, done: (...sizes: number[]) => void) => done(0, 0, 390, 100, 0, 0);

  /** The functions by which React Native draws. */
  const renderer = {
    createNode: (
      tag: number,
      kind: string,
      _root: number,
      props: Props | null,
      instance: unknown,
    ) => ofPhone({ tag, kind, props: props ?? {}, instance, children: [] }),
    cloneNode: (part: Shown) => copy(part, part.children),
    cloneNodeWithNewChildren: (part: Shown) => copy(part, []),
    cloneNodeWithNewProps: (part: Shown, props: Props) => copy(part, part.children, props),
    cloneNodeWithNewChildrenAndProps: (part: Shown, props: Props) => copy(part, [], props),
    createChildSet: (): Shown[] => [],
    appendChildToSet: (set: Shown[], part: Shown) => void set.push(part),
    appendChild: (holder: Shown, part: Shown) => void holder.children.push(part),
    completeRoot: (_root: number, parts: Shown[]) => {
      drawn = parts;
    },
    registerEventHandler: (handler: HandleEvent) => {
      handle = handler;
    },
    measure: measured,
    measureInWindow: measured,
    dispatchCommand: ignored,
    sendAccessibilityEvent: ignored,
    setNativeProps: ignored,
  };

  /** Sends an event to the innermost part of that name, or to what holds it. Says whether one fits. */
  const send = (name: string, isFit: (part: Shown) => boolean, event: string, values = {}) => {
    const target = drawn
      .flatMap((part) => withHolders(part))
      .filter(([part]) => part.props.accessibilityLabel === name || textOf(part) === name)
      .at(-1)
      ?.find(isFit);
    if (target) handle(target.instance, event, { target: target.tag, ...values });
    return target !== undefined;
  };

  return {
    renderer,
    read: () => drawn.map(textOf).join(' '),
    press: (name: string) => send(name, isButton, 'topClick'),
    type: (name: string, text: string) =>
      send(name, ({ kind }) => kind.includes('TextInput'), 'topChange', { text, eventCount: 1 }),
  };
};
