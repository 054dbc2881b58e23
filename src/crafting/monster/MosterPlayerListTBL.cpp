#include "crafting/monster/MosterPlayerListTBL.h"

TABLE(MosterPlayerListTBL)

const MosterPlayerListData* MosterPlayerListTBL::GetData(int type, int monsterID) {
  return FindRow([&](const auto& row) { return row.type == type && row.monsterID == monsterID; });
}

MosterPlayerListData MosterPlayerListTBL::ReadRow(const Row& row) {
  return {row.Int(0), row.Int(1), row.Int(2), row.Int(3), row.StringId(4)};
}
