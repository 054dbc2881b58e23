#include "standin/adverts/Adverts.h"

#include "bench/days/Fan.h"
#include "bench/days/Habit.h"
#include "economy/ads/AdMessages.h"

using namespace Net::GProtocol;

namespace {

/// Watches only a few adverts a day, as most users do: one for each box of gold, and a few for the bingo board, on
/// which each opens a slot.
void WatchAdverts(Fan& fan) {
  constexpr std::array kBoxes{ADCategory::Main, ADCategory::MailBox, ADCategory::DailyMission};
  constexpr int kFirstType = 2, kSlotsADay = 4;
  auto& adverts = fan.peers.user.Of<StandIn::Adverts>();
  adverts.Renew();
  for (int box = 0; box < Count(kBoxes); ++box) {
    if (!adverts.timed[box].hasViews()) continue;
    fan.WatchAdvert(kBoxes[box]);
    Fan::Must(OnSend_R_COMMERCIAL_BOX_REWARD(kFirstType + box));
    PacketRead in = fan.Await(PROTOCOL_TYPE::A_COMMERCIAL_BOX_REWARD);
    ADRewardItemData reward;
    Fan::Must(OnRecv_A_COMMERCIAL_BOX_REWARD(in, reward));
  }
  for (int slot = 0, left = kSlotsADay; left > 0 && slot < ADBingoData::slotCount; ++slot) {
    if (!adverts.IsOpen(slot)) continue;
    --left;
    fan.WatchAdvert(ADCategory::Bingo);
    Fan::Must(OnSend_R_COMMERCIAL_BINGO_SLOT_OPEN(slot));
    PacketRead in = fan.Await(PROTOCOL_TYPE::A_COMMERCIAL_BINGO_SLOT_OPEN);
    std::vector<ADRewardItemData> rewards;
    Fan::Must(OnRecv_A_COMMERCIAL_BINGO_SLOT_OPEN(in, rewards));
  }
}

const Habit kAdverts(Habit::Claim, &WatchAdverts);

}  // namespace
