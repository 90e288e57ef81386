import { render } from '@testing-library/react';
import { Text } from 'react-native';
import { FastCollapsible } from './FastCollapsible';

it('builds its content at the first opening and keeps it', () => {
  const renderContent = jest.fn(() => <Text>Clip</Text>);
  const { container, rerender } = render(<FastCollapsible renderContent={renderContent} />);
  expect(renderContent).not.toHaveBeenCalled();
  rerender(<FastCollapsible collapsed={false} renderContent={renderContent} />);
  const clip = container.querySelector('[dir]');
  expect(clip?.textContent).toBe('Clip');
  rerender(<FastCollapsible renderContent={renderContent} />);
  expect(container.querySelector('[dir]')).toBe(clip);
});
