/** Works as nearly any argument: a text, a list, an object or a function. */
const anything: unknown = new Proxy(() => 'x', {
  get: (_, name) => {
    if (name === 'then' || name === 'toJSON') return undefined;
    const owner = [Object('x'), ['x']].find((owner) => name in owner);
    const value = owner ? owner[name] : typeof name === 'string' ? 'x' : undefined;
    return typeof value === 'function' ? value.bind(owner) : value;
  },
});
export const anyArguments = Array(4).fill(anything);
