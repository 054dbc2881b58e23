#pragma once

#include "cards/CardSet.h"

/// The cards of another user's team while it is looked at; they never enter the user's own collection.
class UserCardInfo : public CardSet {
 public:
  bool AddCard(Ptr<PlayerBase> card) { return cards.AddCard(std::move(card)); }
  bool AddCard_MyPlayer(Ptr<MyPlayerBase> card) { return cards_MyPlayer.AddCard(std::move(card)); }
};
