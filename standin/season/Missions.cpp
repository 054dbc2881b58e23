#include "standin/season/Missions.h"

#include "cards/tables/PlayerTBL.h"
#include "league/MatchTypes.h"
#include "modes/season/tables/SeasonMissionTables.h"
#include "standin/Peers.h"

namespace StandIn {
namespace {

/// The goals of a game's mission get harder after every third level of the season.
constexpr int kLevelsPerStep = 3;

bool IsAchieved(const SeasonMissionData& mission, const RunningSeason& season, int playerID, int uniqueID) {
  int count = mission.target == SeasonMissionData::kInOneGame
                  ? season.game.user().lines.CountOf(mission.record, playerID)
                  : season.mine.CountOf(mission.record, uniqueID);
  return count >= mission.goals;
}

}  // namespace

GameMission DrawGameMission(Peers& peers, const User& user, const RunningSeason& season) {
  const auto& rows = SeasonGameMissionTBL::Rows();
  if (rows.empty()) return {};
  const SeasonGameMissionData& row = rows[peers.Roll(Count(rows))];
  const auto& level = row.levels[std::min((season.level - 1) / kLevelsPerStep, Count(row.levels) - 1)];
  GameMission mission{.id = row.uID, .goals = level.goals, .level = uint8_t(level.level)};
  auto target = SeasonMissionGroup(row.targetType);
  if (target == SeasonMissionGroup::TeamMission) return mission;

  // The batter has to be in both lineups, with and without a designated hitter, so that he bats in any ballpark. A
  // mission can't name a user-created player. If nobody is left, the mission is for the whole team.
  auto field = [&](bool isWithDH) {
    return MatchTeam::OfUser(user, season.rosterNo, isWithDH, season.StarterOf(season.teamID));
  };
  auto bats = [](const MatchPlayer* player) { return player && player->batterSlot < Match::kBattingOrderLength; };
  MatchTeam team = field(false), teamWithDH = field(true);
  std::erase_if(team.players, [&](const MatchPlayer& it) {
    if (it.isCreated()) return true;
    if (target == SeasonMissionGroup::PitcherMission) return it.pitcherSlot != team.starter;
    return !bats(&it) || !bats(teamWithDH.Find(it.playerID));
  });
  if (team.players.empty()) return mission;
  const MatchPlayer& player = team.players[peers.Roll(Count(team.players))];
  mission.playerID = player.playerID;
  mission.isAwakened = player.isAwakened;
  return mission;
}

void WriteGameMission(PacketWriter& out, const GameMission& mission, bool withProgress) {
  out.Write(mission.id, mission.level);
  if (withProgress) out.Write(0);
  out.Write(mission.goals, mission.playerID, mission.isAwakened);
}

MissionPay JudgeGameMission(RunningSeason& season) {
  const GameMission& mission = season.mission;
  const SeasonGameMissionData* row = SeasonGameMissionTBL::Find(mission.id);
  if (!row || season.game.user().lines.CountOf(row->record, mission.playerID) < mission.goals) {
    season.combo = 0;
    return {};
  }
  auto steps = SeasonGameMissionComboRewardTBL::GetMissionRewards(season.level);
  // Only a certain number of missions in a row earn a reward. The next one after them counts as the first again.
  if (!steps.empty() && season.combo >= steps.back()->missionCombo) season.combo = 0;
  ++season.combo;
  auto* step = FindIf(steps, [&](const auto* it) { return it->missionCombo == season.combo; });
  SeasonGameMissionData::Level level = row->GetLevel(mission.level);
  return {{level.itemID, level.itemValue}, step ? (*step)->rewardItem : ItemUnit()};
}

std::vector<MissionClear> JudgeSeasonMissions(User& user, RunningSeason& season) {
  std::vector<MissionClear> fresh;
  const MatchTeam& team = season.game.userTeam();
  for (const SeasonMissionData& mission : SeasonMissionTBL::Rows()) {
    bool isOfTeam = SeasonMissionGroup(mission.group) == SeasonMissionGroup::TeamMission;
    for (const MatchPlayer& player : team.players) {
      // A mission for the whole team is credited to the starting pitcher.
      if (!HasPlayer(user, player.uniqueID) || (isOfTeam && player.pitcherSlot != team.starter)) continue;
      auto isKnown = [&](const MissionClear& it) {
        return it.missionID == mission.uID && (isOfTeam || it.uniqueID() == player.uniqueID);
      };
      if (!IsAchieved(mission, season, isOfTeam ? 0 : player.playerID, isOfTeam ? 0 : player.uniqueID) ||
          FindIf(season.clears, isKnown))
        continue;
      MissionClear clear{.missionID = mission.uID, .created = player.created};
      if (!clear.created) clear.card = user.cards.at(player.uniqueID);
      fresh.push_back(season.clears.emplace_back(clear));
      user.Give(mission.reward.itemID, mission.reward.itemCount);
    }
  }
  return fresh;
}

void WriteMissionClear(PacketWriter& out, const MissionClear& clear) {
  const Card& card = clear.card;
  uint8_t position =
      clear.created ? clear.created->mainPosition : ToInt(PlayerTBL::GetData(card.playerID)->mainPosition);
  out.Write(clear.missionID, clear.uniqueID(), card.playerID, card.enchant, position, card.rank,
            clear.created.has_value(), card.isAwakened);
}

}  // namespace StandIn
