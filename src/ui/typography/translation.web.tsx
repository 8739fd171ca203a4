import { Children, Fragment, isValidElement, type ReactNode } from 'react';

interface TextProps {
  children?: ReactNode;
}

const letter = /\p{L}/u;

/**
 * Gives each text beside other children an element of its own. Browsers that translate the page replace text nodes, and
 * React can update a replaced text only if it is the whole content of its element.
 */
export const isolateTexts = (children: ReactNode) =>
  typeof children === 'string' && letter.test(children) ? children : isolate(children);

const isolate = (children: ReactNode): ReactNode =>
  Children.map(children, (child) => {
    if (isValidElement<TextProps>(child) && child.type === Fragment) return isolate(child.props.children);
    if (typeof child !== 'string' && typeof child !== 'number') return child;
    return <span translate={letter.test(`${child}`) ? undefined : 'no'}>{child}</span>;
  });

/** For components that render a text without an element around it, to be used inside a `Typography`. */
export const TextPart = ({ children }: TextProps) => isolate(children);

/** Keeps a name, code or amount from being translated by the browser. Use it inside a `Typography`. */
export const Untranslated = ({ children }: TextProps) => <span translate="no">{children}</span>;
