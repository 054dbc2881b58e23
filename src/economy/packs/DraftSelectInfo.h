#pragma once

class PlayerBase;

namespace Net {

/// A card pack that is opened in steps; at each the user picks one of the offered cards.
struct DraftSelectInfo {
  /// Adds a card that was picked earlier if `sel` is true, otherwise one that is offered at step `idx`. Offers of any
  /// but the current step are ignored.
  void AddList(bool sel, uint8_t idx, uint8_t /*slot*/, Ptr<PlayerBase> card) {
    if (sel || idx == selectCount) (sel ? obtainCards : selectCards).push_back(std::move(card));
  }
  bool isValid() const { return openItemID >= 1 && openItemCount >= selectCount; }
  bool isEnd() const { return openItemID >= 1 && openItemCount == selectCount; }

  int openItemID = 0;
  /// The steps done, and the steps that the pack grants.
  uint8_t selectCount = 0, openItemCount = 0;
  uint8_t selectSlot = 0;
  std::vector<Ptr<PlayerBase>> selectCards, obtainCards;
};

}  // namespace Net
