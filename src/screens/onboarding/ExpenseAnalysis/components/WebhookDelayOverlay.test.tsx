import { PortalProvider } from '@gorhom/portal';
import { render, screen } from '@testing-library/react-native';
import { WebhookDelayOverlayRevamp } from './WebhookDelayOverlay';

test('who has only statements sees which could not be read, and can but wait', () => {
  render(
    <PortalProvider>
      <WebhookDelayOverlayRevamp
        isVisible
        isUserBlocked
        isUploadStatementsView
        plaidInstitutions={new Map()}
        uploadedStatements={[
          { name: 'march.pdf', status: 'PARSED' },
          { name: 'april.pdf', status: 'ERROR' },
          { name: 'may.pdf', status: 'SUBMITTED' },
        ]}
        onPlaid={jest.fn()}
        onContinue={jest.fn()}
        onWait={jest.fn()}
      />
    </PortalProvider>,
  );
  for (const row of ['march.pdf: Done', 'april.pdf: Failed', 'may.pdf: In progress'])
    expect(screen.getByLabelText(row)).toBeTruthy();
  expect(screen.getByRole('button')).toHaveTextContent('I’ll wait');
});
