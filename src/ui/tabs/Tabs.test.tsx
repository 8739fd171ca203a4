import { fireEvent, screen } from '@testing-library/react-native';
import { renderWithProviders } from '@/testing/renderWithProviders';
import { TabPane, Tabs, TabTile } from '.';

const active = () => screen.getAllByRole('tab', { selected: true }).map((tab) => tab.props.testID);

it('stores the active tab with defaultActiveIndex', () => {
  const onChange = jest.fn();
  const row = (index: number) => (
    <Tabs defaultActiveIndex={index} onChange={onChange}>
      <TabPane testID="a" />
      {null}
      <TabTile testID="b" />
    </Tabs>
  );
  renderWithProviders(row(0));
  expect(active()).toEqual(['a']);

  fireEvent.press(screen.getByTestId('b'));
  expect(onChange).toHaveBeenCalledWith(2);
  expect(active()).toEqual(['b']);

  screen.rerender(row(2));
  screen.rerender(row(0));
  expect(active()).toEqual(['a']);
});

it('is controlled by the parent without defaultActiveIndex', () => {
  const onChange = jest.fn();
  renderWithProviders(
    <Tabs>
      <TabPane testID="a" index={0} onChange={onChange} />
      <TabPane testID="b" index={1} active />
      <TabPane testID="c" onChange={onChange} />
    </Tabs>,
  );
  fireEvent.press(screen.getByTestId('a'));
  fireEvent.press(screen.getByTestId('c'));
  expect(onChange.mock.calls).toEqual([[0]]);
  expect(active()).toEqual(['b']);
});
