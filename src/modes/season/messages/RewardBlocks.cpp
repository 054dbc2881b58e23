/*
 * Reads the parts that the answers about games and rewards share, and books them. `GameEarnings`
 * gathers its parts through separate read methods, called in the order of the particular answer,
 * and changes nothing outside itself until `Book`. The other functions update the user's cards,
 * the list of cleared missions and the end of a stage.
 */
#include "modes/season/messages/RewardBlocks.h"

#include "cards/PlayerFactory.h"
#include "cards/myplayer/MyPlayerBase.h"
#include "cards/utility/SearchUtility.h"
#include "match/core/loading/TeamSections.h"
#include "modes/season/SeasonManager.h"
#include "net/PacketRead.h"
#include "user/EVENT_INFO.h"
#include "user/UserBase.h"
#include "user/items/ItemLists.h"

namespace Net::GProtocol {
namespace {

// Looks for the card in three steps: the user's own card, then a created player rebuilt from id
// and name, then an ordinary card built from its id, enchant and rank. The result is null if that
// last card cannot be built.
Ptr<PlayerBase> AchieverOf(const MissionClearOnWire& clear) {
  if (Ptr<PlayerBase> owned = Manage::Utility::FindPlayerCard(clear.uniqueID)) return owned;
  if (clear.isMyPlayer && !clear.name.empty()) {
    Ptr<MyPlayerBase> player = PlayerFactory::BuildNewCard_MyPlayer(clear.uniqueID);
    player->SetPlayerName(clear.name);
    // A position outside the enum is ignored, and the new player keeps the one it was built with.
    if (clear.mainPosition < kPositionCount) player->playerData().mainPosition = PlayerPosition(clear.mainPosition);
    return player->playerBase;
  }
  Ptr<PlayerBase> card = PlayerFactory::BuildNewCard(clear.playerID, clear.enchant, clear.rank);
  if (card) card->Set_Awakening(clear.isAwakened);
  return card;
}

}  // namespace

void ApplyCardForms(std::span<const CardForm> forms) {
  for (const CardForm& form : forms) {
    Ptr<PlayerBase> card = Manage::Utility::FindPlayerCard(form.uniqueID);
    // Each value is set only if the answer had it, so a form with just a stamina leaves the
    // condition unchanged.
    if (card && form.condition) card->condition = *form.condition;
    if (card && form.stamina) card->SetStaminaScaling(*form.stamina);
  }
}

Season::MatchMission::Info ReadMatchMission(PacketRead& in, bool withProgress) {
  Season::MatchMission::Info mission{.uID = in.ReadInt32(), .level = in.ReadByte()};
  if (withProgress) mission.currCount = in.ReadInt32();
  in.Into(mission.goals, mission.playerID, mission.isAwakening);
  return mission;
}

// The caller must fill in `name` before `ApplyMissionClears`; without it, a created player whom
// the user no longer owns would be built as an ordinary card.
MissionClearOnWire MissionClearOnWire::Read(PacketRead& in) {
  MissionClearOnWire it;
  in.Into(it.missionID, it.uniqueID, it.playerID, it.enchant, it.mainPosition, it.rank, it.isMyPlayer, it.isAwakened);
  return it;
}

void ApplyMissionClears(std::span<const MissionClearOnWire> clears) {
  Season::MissionManager& missions = SeasonManager::Inst().missionMgr;
  missions.NewMissionClear();
  for (const MissionClearOnWire& clear : clears) {
    // A clear for which no card can be found or built is left out of the list.
    if (Ptr<PlayerBase> card = AchieverOf(clear)) missions.AddMissionClear(clear.missionID, card);
  }
}

void EndStage(const Season::ProvidedRewardInfo& provided, SeasonSeries next) {
  Log::Info("[SEASON] reward : {0}", provided.ToString());
  SeasonManager& season = SeasonManager::Inst();
  season.rewardInfo.providedRewardInfo = provided;
  season.OnStatus(SeasonStatus::Result);
  season.Next(next, 0, false);
}

void GameEarnings::ReadPoints(PacketRead& in, bool withMvp) {
  int rate, unused, match, active, mvp = 0, mission, action, buffValue, buffReward;
  // `unused` is read only to reach the values behind it. Without `withMvp` the answer has no such
  // field, and `mvp` stays 0.
  in.Into(rate, unused, match, active);
  if (withMvp) mvp = in.ReadInt32();
  // The training points go into a member because they are needed twice: in the reward that is
  // shown, and in `Book`, which credits them.
  in.Into(mission, action, trainingPoints, buffValue, buffReward);
  reward.SetEventRate(rate);
  reward.AddRewardPoint(match, active, 0);
  reward.AddRewardPointEx(mission, mvp);
  reward.AddActionPoint(action);
  reward.AddTrainingPoint(trainingPoints);
  reward.SetPremiumBuff(buffValue, buffReward);
}

void GameEarnings::ReadCards(PacketRead& in) {
  cards = in.ReadList([&] {
    int uniqueID = in.ReadInt32();
    // This byte is not used, but must be read to get to the condition.
    in.ReadByte();
    return CardForm{uniqueID, ReadCondition(in), in.ReadUInt16()};
  });
}

void GameEarnings::ReadItems(PacketRead& in) {
  constexpr int kPicked = 0, kForCombo = 1;
  for (int left = in.ReadCount(); left > 0; --left) {
    // All three values are read before the kind is looked at, so an entry of another kind is
    // dropped without shifting the next one.
    int kind = in.ReadByte(), itemID = in.ReadInt32(), count = in.ReadInt32();
    if (kind == kPicked) reward.SetPickItem(itemID, count);
    if (kind == kForCombo) reward.SetComboItem(itemID, count);
  }
}

void GameEarnings::ReadTimes(PacketRead& in) { in.Into(startTime, endTime); }

void GameEarnings::ReadDecoys(PacketRead& in) {
  for (ItemUnit item : ReadItemUnits(in)) reward.AddDecoItem(item.itemID, item.itemCount);
}

void GameEarnings::ReadPlayPoints(PacketRead& in) {
  playPoints.Read(in);
  // The reward gets only the sum; what each player has earned is booked later, in `Book`.
  reward.AddPlayPoint(playPoints.sum);
}

void GameEarnings::ReadEvents(PacketRead& in) { in.Into(eventPlayPoint, eventTrainingPoint); }

bool GameEarnings::Book(SeasonMatchResult& info) const {
  // This throws on an impossible time, so it comes first, while nothing has been changed yet.
  info.SetPlayTime(startTime, endTime);
  info.result = result;
  // The copy lets `info` and the user's game share one reward that does not depend on this object.
  info.rewardInfo = MakePtr<Match::GameReward>(reward);
  ApplyCardForms(cards);
  playPoints.Book(SeasonManager::Inst().myPlayerPlayPointMgr);
  EVENT_INFO::SetPlayPoint(eventPlayPoint);
  EVENT_INFO::SetSeasonTrainingPoint(eventTrainingPoint);

  UserBase& user = UserBase::Inst();
  user.InitPrevExchange();
  // `gold` is the new total, while the training points are an amount to add.
  user.Point_Change(gold);
  user.TrainingPoint_Add(trainingPoints);

  SeasonManager& season = SeasonManager::Inst();
  // Everything above belongs to the user and holds without a season. Everything below changes the
  // season, so it must stay behind this check.
  if (!season.isValid()) return false;
  if (Ptr<Season::MatchPlay> game = season.GetUserMatchPlay()) game->OnMatchReward(info.rewardInfo);
  season.SetActionPoint(seasonActionPoints);
  // The game has been reported and booked, so there is nothing left to resume.
  season.resumeInfo.Clear();
  season.OnStatus(SeasonStatus::MatchResult);
  return true;
}

}  // namespace Net::GProtocol
