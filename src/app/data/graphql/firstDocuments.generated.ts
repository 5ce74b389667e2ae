export const operations: Record<string, string> = {
  'branch-id-branch-stock-id-latitude-longitude.query': "query BranchIdBranchStockIdLatitudeLongitude($latitudeLongitude:LocationInput!){branchIdBranchStockIdByLatitudeLongitude(latitudeLongitude:$latitudeLongitude){branchId branchStockId}}",
  'branch-id-branch-stock-id-user-address.query': "query BranchIdBranchStockIdUserAddress($token:String){branchIdBranchStockIdByUserAddress(token:$token){branchId branchStockId}}",
};

export const fragments: Record<string, string> = {

};
