#include "match/live/VersusEmoticonTBL.h"

#include "app/tables/MissingRow.h"

TABLE(VersusEmoticonTBL)

const EmoticonData* VersusEmoticonTBL::GetData(int id) {
  return OrLogMissing<VersusEmoticonTBL>(FindRow(&EmoticonData::ID, id), "data({0})", id);
}

EmoticonData VersusEmoticonTBL::ReadRow(const Row& row) {
  auto lines = [&](int column) { return Replace(row.Text(column), "\\n", "\n"); };
  return {row.Int(0), lines(1), lines(2), row.Int(3) != 0};
}
