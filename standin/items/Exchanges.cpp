#include "standin/items/Exchanges.h"

#include "standin/keeping/KeptAsJson.h"
#include "standin/modes/Week.h"

USER_KEEPS(Exchanges)

namespace StandIn {

const ItemExchangeTBLData Exchanges::weekly{.nUID = 1001,
                                            .nExchangeItemUID = 103,
                                            .nExchangeMaxCount = 2,
                                            .nMaterialItemUID = {101, 201},
                                            .nMaterialItemValue = {3, 2},
                                            .nPrice = 6000};

void Exchanges::Renew() {
  if (std::exchange(weekNo, WeekNo()) != WeekNo()) made.erase(weekly.nUID);
}

}  // namespace StandIn
