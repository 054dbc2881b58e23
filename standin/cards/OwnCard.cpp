/*
 * Looks the id up among the user's cards first and then among their created players, builds the
 * player from what is kept, and puts on the worn items in order, starting at slot 0.
 */
#include "standin/cards/OwnCard.h"

#include "cards/PlayerBase.h"
#include "cards/myplayer/MyPlayerBase.h"
#include "standin/equipment/Wardrobe.h"
#include "standin/myplayer/MyPlayers.h"

namespace StandIn {

Ptr<PlayerBase> OwnCard(const User& user, int uniqueID) {
  Ptr<PlayerBase> player;
  if (auto card = user.cards.find(uniqueID); card != user.cards.end()) {
    player = card->second.Build();
  } else if (const CreatedPlayer* created = user.Of<MyPlayers>().Find(uniqueID)) {
    player = created->Build()->playerBase;
  }
  if (!player) return nullptr;
  for (int slot = 0; int itemID : WornBy(user, uniqueID)) player->OnEquip(slot++, itemID);
  return player;
}

}  // namespace StandIn
