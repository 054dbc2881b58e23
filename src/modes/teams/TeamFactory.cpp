#include "modes/teams/TeamFactory.h"

#include "app/text/TextUtility.h"
#include "cards/PlayerFactory.h"
#include "cards/equipment/UniformUtility.h"
#include "cards/myplayer/MyPlayerBase.h"
#include "cards/rosters/LineupData.h"
#include "cards/rosters/RosterManager.h"
#include "cards/utility/CompareUtility.h"
#include "cards/utility/SearchUtility.h"
#include "league/tables/TeamGroupTBL.h"
#include "league/tables/TeamListTBL.h"
#include "match/core/DataManager.h"
#include "match/core/TeamManager.h"
#include "match/modules/homerun/HRDerbyPlayer.h"
#include "modes/season/SeasonUtility.h"
#include "modes/season/allstar/AllStarTeam.h"
#include "modes/season/tables/SeasonTeamLineupTBL.h"
#include "modes/teams/TutorialInGameLineupTBL.h"
#include "modes/teams/TutorialInGamePlayerPositionTBL.h"
#include "team/badges/TeamAbilityUtility.h"

using namespace Match;

namespace TeamFactory {
namespace {

constexpr int kBenchBatters = 5;
// In the season's home run derby both teams may be of the same club, so they go by these codes.
constexpr int kDerbyAwayCode = 101, kDerbyHomeCode = 102;

Ptr<TeamInfo> Lacking(int teamID, std::string_view what) {
  Log::Error("[TEAM] team {0} has no {1}", teamID, what);
  return nullptr;
}

/// A club's name and uniforms, without players.
Ptr<TeamInfo> NewTeam(int teamID, int starter) {
  const TeamListData* row = TeamListTBL::GetData(teamID);
  const TeamGroupData* club = row ? TeamGroupTBL::GetData(row->teamNo) : nullptr;
  if (!club) return Lacking(teamID, "row in the team tables");
  auto team = MakePtr<TeamInfo>();
  team->teamName = Manage::Utility::GetString(club->teamNameFullNo);
  team->teamID = teamID;
  team->teamNo = row->teamNo;
  team->awayUniformID = row->awayUniform();
  team->homeUniformID = row->homeUniform();
  team->starter = std::clamp(starter, 0, TeamInfo::pitcherCount);
  return team;
}

void LetBat(PlayerBase& card, PlayerPosition position, int slot) {
  card.batterPosition = position;
  card.batterIndex = slot;
}

/// Adds the card to the team; the position decides whether the slot is a pitching or a batting one.
void Enlist(TeamInfo& team, const Ptr<PlayerBase>& card, PlayerPosition position, int slot) {
  bool pitches = IsPitcherPosition(position);
  LetBat(*card, pitches ? PlayerPosition::None : position, pitches ? -1 : slot);
  card->pitcherPosition = pitches ? position : PlayerPosition::None;
  card->pitcherIndex = pitches ? slot : -1;
  team.players.push_back(card);
}

void Rest(PlayerBase& card) {
  card.condition = ConditionState::Normal;
  card.SetStaminaRate(1);
}

Ptr<PlayerBase> NewCard(int playerID, const Strength& strength) {
  Ptr<PlayerBase> card = PlayerFactory::BuildNewCard(playerID, strength.enchant, strength.rank);
  if (!card) return nullptr;
  card->playStyle = strength.playstyle;
  card->Set_Awakening(strength.isAwakening);
  card->Set_PotentialGrade(strength.potentialGrade);
  Rest(*card);
  return card;
}

Ptr<PlayerBase> AllStarCard(const Season::AllStarPlayer& pick, Strength strength) {
  if (pick.uniqueID >= 1) {
    Ptr<PlayerBase> owned = Manage::Utility::FindPlayerCard(pick.uniqueID);
    return owned ? owned->Clone() : nullptr;
  }
  strength.isAwakening = pick.isAwakening;
  strength.potentialGrade = pick.potentialGrade;
  strength.playstyle = Season::Utility::GetAIPlayStyle(pick.playerID);
  Ptr<PlayerBase> card = pick.isMyPlayer ? PlayerFactory::BuildNewCard_MyPlayer(pick.uniqueID)->playerBase
                                         : NewCard(pick.playerID, strength);
  if (card) Season::Utility::ApplyAIPlayerStat(*card, strength.level);
  return card;
}

/// Sends the designated hitter to the end of the bench, and lets the starting pitcher bat in his place.
void BenchDesignatedHitter(TeamInfo& team) {
  auto* hitter = FindIf(team.players, [](const auto& card) { return card->batterPosition == PlayerPosition::DH; });
  if (!hitter || !team.startPitcher()) return;
  LetBat(*team.startPitcher(), PlayerPosition::DH, (*hitter)->batterIndex);
  LetBat(**hitter, PlayerPosition::Max, TeamInfo::batterCount - 1);
}

/// Puts a copy of `card` in the place of the first player who passes the test.
template <class Test>
bool Replace(TeamInfo& team, const PlayerBase& card, Test test) {
  auto* place = FindIf(team.players, [&](const Ptr<PlayerBase>& player) { return player && test(*player); });
  if (place) *place = CloneLineupInfo(card, **place);
  return place;
}

bool Add(DataManager& dataMgr, const char* kind, const Ptr<TeamInfo>& team, Match::FieldType fieldType, int userCode,
         bool bPlay) {
  if (!team) {
    Log::Error("[TEAM] {0} build error! : {1}, {2}, {3}, {4}", kind, dataMgr.gameMode, dataMgr.playRoster, fieldType,
               userCode);
    return false;
  }
  team->bPlay = bPlay;
  team->userCode = userCode;
  team->fieldType = fieldType;
  dataMgr.teamMgr->AddTeam(team);
  return true;
}

}  // namespace

PlayerPosition GetPitcherPositionByLineup(int index) {
  return index < kRotationLength              ? PlayerPosition::SP
         : index < TeamInfo::pitcherCount - 1 ? PlayerPosition::RP
                                              : PlayerPosition::CP;
}

Ptr<TeamInfo> _Build_MyTeam(int teamID, int playRoster, int starter, bool isWithDH) {
  Ptr<Roster> roster = RosterManager::Inst().FindRoster(playRoster);
  if (!roster) return Lacking(teamID, Format("roster {0}", playRoster));
  Ptr<TeamInfo> team = NewTeam(teamID, starter);
  if (!team) return nullptr;
  team->teamAbilityIDs = roster->teamAbilityIDs;
  for (const auto& card : isWithDH ? roster->GetLineupPlayers() : roster->GetLineupPlayers(team->starter)) {
    if (card) team->players.push_back(card->Clone());
  }
  return team;
}

Ptr<TeamInfo> _Build_AITeam(int teamID, int starter, const Strength& strength, bool isWithDH) {
  Ptr<TeamInfo> team = NewTeam(teamID, starter);
  if (!team) return nullptr;
  const SeasonTeamLineupData* lineup = SeasonTeamLineupTBL::GetData(teamID, isWithDH);
  if (!lineup) return Lacking(teamID, "lineup");
  team->teamAbilityIDs = Season::Utility::GetSeasonDifficultAITeamDeck(strength.level);
  TeamAbility::Utility::SetAbilityBonusStat(false, lineup->badgeBonusStatBatter, team->lstAbilityBonusStat);
  TeamAbility::Utility::SetAbilityBonusStat(true, lineup->badgeBonusStatPitcher, team->lstAbilityBonusStat);

  for (int slot = 0; slot < TeamInfo::pitcherCount; ++slot) {
    int id = slot < kRotationLength ? lineup->startingPitcher[slot] : lineup->subPitcher[slot - kRotationLength];
    if (auto card = NewCard(id, strength)) Enlist(*team, card, GetPitcherPositionByLineup(slot), slot);
  }
  for (int slot = 0; slot < kBattingOrderLength + kBenchBatters; ++slot) {
    bool starts = slot < kBattingOrderLength;
    int id = starts ? lineup->startingBatterLineUp[slot] : lineup->subBatter[slot - kBattingOrderLength];
    auto position = starts ? PlayerPosition{lineup->startingBatterPosition[slot]} : PlayerPosition::Max;
    if (auto card = NewCard(id, strength)) {
      Enlist(*team, card, position, slot);
    } else if (position == PlayerPosition::DH && team->startPitcher()) {
      LetBat(*team->startPitcher(), position, slot);
    }
  }
  Season::Utility::ApplyAITeamStat(*team, strength.level);
  return team;
}

Ptr<TeamInfo> _Build_AllStarTeam(const Season::AllStarTeam& team, const Strength& strength) {
  Ptr<TeamInfo> stars = NewTeam(team.teamID, 0);
  if (!stars) return nullptr;
  for (const Season::AllStarPlayer& pick : team.players) {
    if (Ptr<PlayerBase> card = AllStarCard(pick, strength)) {
      Rest(*card);
      Enlist(*stars, card, pick.position, pick.lineup);
    } else {
      Log::Warning("[TEAM] the all-star {0}({1}) has no card", pick.playerID, pick.uniqueID);
    }
  }
  return stars;
}

Ptr<TeamInfo> _Build_Team(int teamID, int starter, bool isWithDH, bool bHome) {
  Ptr<TeamInfo> team = NewTeam(teamID, starter);
  if (!team) return nullptr;
  auto rows = TutorialInGameLineupTBL::GetData(team->teamNo);
  if (rows.empty()) return Lacking(teamID, "tutorial lineup");
  for (const TutorialInGameLineupData* row : rows) {
    Ptr<PlayerBase> card = PlayerFactory::BuildNewCard(row->PlayerUID);
    if (!card) return Lacking(teamID, Format("player {0}", row->PlayerUID));
    PlayerPosition position = isWithDH ? row->DHPosition : row->Position;
    if (auto* fitness = TutorialInGamePlayerPositionTBL::GetData(bHome ? 2 : 1, position))
      card->SetPositionStat(fitness->stats);
    Enlist(*team, card, position, (isWithDH ? row->DHBattingOrder : row->BattingOrder) - 1);
  }
  if (!isWithDH) BenchDesignatedHitter(*team);
  return team;
}

bool BuildSeasonMyTeam(DataManager& dataMgr, Match::FieldType fieldType, int teamID, int starter, bool bPlay) {
  return Add(dataMgr, "MyTeam", _Build_MyTeam(teamID, dataMgr.playRoster, starter, dataMgr.isWithDH()), fieldType,
             teamID, bPlay);
}

bool RebuildSeasonMyTeam(DataManager& dataMgr) {
  Ptr<TeamInfo> old = dataMgr.userTeamInfo();
  if (!old) {
    Log::Error("[TEAM] MyTeam rebuild error! : {0}, {1}", dataMgr.gameMode, dataMgr.playRoster);
    return false;
  }
  Ptr<TeamInfo> team = _Build_MyTeam(old->teamID, dataMgr.playRoster, old->starter, dataMgr.isWithDH());
  return Add(dataMgr, "MyTeam", team, old->fieldType, old->userCode, old->bPlay);
}

bool BuildSeasonAITeam(DataManager& dataMgr, Match::FieldType fieldType, int teamID, int starter,
                       const Strength& strength, bool bPlay) {
  return BuildSeasonAITeamEx(dataMgr, teamID, fieldType, teamID, starter, strength, bPlay);
}

bool BuildSeasonAITeamEx(DataManager& dataMgr, int uniqueCode, Match::FieldType fieldType, int teamID, int starter,
                         const Strength& strength, bool bPlay) {
  return Add(dataMgr, "AITeam", _Build_AITeam(teamID, starter, strength, dataMgr.isWithDH()), fieldType, uniqueCode,
             bPlay);
}

bool BuildSeasonAllStarTeam(DataManager& dataMgr, Match::FieldType fieldType, const Season::AllStarTeam& team,
                            const Strength& strength, bool bPlay) {
  return Add(dataMgr, "AllStar Team", _Build_AllStarTeam(team, strength), fieldType, team.teamID, bPlay);
}

static Ptr<TeamInfo> DerbyTeam(int teamID, int playRoster, const Ptr<PlayerBase>& entrant, int pitcherID,
                               int uniformSpecID) {
  Ptr<PlayerBase> pitcher = PlayerFactory::BuildNewCard(INT32_MAX, pitcherID);
  if (!entrant || !pitcher) return Lacking(teamID, entrant ? "derby pitcher" : "derby entrant");
  Ptr<TeamInfo> team = _Build_MyTeam(teamID, playRoster, 0, true);
  if (!team) return nullptr;
  team->teamUniformID = uniformSpecID;
  team->awayUniformID = Manage::Utility::GetGameUniformID(Match::FieldType::Away, uniformSpecID, teamID);
  team->homeUniformID = Manage::Utility::GetGameUniformID(Match::FieldType::Home, uniformSpecID, teamID);

  Replace(*team, *pitcher, [](const PlayerBase& card) { return card.pitcherIndex == 0; });
  bool isInRoster =
      Replace(*team, *entrant, [&](const PlayerBase& card) { return Manage::Utility::IsSamePerson(card, *entrant); });
  if (!isInRoster) Replace(*team, *entrant, [](const PlayerBase& card) { return card.batterIndex == 0; });
  return team;
}

bool BuildSeasonHRDerby(DataManager& dataMgr, Match::FieldType fieldType, int teamID, const Ptr<PlayerBase>& player,
                        bool bPlay, int pitcherID, int uniformSpecID) {
  return Add(dataMgr, "HRDerby", DerbyTeam(teamID, dataMgr.playRoster, player, pitcherID, uniformSpecID), fieldType,
             fieldType == Match::FieldType::Away ? kDerbyAwayCode : kDerbyHomeCode, bPlay);
}

bool BuildSeasonHRDerbyEx(DataManager& dataMgr, Match::FieldType fieldType, const HRDerbyPlayerEx& hrPlayer,
                          int pitcherID, int uniformSpecID) {
  const HRDerbyPlayer& entrant = *hrPlayer.player;
  return BuildSeasonHRDerby(dataMgr, fieldType, entrant.teamID, entrant.player, entrant.isUserCtrl, pitcherID,
                            uniformSpecID);
}

bool Build_MyTutorialTeam(DataManager& dataMgr, int teamID, int starter, bool isWithDH) {
  return Add(dataMgr, "MyTeam", _Build_Team(teamID, starter, isWithDH, true), Match::FieldType::Home, teamID, true);
}

bool Build_AITutorialTeam(DataManager& dataMgr, int teamID, int starter, bool isWithDH) {
  return Add(dataMgr, "AITeam", _Build_Team(teamID, starter, isWithDH, false), Match::FieldType::Away, teamID, false);
}

void RefreshMyTeamPlayerStatus(const TeamInfo& team) {
  for (const auto& card : team.cards()) {
    Ptr<PlayerBase> owned = Manage::Utility::FindPlayerCard(card->uniqueID);
    if (!owned) continue;
    card->condition = owned->condition;
    card->SetStaminaRate(owned->staminaRate());
    card->SetRemainRecharter(owned->remainRecharter());
  }
}

}  // namespace TeamFactory
