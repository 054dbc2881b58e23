// Who is on the field: the sides, substitutions and runners.

#include "app/frame/Config.h"
#include "cards/PlayerBase.h"
#include "match/actors/PlayerManager.h"
#include "match/computer/AIPlayerFunction.h"
#include "match/core/DataManager.h"
#include "match/core/GameKeeper.h"
#include "match/core/GameManager.h"
#include "match/core/GameScore.h"
#include "match/core/Instance.h"
#include "match/core/MatchChangeManager.h"
#include "match/core/Team.h"
#include "match/core/loading/GameLoader.h"
#include "match/core/skills/SkillCasting.h"
#include "match/live/MatchProtocol.h"
#include "match/presentation/audio/GameSound.h"
#include "match/stadium/StadiumManager.h"

namespace Match {
namespace {

/// A substitution that the computer has chosen; none if `in` is null.
struct Substitution {
  Ref<Player> in, out;
};

Substitution ChooseReliefOrFielder(const Team& team, bool isAllStar) {
  int reliever = isAllStar ? AIPlayerFunction::CheckPitcherChange_AllStar() : AIPlayerFunction::CheckPitcherChange();
  if (reliever >= 0) return {At(team.pitchers, reliever).get(), team.pitcher()};
  PlayerPosition position = PlayerPosition::Max;
  int fielder = AIPlayerFunction::CheckDefenderChange(position);
  if (fielder < 0 || position == PlayerPosition::Max) return {};
  return {At(team.batters, fielder).get(), team.GetDefender(position)};
}

Substitution ChoosePinchHitterOrRunner(const Team& team) {
  int hitter = AIPlayerFunction::CheckBatterChange();
  if (hitter >= 0) return {At(team.batters, hitter).get(), team.curBatter()};
  Ref<Player> runner;
  int pinchRunner = AIPlayerFunction::CheckRunnerChange(runner);
  if (pinchRunner < 0 || !runner) return {};
  return {At(team.batters, pinchRunner).get(), runner};
}

}  // namespace

Team& GameManager::GetTeam(FieldType side) const { return side == FieldType::Home ? *homeTeam : *awayTeam; }
Team& GameManager::userTeam() const { return homeTeam->isMyTeam() ? *homeTeam : *awayTeam; }

void GameManager::ChangeInning(InningType type, bool bSimulator) {
  attackTeam = type == InningType::Bottom ? homeTeam : awayTeam;
  defenseTeam = type == InningType::Bottom ? awayTeam : homeTeam;
  awayTeam->isPitcherChange = homeTeam->isPitcherChange = false;
  skillCache.Initalize();
  if (bSimulator) return;
  stadiumMgr.SetInningDayNight(gameInfo.inning());
  PlayBreakCheer();
}

void GameManager::ChangePlayer(FieldType teamType, const ChangeList& changeList) {
  EditInfo().isMyPause = false;
  Team& team = GetTeam(teamType);
  bool isBatting = &team == attackTeam.get();
  for (const ChangeData& change : changeList) {
    auto* base = FindIf(kRunnerRoles, [&](auto role) { return IdOf(playerMgr.GetPlayer(role)) == change.out; });
    if (team.ChangePlayer(change.out, change.in) && isBatting && base) SynchRunner(*base, change.in);
  }
  isBatting ? team.ChangeListSortForAttack() : team.ChangeListSortForDefense();
  PlayBreakCheer();
}

bool GameManager::CheckPlayerChange() {
  for (bool isBatting : {false, true}) {
    Team& team = isBatting ? *attackTeam : *defenseTeam;
    if (!team.isAI() || (isNetworkGame() && team.pauseCount <= 0)) continue;
    auto [in, out] = isBatting ? ChoosePinchHitterOrRunner(team) : ChooseReliefOrFielder(team, isAllStar());
    if (!in) continue;

    changeMgr.Start(isBatting);
    changeMgr.Change(IdOf(in).id, IdOf(out).id);
    ChangeList changeList = changeMgr.ChangeComplete();
    if (changeList.empty()) return false;
    if (isNetworkGame()) {
      Instance::matchProtocol->OnSend_N_MATCH_PAUSE(true);
      Instance::matchProtocol->OnSend_N_MATCH_PLAYER_CHANGE(&team == awayTeam.get(), changeList);
      if (isBatting) SetGameState(StateType::Pause, true);
    } else {
      gameSound.PlaySound(EffectSoundType::CallTime);
      ReportPlayerChange(team, changeList);
    }
    return true;
  }
  return false;
}

void GameManager::ReportPlayerChange(Team& team, const ChangeList& changeList) {
  bool isAway = &team == awayTeam.get();
  if (GameKeeper::OnSend_INGAME_PLAYER_CHANGE(isAway, changeList)) {
    if (GetGameState() != StateType::Pause) SetGameState(StateType::Pause, true);
    return;
  }
  ChangePlayer(isAway ? FieldType::Away : FieldType::Home, changeList);
  SetGameState(StateType::ChangePlayer);
}

void GameManager::SynchRunner(E_PLAYER_POSITION eRunner, MatchId runner) {
  Ref<Player> present = Contains(kRunnerRoles, eRunner) ? playerMgr.GetPlayer(eRunner) : nullptr;
  if (!present || present->matchId() == runner) return;
  playerMgr.DestoyPlayer(eRunner);
  playerMgr.CreateRunner(eRunner, runner);
}

void GameManager::SynchRunner(const std::array<MatchId, 3>& runners) {
  if (std::ranges::equal(kRunnerRoles, runners, {}, [&](auto role) { return IdOf(playerMgr.GetPlayer(role)); })) return;
  for (auto role : kRunnerRoles) playerMgr.DestoyPlayer(role);
  for (int base = 0; base < Count(runners); ++base) playerMgr.CreateRunner(kRunnerRoles[base], runners[base]);
}

bool GameManager::RestartMatch() {
  Ptr<GameLoader> saved = Instance::dataMgr->gameLoader;
  if (!gameInfo.gameScore || !saved) return false;
  saved->ApplyCount(EditInfo());
  gameInfo.gameScore->Reset(1, Config::gameMaxInning);
  saved->ApplyScore(*gameInfo.gameScore);
  gameInfo.gameScore->awayRecord = saved->awayTeamInfo.baseRecord();
  gameInfo.gameScore->homeRecord = saved->homeTeamInfo.baseRecord();
  ChangeInning(saved->playInningType, false);

  bool isTop = saved->playInningType == InningType::Top;
  attackTeam->SetBattingOrder((isTop ? saved->awayTeamInfo : saved->homeTeamInfo).batterIndex);
  Player& pitcher = *defenseTeam->pitcher();
  pitcher.playerBase->pitchCount = 0;
  const xPlayerData* data = (isTop ? saved->homeTeamInfo : saved->awayTeamInfo).FindPlayer(pitcher.matchId());
  if (data) pitcher.SetStaminaRate(data->staminaRate);
  SynchRunner({saved->runners[0].runner, saved->runners[1].runner, saved->runners[2].runner});
  return true;
}

}  // namespace Match
