#pragma once

#include "app/tables/Table.h"

/// Two benefits of premium services, by their number in the table. Despite its name, `AuctionSellDiscount` lets the
/// user earn more from the cards that they sell; `AuctionRegistIncrease` lets them offer more cards at a time.
GAME_ENUM(PremiumServiceKind, int, AuctionSellDiscount = 1, AuctionRegistIncrease)

struct ChargePremiumServicesTBLData {
  int UID;
  std::array<int, 5> type;
  std::array<int, 5> itemName;
  std::array<int, 5> value;
};

/// The five benefits of each premium service.
class ChargePremiumServicesTypeTBL : public KeyedTable<ChargePremiumServicesTypeTBL, ChargePremiumServicesTBLData,
                                                       &ChargePremiumServicesTBLData::UID> {
 public:
  /// 0 if the service doesn't have that benefit.
  static int GetValue(int uid, int type);

 private:
  ChargePremiumServicesTBLData ReadRow(const Row& row) override;
};
