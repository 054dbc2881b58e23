/*
 * Takes the play points from a packet and then books them. `Read` has to come first, as `Book`
 * uses only what it has stored.
 */
#include "match/modules/results/PlayPointReport.h"

#include "cards/CardManager.h"
#include "cards/myplayer/MyPlayerBase.h"
#include "net/PacketRead.h"

namespace Match {

void PlayPointReport::Read(PacketRead& in) {
  sum = in.ReadInt64();
  // The braces matter: they guarantee that the reads run from left to right, in the order of the
  // packet.
  points_ =
      in.ReadList([&] { return MyPlayPointInfo{in.ReadInt32(), {}, in.ReadInt64(), in.ReadByte(), in.ReadInt32()}; });
  totals_ = in.ReadList([&] { return std::pair<int, int64_t>{in.ReadInt32(), in.ReadInt64()}; });
}

void PlayPointReport::Book(MyPlayerPlayPointManager& earned) const {
  CardManager& cards = CardManager::Inst();
  earned.ClearPointInfo();
  for (const MyPlayPointInfo& entry : points_) {
    // Entries whose card is not found are left out of the result, though `sum` still includes
    // them.
    if (Ptr<PlayerBase> card = cards.FindCard(entry.uniqueId))
      earned.ApplyPlayerPoint(entry.uniqueId, card->fullName(), entry.playPoint, entry.recordCategory, entry.value);
  }
  for (auto [uniqueID, total] : totals_) {
    if (Ptr<MyPlayerBase> player = cards.FindCard_MyPlayer(uniqueID)) player->playPoint = total;
  }
}

}  // namespace Match
