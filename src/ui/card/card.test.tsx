/*
 * Checks in the rendered output that the titles of a details column share one width, and that a
 * live dealers card tells a zero from a missing value.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { StyleSheet, Text } from 'react-native';
import { renderWithProviders } from '@/testing/renderWithProviders';
import { CardLiveDealers, CardMediaDetailsList } from '.';

/**
 * The width is set on an ancestor two levels above the text, so a change in nesting breaks this
 * lookup.
 */
const titleOf = (text: string) => screen.getByText(text).parent?.parent;

it('gives all titles of a column the width of the widest', () => {
  const row = (title: string) => [<Text key="title">{title}</Text>, <Text key="value">-</Text>];
  renderWithProviders(<CardMediaDetailsList columns={[[row('a'), undefined, row('b'), row('c')], [row('d')]]} />);

  const layout = (text: string, width: number) =>
    fireEvent(screen.getByText(text), 'layout', { nativeEvent: { layout: { width } } });
  layout('a', 20);
  layout('b', 45);
  layout('c', 38);
  layout('d', 20);

  const widths = ['a', 'b', 'c', 'd'].map((text) => StyleSheet.flatten(titleOf(text)?.props.style).minWidth);
  // Each column is measured by itself: the first takes 45 from "b", while "d" with its 20 gets 30,
  // the least width.
  expect(widths).toEqual([45, 45, 45, 30]);
});

it('shows zero free seats as "0" and hides missing details', () => {
  renderWithProviders(
    <CardLiveDealers seatsTitle="Seats" freeSeatsValue={0} playersTitle="Players" playersValue={null} />,
  );
  expect(screen.getByText('Seats')).toBeTruthy();
  expect(screen.getByText('0')).toBeTruthy();
  expect(screen.queryByText('Players')).toBeNull();
});
