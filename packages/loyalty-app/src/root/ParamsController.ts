import { useLayoutEffect } from 'react';
import { useMain } from '../providers/MainProvider';
import { type HostParams, useParams } from '../providers/ParamsProvider';

/** Tells the programme's screens and clients what the host hands in, whenever that or the member changes. */
export function ParamsController(params: Partial<HostParams>): null {
  const { storeParams } = useParams();
  const { applyConfig } = useMain();
  // Both keep what is the same, so nothing is drawn twice.
  useLayoutEffect(() => {
    applyConfig(params.jwtToken, params.partner, params.environment, params.member);
    storeParams(params);
  });
  return null;
}
