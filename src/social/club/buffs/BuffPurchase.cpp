#include "social/club/buffs/BuffPurchase.h"

#include "social/club/ClubRefusals.h"
#include "ui/boxes/MessageUI.h"

namespace Club {

void ShowBuffPurchase(Net::Result result) {
  if (result.isOK()) return MessageUI::Active(StringId{970241});
  Refuse(result, {{1, StringId{970210}},
                  {7, StringId{970235}},
                  {8, StringId{970185}},
                  {11, kRankOutOfDate},
                  {12, kNoRight}});
}

}  // namespace Club
