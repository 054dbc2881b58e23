#pragma once

#include "app/tables/Table.h"

namespace Capsule {

/// A kind of prize.
struct CapsuleInfo {
  uint8_t type;
  /// Two pictures of the capsule have this name: a sprite of the atlas A_Capsule for the list of prizes, and a texture
  /// for the draw.
  std::string name;
};

}  // namespace Capsule

/// What a draw costs when no event is running.
class CapsuleDefineTBL : public CustomTable<CapsuleDefineTBL> {
 public:
  static int costCoin() { return Inst().costCoin_; }
  static int costCash() { return Inst().costCash_; }

 private:
  bool Load() override;

  int costCoin_ = 0, costCash_ = 0;
};

class CapsuleInfoTBL : public KeyedTable<CapsuleInfoTBL, Capsule::CapsuleInfo, &Capsule::CapsuleInfo::type> {
  Capsule::CapsuleInfo ReadRow(const Row& row) override { return {.type = row.Byte(0), .name = row.Text(1)}; }
};
