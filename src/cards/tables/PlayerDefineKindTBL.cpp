/*
 * Reads the card kinds and looks up their names, with "-" for an unknown kind.
 */
#include "cards/tables/PlayerDefineKindTBL.h"

#include "app/text/TextUtility.h"
#include "cards/PlayerEnums.h"

TABLE(PlayerDefineKindTBL)

PlayerDefineKindData PlayerDefineKindTBL::ReadRow(const Row& row) {
  // The look is the base class, so it comes first; its 37 cells are 7 to 43, which is why the last
  // field reads 44.
  return {CardLook::Read(row, 7),
          row.Int(0),
          row.Int(1),
          row.Int(2),
          row.Text(3),
          row.Int(4),
          row.Int(5),
          row.Int(6),
          row.Int(44)};
}

std::string PlayerDefineKindTBL::GetKindNameKor(int kind) {
  return Find(kind) ? Manage::Utility::GetString(Find(kind)->stringID) : "-";
}

std::vector<const PlayerDefineKindData*> PlayerDefineKindTBL::GetListData() {
  return FindRows([](const auto& data) { return data.kindID != kMyPlayerKind; });
}
