#include "standin/crafting/Recipes.h"

#include "cards/PlayerBase.h"
#include "standin/cards/OwnCard.h"
#include "standin/growth/Materials.h"
#include "user/trophies/TrophyTBL.h"

namespace StandIn {

int Packed(const Card& card) { return card.playerID * 100 + (card.isAwakened ? 14 : card.enchant + card.rank); }

bool Fits(const User& user, int uniqueID, const PlayerMaterialData& slot) {
  return IsSpare(user, uniqueID) && PlayerMaterial(slot).Accepts(*OwnCard(user, uniqueID));
}

int GiveUp(User& user, int uniqueID) {
  int packed = Packed(user.cards.at(uniqueID));
  Consume(user, uniqueID);
  return packed;
}

bool PayTrophies(std::span<const TrophyMaterial> asked, std::span<const TrophyMaterial> offered,
                 std::map<int, Trophies::Won>& won) {
  for (int slot = 0; slot < Count(asked); ++slot) {
    const TrophyTBLData* wanted = TrophyTBL::GetData(asked[slot].trophyUID);
    const TrophyTBLData* given = TrophyTBL::GetData(offered[slot].trophyUID);
    if (!wanted && !given) continue;
    if (!wanted || !given || given->kind != wanted->kind || given->difficulty < wanted->difficulty) return false;
    if (offered[slot].value != asked[slot].value) return false;
    if ((won[given->UID].stack -= offered[slot].value) < 0) return false;
  }
  return true;
}

}  // namespace StandIn
