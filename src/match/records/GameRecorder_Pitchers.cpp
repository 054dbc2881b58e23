#include "match/actors/PlayerManager.h"
#include "match/core/GameManager.h"
#include "match/core/Team.h"
#include "match/records/GameRecorder.h"
#include "match/running/AttackAIManager.h"

namespace Match {
namespace {

using enum PitcherRecord::Type;

/// A starter wins only after five innings.
constexpr int kStarterOutsToWin = 15;
/// The outs that a reliever needs for a hold or a save: one with a lead of less than `kSaveLead` runs, a whole inning
/// with exactly that lead, and `kLongReliefOuts` with a larger one.
constexpr int kSaveLead = 3, kLongReliefOuts = 9;

int OutsToHold(int lead) { return lead < kSaveLead ? 1 : lead == kSaveLead ? kOutsPerHalf : kLongReliefOuts; }

bool HasOut(const PlayerRecorder& pitcher) { return pitcher.GetRecord(Outs) > 0; }

bool IsShortStart(const PlayerRecorder& pitcher) {
  return pitcher.pitcherOrder() == 1 && pitcher.GetRecord(Outs) < kStarterOutsToWin;
}

Ref<PlayerRecorder> LastPitcher(const TeamRecorder& team) { return team.GetPitcherByOrder(team.MaxPitcherOrder()); }

void CancelHold(PlayerRecorder& pitcher) {
  if (pitcher.GetRecord(Hold) > 0) pitcher.SetRecord(Hold, 0, true);
}

}  // namespace

FieldType GameRecorder::CurrentLead() const {
  int lead = gameMgr->gameInfo.homeScore() - gameMgr->gameInfo.awayScore();
  return lead > 0 ? FieldType::Home : lead < 0 ? FieldType::Away : FieldType::Max;
}

int GameRecorder::Margin() const { return std::abs(gameMgr->gameInfo.homeScore() - gameMgr->gameInfo.awayScore()); }

int GameRecorder::OutsToSave() const {
  int runners = gameMgr->playerMgr.runnerMgr->runnerCount(), cushion = Margin() - runners;
  return cushion == kSaveLead && runners > 0 ? kLongReliefOuts : OutsToHold(cushion);
}

bool GameRecorder::IsLastAtBat() const {
  return gameMgr->gameInfo.inning() >= kRegulationInnings && gameMgr->gameInfo.inningType() == InningType::Bottom;
}

void GameRecorder::SetLead(FieldType lead) {
  leadTeam = lead;
  winPitcher = losePitcher = savePitcher = nullptr;
}

void GameRecorder::NameCandidate(const Ref<PlayerRecorder>& pitcher, int holdCondition) {
  savePitcher = pitcher;
  leader().holdCondition = holdCondition;
}

void GameRecorder::ChangeScore() {
  FieldType lead = CurrentLead();
  bool isNewLead = lead != leadTeam;
  if (isNewLead) SetLead(lead);
  if (lead == FieldType::Max) return;
  if (!isNewLead) return KeepRelievedCandidate();
  NameWinnerOfNewLead();
  NameLoser();
}

// If the current pitcher has not made an out yet, the win goes to the last one before him who has.
void GameRecorder::NameWinnerOfNewLead() {
  Ref<PlayerRecorder> last = LastPitcher(leader());
  if (!last || HasOut(*last)) return;
  for (int order = last->pitcherOrder() - 1; order >= 1; --order) {
    Ref<PlayerRecorder> pitcher = leader().GetPitcherByOrder(order);
    if (!pitcher || IsShortStart(*pitcher)) return;
    if (!HasOut(*pitcher)) continue;
    winPitcher = pitcher;
    if (!IsLastAtBat()) NameCandidate(last, OutsToHold(Margin()));
    return;
  }
}

// The loser is the pitcher who gave up the run that put the other team ahead. To find him, the runs that each pitcher
// allowed are taken off the lead, from the last pitcher back, until nothing is left of it.
void GameRecorder::NameLoser() {
  int runs = Margin();
  for (int order = trailer().MaxPitcherOrder(); order >= 1; --order) {
    Ref<PlayerRecorder> pitcher = trailer().GetPitcherByOrder(order);
    if (!pitcher || (runs -= pitcher->GetRecord(PRuns)) > 0) continue;
    CancelHold(*pitcher);
    losePitcher = pitcher;
    return;
  }
}

// A reliever who was replaced while his team bats stays in line for the hold until the next pitcher has made an out.
void GameRecorder::KeepRelievedCandidate() {
  bool leaderBats = (leadTeam == FieldType::Home) == (gameMgr->gameInfo.inningType() == InningType::Bottom);
  if (!leaderBats || IsLastAtBat()) return;
  Ref<PlayerRecorder> last = LastPitcher(leader());
  if (!last || last->pitcherOrder() < 3 || HasOut(*last)) return;
  Ref<PlayerRecorder> relieved = leader().GetPitcherByOrder(last->pitcherOrder() - 1);
  if (!relieved || relieved == winPitcher || (savePitcher && savePitcher != relieved)) return;
  NameCandidate(relieved, OutsToHold(Margin()));
}

void GameRecorder::ChangePitcher(PlayerRecorder& pitcher) {
  if (!pitcher.pitcherRecord->isGamePlay()) return Log::Error("[RECORDER] pitcher player error");
  if (leadTeam == FieldType::Max || pitcher.teamRecorder != leader()) return;
  if (!winPitcher) {
    Ref<PlayerRecorder> relieved = leader().GetPitcherByOrder(pitcher.pitcherOrder() - 1);
    if (!relieved || IsShortStart(*relieved) || !HasOut(*relieved)) return;
    winPitcher = relieved;
  }

  // When a match is resumed, the candidate for the save is himself the pitcher who "comes in".
  bool hasHeld = savePitcher && savePitcher != pitcher && savePitcher->GetRecord(Outs) >= leader().holdCondition;
  if (hasHeld) savePitcher->AddRecord(Hold);
  savePitcher = nullptr;

  const GameInfo& info = gameMgr->gameInfo;
  int outsNeeded = OutsToSave();
  int outsLeft = kOutsPerHalf * std::max(kRegulationInnings + 1 - info.inning(), 1) - info.outCount;
  if (outsNeeded <= std::max(outsLeft, 1)) NameCandidate(pitcher, outsNeeded);
}

void GameRecorder::GameEnd() {
  if (FieldType lead = CurrentLead(); lead != leadTeam) SetLead(lead);
  if (leadTeam == FieldType::Max) {
    CheckCancelHold(homeTeam);
    CheckCancelHold(awayTeam);
  } else {
    CheckCancelHold(trailer());
    SettlePitchers();
  }
  if (winPitcher) winPitcher->AddRecord(Win);
  if (losePitcher) losePitcher->AddRecord(Lose);
  if (savePitcher) savePitcher->AddRecord(Save);
  awayTeam.GameEnd();
  homeTeam.GameEnd();
}

void GameRecorder::SettlePitchers() {
  if (!winPitcher) winPitcher = LastPitcher(leader());
  if (!losePitcher) losePitcher = LastPitcher(trailer());

  // Only the pitcher who finished the game can save it.
  Ref<PlayerRecorder> closer = leader().GetPitcherByOrder(leader().MaxPitcherOrderForLosePitcher());
  if (savePitcher && savePitcher->pitcherOrder() >= leader().MaxPitcherOrderForLosePitcher() && HasOut(*savePitcher)) {
    return;
  }
  bool hasSaved = closer && closer != winPitcher && closer->GetRecord(Outs) >= OutsToSave();
  savePitcher = hasSaved ? closer : nullptr;
}

void GameRecorder::CheckCancelHold(TeamRecorder& team) {
  for (const auto& pitcher : team.playerRecorders) {
    if (pitcher->GetRecord(PRuns) != 0) CancelHold(*pitcher);
  }
}

Ref<PlayerRecorder> GameRecorder::GetPitcherRecorder(MatchId id, const Team& team) {
  Ref<Player> pitcher = id.id > 0 ? team.FindPitcher(id) : nullptr;
  return pitcher ? pitcher->recorder.get() : nullptr;
}

void GameRecorder::ApplyPitchers(MatchId win, MatchId lose, MatchId save, int homeHC, int awayHC) {
  auto restoreConditions = [&] {
    homeTeam.holdCondition = homeHC;
    awayTeam.holdCondition = awayHC;
  };
  restoreConditions();
  leadTeam = CurrentLead();
  if (leadTeam == FieldType::Max) return;

  bool homeLeads = leadTeam == FieldType::Home;
  const Team& ahead = *(homeLeads ? gameMgr->homeTeam : gameMgr->awayTeam);
  const Team& behind = *(homeLeads ? gameMgr->awayTeam : gameMgr->homeTeam);
  winPitcher = GetPitcherRecorder(win, ahead);
  losePitcher = GetPitcherRecorder(lose, behind);
  savePitcher = GetPitcherRecorder(save, ahead);
  if (winPitcher || !ahead.pitcher()->recorder) return;
  ChangePitcher(*ahead.pitcher()->recorder);
  restoreConditions();
}

}  // namespace Match
