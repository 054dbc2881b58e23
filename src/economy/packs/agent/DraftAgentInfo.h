#pragma once

#include "app/helpers/ExpireTimer.h"

class PlayerBase;
struct RuleFutureData;

namespace Net {

/// A card agent's offer: the user may keep some of its cards and have the rest replaced at random.
struct DraftAgentInfo {
  /// The card's unique id is its slot in the offer.
  void ApplyCards(const Ptr<PlayerBase>& card, bool isProtect);
  void ApplyTimer(int seconds) { timer.Active(seconds); }

  int protectCount() const { return Count(protectCards); }
  bool IsProtected(int slotIndex) const;
  /// Marks the card in this slot as one to keep, or takes the mark away. Ignores the rule's maximum; false if the slot
  /// holds no card.
  bool UpdateProtect(int slotIndex);
  int64_t GetAuctionPrice() const;

  // These need `tableData`.
  bool IsEnableReOpen() const;
  int totalReOpenAmount() const;
  int remainProtectCount() const;

  Ptr<const RuleFutureData> tableData;
  ExpireTimer timer;
  int reOpenCount = 0;
  std::vector<Ptr<PlayerBase>> agentCards, protectCards;
};

}  // namespace Net
