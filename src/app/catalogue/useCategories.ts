import { useEffect, useState } from 'react';
import { type QueryData, query } from '~/app/core/graphql';

export type Category = QueryData<'list-category'>['listCategory'][number];

/** The category tree. `reload` tries again after a failure. */
export function useCategories() {
  const [categories, setCategories] = useState<Category[]>();
  const [failed, setFailed] = useState(false);

  useEffect(() => {
    if (categories || failed) return;
    let current = true;
    void query('list-category').then(data => {
      if (!current) return;
      setCategories(data?.listCategory);
      setFailed(!data);
    });
    return () => {
      current = false;
    };
  }, [categories, failed]);

  return { categories, failed, reload: () => setFailed(false) };
}
