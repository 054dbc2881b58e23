#include "match/core/xPlayerData.h"

#include "cards/PlayerFactory.h"
#include "crafting/myplayer/MyPlayerBase.h"

namespace Match {
namespace {

void Dress(PlayerBase& card, const xPlayerData& data, StatUnit& addedStats) {
  card.playStyle = data.playStyle;
  for (int i = 0; i < Count(data.addStat); ++i) addedStats.Set(PlayerAddStat(i), data.addStat[i]);
  int slot = 0;
  for (int itemID : data.equipItemIDs) {
    if (itemID > 0) card.OnEquip(slot++, itemID);
  }
}

}  // namespace

Ptr<PlayerBase> xPlayerData::BuildPlayer() const {
  Ptr<PlayerBase> card = PlayerFactory::BuildNewCard(playerID, enchant, rank);
  if (!card) {
    Log::Warning("[BUILD] game loader : player({0}) build failed!", playerID);
    return {};
  }
  if (uniqueID > 0) card->uniqueID = uniqueID;
  // Only the marks: what they add to the stats is part of `addStat`.
  card->awakening.isAwakening = isAwakening;
  card->awakening.grade = potentialGrade;
  card->isVaildStatTransfers = isStatTransfer;
  Dress(*card, *this, card->trainingStatus());
  return card;
}

Ptr<MyPlayerBase> xMyPlayerData::BuildLineUpPlayer() const {
  Ptr<MyPlayerBase> player = PlayerFactory::BuildNewCard_MyPlayer(xplayerData.uniqueID);
  Dress(*player->playerBase, xplayerData, player->playerBase->growStatus());
  return player;
}

}  // namespace Match
