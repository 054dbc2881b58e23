#include "standin/todayplayers/TodayPlayers.h"

#include "standin/keeping/KeptAsJson.h"
#include "standin/modes/Week.h"
#include "standin/packs/Draws.h"

USER_KEEPS(TodayPlayers)

namespace StandIn {

void TodayPlayers::Renew(Peers& peers) {
  if (std::exchange(dayNo, DayNo()) == DayNo()) return;
  adverts = 0;
  DrawOthers(peers);
}

void TodayPlayers::DrawOthers(Peers& peers) {
  constexpr int kPackValue = 142, kOffers = 6;
  cards = DrawDifferent(peers, PlayersIn(kPackValue), kOffers);
  bought.clear();
}

Card TodayPlayers::Sell(Peers& peers) {
  // A user who has paid gets a player in any case.
  if (isSoldOut()) DrawOthers(peers);
  std::vector<int> left;
  for (int place = 0; place < Count(cards); ++place) {
    if (!Contains(bought, place)) left.push_back(place);
  }
  bought.push_back(At(left, peers.Roll(Count(left))));
  return cards[bought.back()];
}

}  // namespace StandIn
