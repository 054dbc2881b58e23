/*
 * Sends the requests for making and wearing badges, and writes the server's answers into the
 * client's own state. Apart from the info answer, a handler first lets `Answer` check the result
 * and returns early on a refusal, before anything has changed. It then reads the fields in packet
 * order and updates what they concern: cards, trophies and cash first, then the badge in
 * `TeamAbilityManager` or the IDs on a `Roster`.
 */
#include "team/badges/TeamAbilityMessages.h"

#include "cards/CardManager.h"
#include "cards/recipes/TeamAbilityCreateTBL.h"
#include "cards/rosters/RosterManager.h"
#include "cards/utility/SearchUtility.h"
#include "net/ReadArray.h"
#include "net/Request.h"
#include "team/badges/TeamAbilityManager.h"
#include "user/Balances.h"

namespace Net::GProtocol {
namespace {

using Recipe = TeamAbilityCreateData;

TeamAbilityInfo* FindOrLog(int id) {
  TeamAbilityInfo* info = TeamAbilityManager::Inst().GetTeamAbilityInfo(id);
  if (!info) Log::Warning("[TEAM_ABILITY] unknown badge({0})", id);
  return info;
}

// `slot` must be a valid index of `lstPlayer`, so callers take it from a bounded loop or a
// range-checked read. A badge without material is skipped silently, because the callers have
// already looked the badge up with `FindOrLog`.
void RegisterCard(int id, int slot, int packed) {
  if (TeamAbilityMaterial* material = TeamAbilityManager::Inst().GetMaterial(id))
    material->lstPlayer[slot].Register(packed);
}

}  // namespace

Result OnSend_R_TEAM_ABILITY_INFO() { return RequestWith({.waiting = false}, PROTOCOL_TYPE::R_TEAM_ABILITY_INFO); }

Result OnRecv_A_TEAM_ABILITY_INFO(PacketRead& in) {
  Answered(PROTOCOL_TYPE::R_TEAM_ABILITY_INFO);
  auto entries = in.ReadList([&] {
    // The braces matter: they make the reads run from left to right, in packet order. As arguments
    // of an ordinary function call they could run in any order.
    return std::tuple{in.ReadInt32(), in.ReadEnum<TeamAbilityState>(), TruncToInt(in.ReadDouble()),
                      ReadArray<int, Recipe::playerCount>(in)};
  });
  // By now every entry has been read in full, so skipping an unknown badge can't shift the fields
  // of those after it.
  for (const auto& [id, state, seconds, cards] : entries) {
    TeamAbilityInfo* info = FindOrLog(id);
    if (!info) continue;
    info->state = state;
    info->timer.Active(seconds);
    for (int slot = 0; slot < Recipe::playerCount; ++slot) RegisterCard(id, slot, cards[slot]);
  }
  return Result::OK;
}

Result OnSend_R_TEAM_ABILITY_UPDATE_MATERIAL(int teamAbilityID, const PlayerMaterial& material) {
  return Request(PROTOCOL_TYPE::R_TEAM_ABILITY_UPDATE_MATERIAL, teamAbilityID, material.slotIndex, material.playerUID,
                 material.playerOverAll());
}

Result OnRecv_A_TEAM_ABILITY_UPDATE_MATERIAL(PacketRead& in) {
  if (Result result = Answer(PROTOCOL_TYPE::R_TEAM_ABILITY_UPDATE_MATERIAL, in); !result.isOK()) return result;
  // Initializers in one declaration run in order, so the ID is read before the slot. The slot is
  // range-checked because it becomes an index in `RegisterCard`.
  int id = in.ReadInt32(), slot = in.ReadInRange(0, Recipe::playerCount - 1), uniqueID, packed;
  in.Into(uniqueID, packed);
  // The card is spent whether or not the client knows the badge, so it is removed before the badge
  // is looked up.
  if (Ptr<PlayerBase> card = CardManager::Inst().FindCard(uniqueID)) Manage::Utility::RemovePlayerCard(card);
  if (FindOrLog(id)) RegisterCard(id, slot, packed);
  return Result::OK;
}

Result OnSend_R_TEAM_ABILITY_MANUFACTURE(const TeamAbilityMaterial& material) {
  return Request(PROTOCOL_TYPE::R_TEAM_ABILITY_MANUFACTURE, material.teamAbilityID, [&](PacketWriter& out) {
    // No count is written here before the pairs of UID and value. The answer likewise reads a
    // fixed number of pairs, `Recipe::trophyCount`.
    for (const TrophyMaterial& trophy : material.lstTrophy) out.Write(trophy.trophyUID, trophy.value);
  });
}

Result OnRecv_A_TEAM_ABILITY_MANUFACTURE(PacketRead& in) {
  if (Result result = Answer(PROTOCOL_TYPE::R_TEAM_ABILITY_MANUFACTURE, in); !result.isOK()) return result;
  int id = in.ReadInt32();
  std::array<TrophyMaterial, Recipe::trophyCount> spent;
  for (TrophyMaterial& trophy : spent) in.Into(trophy.trophyUID, trophy.value);
  int seconds = in.ReadInt32();

  // As with the card above, the trophies go even if the badge turns out to be unknown.
  for (const TrophyMaterial& trophy : spent) TrophyRoomManager::Inst().RemoveTrophyData(trophy.trophyUID, trophy.value);
  if (TeamAbilityInfo* info = FindOrLog(id)) {
    info->timer.Active(seconds);
    // A badge that takes no time skips `Progress`: 3600 seconds start the wait, while 0 makes the
    // reward available at once.
    info->state = seconds > 0 ? TeamAbilityState::Progress : TeamAbilityState::Reward;
  }
  return Result::OK;
}

Result OnSend_R_TEAM_ABILITY_REWARD(int teamAbilityID, TeamAbilityRewardType btRewardType, int costCash) {
  return Request(PROTOCOL_TYPE::R_TEAM_ABILITY_REWARD, teamAbilityID, uint8_t(btRewardType), costCash);
}

Result OnRecv_A_TEAM_ABILITY_REWARD(PacketRead& in, const TeamAbilityData*& badge) {
  if (Result result = Answer(PROTOCOL_TYPE::R_TEAM_ABILITY_REWARD, in); !result.isOK()) return result;
  int id, paid;
  uint8_t rewardType;
  int64_t cash;
  // `rewardType` and `paid` are read only to reach `cash`, which goes to `ApplyBalance` even if
  // the badge is unknown.
  in.Into(id, rewardType, paid, cash);

  ApplyBalance(E_GAME_MONEY::eGM_CASH, cash);
  if (TeamAbilityInfo* info = FindOrLog(id)) {
    info->state = TeamAbilityState::Complete;
    badge = &info->data();
  }
  return Result::OK;
}

Result OnSend_R_TEAM_ABILITY_REGIST(const Roster& roster) {
  return Request(PROTOCOL_TYPE::R_TEAM_ABILITY_REGIST, uint8_t(roster.rosterNo), [&](PacketWriter& out) {
    for (int id : roster.teamAbilityIDs) out.Write(id);
  });
}

Result OnRecv_A_TEAM_ABILITY_REGIST(PacketRead& in) {
  if (Result result = Answer(PROTOCOL_TYPE::R_TEAM_ABILITY_REGIST, in); !result.isOK()) return result;
  Ptr<Roster> roster = RosterManager::Inst().FindRoster(in.ReadByte());
  // The IDs are read before the roster is tested; without a roster they are dropped.
  auto ids = ReadArray<int, 5>(in);
  if (roster) roster->ApplyTeamAbility(ids);
  return Result::OK;
}

Result OnSend_R_TEAM_ABILITY_ALL_REGIST(const Ptr<Roster>& rosterA, const Ptr<Roster>& rosterB) {
  std::vector rosters{rosterA, rosterB};
  // Null rosters have to go before the list is counted, so that the count matches what is written:
  // one null roster leaves 1 entry, two leave 0.
  std::erase_if(rosters, [](const Ptr<Roster>& roster) { return !roster; });
  return Request(PROTOCOL_TYPE::R_TEAM_ABILITY_ALL_REGIST,
                 Counted<uint8_t>(rosters, [](PacketWriter& out, const Ptr<Roster>& roster) {
                   out.Write(uint8_t(roster->rosterNo));
                   for (int id : roster->teamAbilityIDs) out.Write(id);
                 }));
}

Result OnRecv_A_TEAM_ABILITY_ALL_REGIST(PacketRead& in) {
  if (Result result = Answer(PROTOCOL_TYPE::R_TEAM_ABILITY_ALL_REGIST, in); !result.isOK()) return result;
  // Braces again keep the roster number ahead of its five IDs. A roster that isn't found is passed
  // over, and the others still get their badges.
  for (const auto& [rosterNo, ids] : in.ReadList([&] { return std::pair{in.ReadByte(), ReadArray<int, 5>(in)}; })) {
    if (Ptr<Roster> roster = RosterManager::Inst().FindRoster(rosterNo)) roster->ApplyTeamAbility(ids);
  }
  return Result::OK;
}

void OnSend_N_TEAM_ABILITY_FUNCTION_STAT_UPDATE(uint8_t rosterNo, int badgeStatPitcher, int badgeStatBatter) {
  Notify(PROTOCOL_TYPE::N_TEAM_ABILITY_FUNCTION_STAT_UPDATE, rosterNo, badgeStatPitcher, badgeStatBatter);
}

}  // namespace Net::GProtocol
