/*
 * Reads the buffs from rows whose columns follow the order of the struct's fields, and logs a
 * lookup that finds none.
 */
#include "match/modules/homerun/HomerunBuffItemTBL.h"

#include "app/tables/MissingRow.h"

TABLE(HomerunBuffItemTBL)

const HomerunBuffItemData* HomerunBuffItemTBL::GetData(int uID) {
  return OrLogMissing<HomerunBuffItemTBL>(Find(uID), "buff({0})", uID);
}

HomerunBuffItemData HomerunBuffItemTBL::ReadRow(const Row& row) {
  return {row.Int(0), row.Int(1), row.Text(2), row.Int(3), row.Int(4), row.Int(5), row.Int(6)};
}
