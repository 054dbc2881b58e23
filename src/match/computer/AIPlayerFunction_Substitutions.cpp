// Which players the computer brings in from the bullpen and the bench.

#include "cards/PlayerBase.h"
#include "league/GameGlobal.h"
#include "match/actors/Player.h"
#include "match/actors/PlayerManager.h"
#include "match/computer/AIChangeTables.h"
#include "match/computer/AIPlayerFunction.h"
#include "match/computer/AISituationTBL.h"
#include "match/core/Team.h"
#include "match/core/tables/GameRuleTBL.h"
#include "match/records/GameRecorder.h"
#include "match/running/AttackAIManager.h"
#include "match/running/Running.h"

using namespace Running;
using Match::Player;
using Match::PlayerStatusType;
using Match::Team;

namespace {

// Slots 0 to 4 of `pitchers` hold the starters, 5 to 9 the relievers and 10 the closer; slots 9 to
// 13 of `batters` are the bench. -1 can stand for nobody because no slot has that number.
constexpr int kNobody = -1;
constexpr int kLastStarter = 4, kCloser = 10;
constexpr int kFirstOnBench = 9, kLastOnBench = 13;

// Compares addresses, so `team` must be the game's own object and not a copy. At 3 to 5 the home
// team gets -2 and the away team 2.
int LeadOf(const Team& team) {
  int homeLead = Info().homeScore() - Info().awayScore();
  return &team == Game().homeTeam.get() ? homeLead : -homeLead;
}

// Keeps a pitcher in until he has thrown once, so that a new one is not replaced at once. A
// fielder on the mound has no such protection.
bool HasYetToPitch(const Player& pitcher) {
  return pitcher.playerBase->isPitcher() && pitcher.playerBase->pitchCount < 1;
}
bool IsAvailable(const Ptr<Player>& player) { return player && player->isChangable(); }
float FreshEnough() { return GameRuleTBL::GetData(GameRuleData::ChangePitcherStamina); }

// A fielder who pitches fits only a rule for any position or for `Max`. A pitcher in slot 7 counts
// as `RP`, and one beyond the closer's slot fits every rule.
bool HasRole(const Player& pitcher, int wanted) {
  int slot = pitcher.playerBase->pitcherIndex;
  if (!pitcher.playerBase->isPitcher()) return IsAnyOr(wanted, ToInt(PlayerPosition::Max));
  auto role = slot <= kLastStarter ? PlayerPosition::SP : slot < kCloser ? PlayerPosition::RP : PlayerPosition::CP;
  return slot > kCloser || IsAnyOr(wanted, ToInt(role));
}

bool FitsTheGame(const AIPlayerChangeData& rule) {
  using enum BaseRunnerState;
  // The order translates the table's numbers: 4 means bases full and 5 means first and second. A
  // number outside the list, such as -1, sets no condition on the runners.
  constexpr std::array kBases{None, Base1B, Base2B, Base3B, BaseFull, Base1B2B, Base1B3B, Base2B3B};
  if ((rule.mode == 1 && !Game().isLocalGame()) || (rule.mode == 2 && !Game().isNetworkGame())) return false;
  if (!IsAnyOr(rule.inning, Info().inning()) || !IsAnyOr(rule.outCount, Info().outCount) ||
      !IsAnyOr(rule.strikeCount, Info().strikeCount) || !IsAnyOr(rule.ballCount, Info().ballCount)) {
    return false;
  }
  if (HasIndex(kBases, rule.runnerState) &&
      kBases[rule.runnerState] != Game().playerMgr.runnerMgr->GetBaseRunnerState()) {
    return false;
  }
  // The lead is seen from the fielding side, since its pitcher is the one to be changed.
  // `scoreGap` ignores who is ahead: 2 accepts leads from -2 to 2.
  int lead = LeadOf(*Game().defenseTeam);
  if (rule.lead >= 0 && rule.lead <= 2 && rule.lead != ToInt(AISituationTBL::ScoreTypeOf(lead))) return false;
  return rule.scoreGap == kAnyValue || std::abs(lead) <= rule.scoreGap;
}

// Stamina is an upper limit, while the counts are lower limits, so a 0 for hits or runs demands
// nothing. The conditions on `inning` read the inning's record; `runs` and `outs` read the
// pitcher's own.
bool FitsThePitcher(const AIPlayerChangeData& rule, const Player& pitcher) {
  using enum PitcherRecord::Type;
  const PitcherRecord& inning = Match::GameRecorder::InningPitcherRecord();
  return HasRole(pitcher, rule.position) && (rule.stamina == kAnyValue || pitcher.StaminaRate() <= rule.stamina) &&
         inning.GetRecord(PHit) >= rule.hits && inning.GetRecord(PHomerun) >= rule.homerun &&
         inning.BSD() >= rule.BSD && inning.GetRecord(PRuns) >= rule.inningRuns &&
         pitcher.recorder->GetRecord(PRuns) >= rule.runs && pitcher.recorder->GetRecord(Outs) >= rule.outs;
}

// The inning is a minimum here, unlike the exact inning in `FitsTheGame`: a rule for 7 still
// applies in the 9th.
bool Applies(const AIBenchRule& rule, const Team& team) {
  int lead = LeadOf(team);
  return Info().inning() >= rule.inning &&
         Game().IsEqualSituation(rule.situationID, ToInt(AISituationTBL::ScoreTypeOf(lead)), lead);
}

/// Finds a substitute on the bench, and returns his slot. If `rule.statType` is -1, he is the first who may play;
/// otherwise the one who is best at `stat`, if he is better than `replaced`.
int SearchBench(const Team& team, const AIBenchRule& rule, const Player& replaced,
                std::optional<PlayerStatusType> stat) {
  // Starting from the replaced player makes him the mark to beat. If he has 60 and the bench 55,
  // 70 and 70, the first 70 wins, because a tie does not displace the earlier one.
  const Player* best = &replaced;
  for (int slot = kFirstOnBench; slot <= kLastOnBench; ++slot) {
    auto& candidate = At(team.batters, slot);
    if (!IsAvailable(candidate)) continue;
    if (rule.positionMatching &&
        candidate->playerBase->GetPositionStat(replaced.batterPos()) < GameGlobal::minStatusLimit()) {
      continue;
    }
    if (rule.statType == kAnyValue) return slot;
    if (stat && candidate->playerStatus->GetStatus(*stat) > best->playerStatus->GetStatus(*stat))
      best = candidate.get();
  }
  return best == &replaced ? kNobody : best->batterIdx();
}

// Without a stat `SearchBench` can't rate anyone and finds nobody, unless the rule takes the first
// who may play.
std::optional<PlayerStatusType> StatIf(bool wanted, PlayerStatusType stat) {
  return wanted ? std::optional(stat) : std::nullopt;
}

bool HasBatted(const Player& player) { return player.recorder->GetRecord(BatterRecord::Type::Bat) > 0; }

// A single hit rules out each condition but -1. Conditions 1 and 2 want exactly 3 and 4 at-bats,
// and 3 wants at least 5, so a batter without a hit in 4 fits 2 but not 1.
bool IsSlumping(const Player& batter, int hitCondition) {
  if (hitCondition == kAnyValue) return true;
  const BatterRecord& record = *batter.batterRec();
  if (record.HIT() > 0) return false;
  return hitCondition == 1   ? record.AB() == 3
         : hitCondition == 2 ? record.AB() == 4
                             : hitCondition != 3 || record.AB() >= 5;
}

}  // namespace

int AIPlayerFunction::CheckPitcherChange() {
  const Team& team = *Game().defenseTeam;
  const Player& pitcher = *team.pitcher();
  if (HasYetToPitch(pitcher)) return kNobody;
  // Only the first fitting rule counts. If none of its relievers can come in, the pitcher stays,
  // and later rules are not tried.
  auto* rule =
      AIPlayerChangeConstTBL::FindRow([&](auto& row) { return FitsTheGame(row) && FitsThePitcher(row, pitcher); });
  if (!rule) return kNobody;
  for (int choice : rule->pitcherType) {
    // Choices 1 to 6 become slots 5 to 10, in the rule's order of preference. Any other number,
    // such as 0, ends the list.
    int slot = kLastStarter + choice;
    if (slot <= kLastStarter || slot > kCloser) break;
    auto& reliever = At(team.pitchers, slot);
    if (IsAvailable(reliever) && reliever->StaminaRate() >= FreshEnough()) return slot;
  }
  return kNobody;
}

int AIPlayerFunction::CheckPitcherChange_AllStar() {
  const Team& team = *Game().defenseTeam;
  const Player& pitcher = *team.pitcher();
  bool hasHadHisInning = pitcher.recorder->GetRecord(PitcherRecord::Type::Outs) >= Match::kOutsPerHalf;
  // A pitcher leaves when his stamina has fallen to the limit or when he has got a half-inning's
  // outs, so that many take a turn.
  if (HasYetToPitch(pitcher) || (pitcher.StaminaRate() > FreshEnough() && !hasHadHisInning)) return kNobody;
  // The closer gets the last regulation inning if he can play. Otherwise the lowest available slot
  // from 1 up is taken, without a look at the reliever's stamina.
  if (Info().inning() == Match::kRegulationInnings && IsAvailable(At(team.pitchers, kCloser))) return kCloser;
  for (int slot = 1; slot <= kCloser; ++slot) {
    if (IsAvailable(At(team.pitchers, slot))) return slot;
  }
  return kNobody;
}

int AIPlayerFunction::CheckBatterChange() {
  const Team& team = *Game().attackTeam;
  const Player& batter = *team.curBatter();
  if (!HasBatted(batter)) return kNobody;
  bool facesLefty = Game().defenseTeam->pitcher()->playerBase->IsLeftThrowHand(true);
  auto contact = facesLefty ? PlayerStatusType::B_ContactL : PlayerStatusType::B_ContactR;
  for (auto& rule : AIBatterChangeConstTBL::Rows()) {
    // A `batter` of 1 passes over pitchers and 0 passes over everyone else. If a fitting rule
    // finds nobody on the bench, the search goes on with the next one.
    if (rule.batter == batter.playerBase->isPitcher() || !Applies(rule, team) || !IsSlumping(batter, rule.hitCondition))
      continue;
    auto stat = rule.statType == 0 ? contact : StatIf(rule.statType == 1, PlayerStatusType::B_Power);
    if (int slot = SearchBench(team, rule, batter, stat); slot != kNobody) return slot;
  }
  return kNobody;
}

// `runner` can be set even when the result is -1, so the caller must check the result first.
int AIPlayerFunction::CheckRunnerChange(Ref<Player>& runner) {
  const Team& team = *Game().attackTeam;
  runner = nullptr;
  for (auto& rule : AIRunnerChangeConstTBL::Rows()) {
    if (!Applies(rule, team)) continue;
    // A rule without a base from 1 to 3 goes with the runner whom an earlier rule found, and is
    // skipped if there is none. The order of the rows therefore matters.
    if (rule.runnerBase >= 1 && rule.runnerBase < kHomeBase) {
      auto onBase = Game().playerMgr.GetPlayer(RoleAt(rule.runnerBase));
      if (!onBase) continue;
      runner = onBase.get();
    }
    if (!runner) continue;
    int slot = SearchBench(team, rule, *runner, StatIf(rule.statType == 1, PlayerStatusType::C_Speed));
    if (slot != kNobody) return slot;
  }
  return kNobody;
}

// As in `CheckRunnerChange`, `position` means something only if a slot is returned: it keeps the
// last fielder examined even when nobody could replace him.
int AIPlayerFunction::CheckDefenderChange(PlayerPosition& position) {
  const Team& team = *Game().defenseTeam;
  position = PlayerPosition::Max;
  for (auto& rule : AIDefenseChangeConstTBL::Rows()) {
    if (rule.position < PlayerPosition::C || rule.position > PlayerPosition::RF || !Applies(rule, team)) continue;
    auto fielder = team.GetDefender(rule.position);
    // A fielder stays in at least until he has batted.
    if (!fielder || !HasBatted(*fielder)) continue;
    position = fielder->batterPos();
    int slot = SearchBench(team, rule, *fielder, StatIf(rule.statType == 1, PlayerStatusType::C_Defense));
    if (slot != kNobody) return slot;
  }
  return kNobody;
}
