#pragma once

#include "app/tables/Table.h"

struct PlayerDefineSignatureData {
  int personNO = 0;
  std::string path;
};

/// The signature picture of each player and staff member.
class PlayerDefineSignatureTBL
    : public KeyedTable<PlayerDefineSignatureTBL, PlayerDefineSignatureData, &PlayerDefineSignatureData::personNO> {
 public:
  /// Empty for a person without one.
  static std::string GetPath(int personNO);

 private:
  PlayerDefineSignatureData ReadRow(const Row& row) override;
};
