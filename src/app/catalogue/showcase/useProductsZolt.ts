import { useEffect, useState } from 'react';
import { query } from '~/app/core/graphql';

const none: readonly number[] = [];

/** Which of the products earn more loyalty points. */
export function useProductsZolt(skus: readonly number[]): readonly number[] {
  const [tagged, setTagged] = useState({ asked: '', skus: none });
  const asked = skus.join();
  useEffect(() => {
    if (!asked) return;
    let current = true;
    void query('get-zolt-tag-product', { skus: asked.split(',') }, { fetchPolicy: 'network-only' }).then(
      answer => current && setTagged({ asked, skus: answer?.verifyZoltTagProduct ?? none }),
    );
    return () => {
      current = false;
    };
  }, [asked]);
  return tagged.asked === asked ? tagged.skus : none;
}
