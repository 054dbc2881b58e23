/*
 * Reads the emoticons and finds one by its id; an unknown id is logged and gives null.
 */
#include "modes/versus/tables/VersusEmoticonTBL.h"

TABLE(VersusEmoticonTBL)

const EmoticonData* VersusEmoticonTBL::GetData(int id) {
  const EmoticonData* emoticon = FindRow(&EmoticonData::ID, id);
  if (!emoticon) Log::Warning("[TBL] {0} : data({1}) is not exists!", Inst().ToString(), id);
  return emoticon;
}

EmoticonData VersusEmoticonTBL::ReadRow(const Row& row) {
  // A backslash followed by an n in the cell becomes a real line break.
  auto lines = [&](int column) { return Replace(row.Text(column), "\\n", "\n"); };
  return {row.Int(0), lines(1), lines(2), row.Int(3) != 0};
}
