/*
 * Turns the server's description of players and staff into card objects. The factories make the
 * basic card from its ids; then position, style, condition, stats and equipment are put on it.
 * Club players and user-created ones share Dress, but their added stats go to different layers. An
 * unknown club player or staff member is logged and gives null.
 */
#include "cards/rosters/xPlayerData.h"

#include "cards/PlayerFactory.h"
#include "cards/equipment/EquipUtility.h"
#include "cards/staff/StaffBase.h"

namespace Match {
namespace {

// Numbers from 0 to Max, inclusive, are cast; others, such as the default -1, become None.
PlayerPosition GetPlayerPosition(int number) {
  return number >= 0 && number <= ToInt(PlayerPosition::Max) ? PlayerPosition(number) : PlayerPosition::None;
}

// Accepts 0 to 254. Both 255 and negative numbers mean no slot and become -1, which the lineup
// queries skip.
int GetPlayerLineup(int number) { return number >= 0 && number < UINT8_MAX ? number : -1; }

void AddTo(StatUnit& layer, const AddedStats& stats) {
  // The array index is the PlayerAddStat number, so both must keep the same order.
  for (int i = 0; i < Count(stats); ++i) layer.Add(PlayerAddStat(i), stats[i]);
}

/// Sets what the cards of clubs' players and of user-created players have in common.
void Dress(PlayerBase& card, const xPlayerData& data, StatUnit& addedStats) {
  card.batterPosition = GetPlayerPosition(data.batter_pos);
  card.batterIndex = GetPlayerLineup(data.batter_idx);
  card.pitcherPosition = GetPlayerPosition(data.pitcher_pos);
  card.pitcherIndex = GetPlayerLineup(data.pitcher_idx);
  card.SetRentalState(data.isRental);
  card.playStyle = data.playStyle;
  card.skillUID = data.skillID;
  card.condition = data.condition;
  card.SetConditionStatus();
  AddTo(addedStats, data.addStat);
  Equip::Utility::PutOn(card, data.equipItemIDs);
  card.SetStaminaRate(data.staminaRate);
}

}  // namespace

Ptr<PlayerBase> xPlayerData::BuildPlayer() const {
  Ptr<PlayerBase> card = PlayerFactory::BuildNewCard(playerID, enchant, rank);
  if (!card) {
    Log::Warning("[BUILD] game loader : player({0}) build failed!", playerID);
    return {};
  }
  // Without a unique id the card keeps the one it was built with.
  if (uniqueID > 0) card->uniqueID = uniqueID;
  // An awakened card has better stats. They are part of `addStat`, so this only marks the card.
  card->awakening.isAwakening = isAwakening;
  card->awakening.grade = potentialGrade;
  card->isVaildStatTransfers = isStatTransfer;
  Dress(*card, *this, card->trainingStatus());
  return card;
}

Ptr<MyPlayerBase> xMyPlayerData::BuildLineUpPlayer() const {
  auto player = PlayerFactory::BuildNewCard_MyPlayer(xplayerData.uniqueID, xplayerData.enchant, xplayerData.rank);
  // None means the data names no main position, so the one from the factory stays.
  if (mainPosition != PlayerPosition::None) player->playerData().mainPosition = mainPosition;
  player->position = player->playerBase->isPitcher() ? 1 : 2;
  Dress(*player->playerBase, xplayerData, player->playerBase->growStatus());
  return player;
}

Ptr<MyPlayerBase> xMyPlayerData::BuildPlayer() const {
  // This has already put addStat on the card, so only growAddStat is still to be added below.
  Ptr<MyPlayerBase> player = BuildLineUpPlayer();
  player->costumeDataValue = costumeDataValue;
  player->pitchGrowStat = pitchGrowStat;
  player->positionGrowStat = positionGrowStat;
  player->Fill({.name = xplayerData.playerName,
                .teamNo = teamID,
                .backNO = backNo,
                .isPitcher = player->isPitcher(),
                .hand = hand,
                .handType = pitchingForm,
                .formSubSection = aniForm,
                .specialMotionID = specialMotionID,
                .mainPosition = mainPosition,
                .tendencyType = tendency});
  AddTo(player->playerBase->growStatus(), growAddStat);
  // Dress set the rate before growAddStat went in, so it is set again on the final stats.
  player->playerBase->SetStaminaRate(xplayerData.staminaRate);
  return player;
}

Ptr<StaffBase> xStaffData::BuildStaff() const {
  if (staffID == 0) return {};
  Ptr<StaffBase> staff = StaffBase::BuildCard(uniqueID, staffID);
  if (!staff) {
    Log::Warning("[BUILD] game loader : staff({0}) build failed!", staffID);
    return {};
  }
  // InitStat isn't called: the card starts with empty stats and takes them from addStat.
  for (int i = 0; i < Count(addStat); ++i) {
    if (addStat[i] > 0) staff->AddStat(PlayerAddStat(i), addStat[i]);
  }
  staff->SetPlayStyle(playStyle);
  return staff;
}

}  // namespace Match
