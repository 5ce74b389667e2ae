import { backend, requests } from '../../testing';
import { issueToken } from '../../../../backend/tokens';
import { apiClient, cartClient } from '../core/clients';
import { getBaseURL } from '../core/settings';
import { addItemToCart, type Cart, loadItemsBag, updateItemsFromCart } from './bag';
import { loadConfigFeature, loadConfigFeatureSuccess } from './configFeature';
import { setMember } from './setMember';
import { dispatch, getState } from './store';
