import { useState } from 'react';
import { apiClient } from '../core/clients';
import { takeCommerceToken } from '../core/commerceToken';
import { watchMember } from '../core/member';
import { createProvider } from './createProvider';

function useAuthOccValue() {
  const [tokenOCC, setTokenOCC] = useState('');
  return {
    tokenOCC,
    /** Fails when the programme gives none. */
    async getTokenOCC(): Promise<void> {
      const isSameMember = watchMember();
      const { status, data } = await apiClient.get<{ access_token: string }>('occtoken');
      if (status !== 200 || !isSameMember()) return;
      setTokenOCC(data.access_token);
      takeCommerceToken(data.access_token);
    },
  };
}

/** The token that the bag's requests go out with */
export const [AuthOccProvider, useAuthOcc] = createProvider(useAuthOccValue);
