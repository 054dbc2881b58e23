/*
 * A plain container for created players, meant to be searched by their properties as well as by
 * index. Adding, building and removing change the one vector, and the searches return the pointers
 * stored in it, so the caller works on the same player as the list. Entries must not be empty.
 */
#pragma once

#include "cards/PlayerBaseList.h"
#include "cards/myplayer/MyPlayerBase.h"

/// User-created players, in the order in which they were added.
class MyPlayerBaseList {
 public:
  // This only reserves memory, for at least three players. It is no limit: the list can grow
  // beyond it.
  explicit MyPlayerBaseList(int capacity = 0) { cards_MyPlayer.reserve(std::max(3, capacity)); }

  int cardCount() const { return Count(cards_MyPlayer); }
  const Ptr<MyPlayerBase>& operator[](int index) const { return At(cards_MyPlayer, index); }

  void Cleanup() { cards_MyPlayer.clear(); }
  bool AddCard(Ptr<MyPlayerBase> card);
  Ptr<MyPlayerBase> BuildCard_MyPlayer(int uniqueID, uint8_t enchant, uint8_t rank);
  Ptr<MyPlayerBase> RemoveCard(int uniqueID);
  Ptr<MyPlayerBase> FindCard(int uniqueID) const;
  Ptr<MyPlayerBase> IsUsedForm(int specialMotionID) const;
  Ptr<MyPlayerBase> FindCardFromSlot(int slotNo) const;

  CardList GetPlayers(const PlayerBaseList::dgIsEqualCard& isEqualCard) const;
  CardList GetPlayers(const PlayerBaseList::dgIsEqualCard& isEqualCard, int roster, bool isInclude) const;

  std::vector<Ptr<MyPlayerBase>> cards_MyPlayer;
};
