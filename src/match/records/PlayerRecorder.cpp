/*
 * Keeps one player's statistics during a match, as batter and as pitcher. `OnEnterAtBat` notes the
 * pitcher he faces; the event that ends the at-bat then adds to his own record and, through
 * `ChargePitcher`, to that pitcher's. Each added value is reported through `GameRecorder`. After
 * the game `OnStarterPoint` has to run before `OnGameEnd`, which reads the quality start that it
 * awards.
 */
#include "match/records/PlayerRecorder.h"

#include "app/helpers/Debug.h"
#include "cards/records/CardRecord.h"
#include "match/records/GameRecorder.h"

namespace Match {
namespace {

// Both limits are inclusive: 18 outs, which are six innings, with 3 runs are enough, but 17 outs
// or 4 runs are not.
constexpr int kQualityOuts = 18, kQualityRuns = 3;

}  // namespace

// A `Real` record serves for both roles and goes into both fields. A null record matches no kind
// and leaves the fields as they are.
void PlayerRecorder::SeasonRecord::SetRecord(const Ptr<IRecord>& record) {
  RecordType kind = record ? record->recordType() : RecordType::Max;
  if (kind == RecordType::Batter || kind == RecordType::Real) batter = record;
  if (kind == RecordType::Pitcher || kind == RecordType::Real) pitcher = record;
}

void PlayerRecorder::Initialize(TeamRecorder& rec, const PlayerBase& player, bool isUser) {
  *this = {};
  teamRecorder = rec;
  uniqueID = player.uniqueID;
  playerUID = player.playerID();
  playerName = player.fullName();
  isMyPlayer = player.isMyPlayer;
  isAwakening = player.IsAwakening();
  potentialGrade = ToInt(player.potentialGrade());

  batterRecord = RecordOf<BatterRecord>(player, rec.teamID);
  pitcherRecord = RecordOf<PitcherRecord>(player, rec.teamID);
  // For other players `streakRecord` stays null; `GetRecord` then returns an empty value and
  // `SetRecord` does nothing.
  if (isUser)
    streakRecord = MakePtr<StreakRecord>(uniqueID, playerUID, rec.teamID, player.playerEnchant, isMyPlayer, playerName);
  totalRecord = MakePtr<TotalRecord>(uniqueID, playerUID, rec.teamID, isMyPlayer, isAwakening);
}

void PlayerRecorder::Reset() {
  isChangable = true;
  // Used here to forget the pitcher faced and the error flag.
  OnEnterAtBat(nullptr);
  batterRecord->Reset();
  pitcherRecord->Reset();
  // Orders count from 1, the starter, so 0 is no place among the pitchers.
  pitcherRecord->SetGamePlay(0);
  if (streakRecord) streakRecord->Reset();
  totalRecord->Reset();
}

template <class Type>
void PlayerRecorder::Report(Type type) const {
  // The report is filed under the user ID of the team, so a recorder without a team cannot send
  // one.
  if (teamRecorder) GameRecorder::OnSendRecord(*this, type);
}

StreakRecord::Value PlayerRecorder::GetRecord(Streak type) const {
  return streakRecord ? streakRecord->GetRecord(type) : StreakRecord::Value();
}

void PlayerRecorder::SetRecord(Pitching type, int value, bool isSend) {
  pitcherRecord->SetRecord(type, value);
  if (isSend) Report(type);
}

void PlayerRecorder::SetRecord(Streak type, StreakRecord::Value value, bool isSend) {
  if (!streakRecord) return;
  streakRecord->SetRecord(type, value);
  if (isSend) Report(type);
}

void PlayerRecorder::AddRecord(Batting type, int value) {
  // The record changes first, because the report reads the new value back from it.
  batterRecord->AddRecord(type, value);
  Report(type);
}

void PlayerRecorder::AddRecord(Pitching type, int value) {
  pitcherRecord->AddRecord(type, value);
  Report(type);
}

void PlayerRecorder::OnStreakRecord(Streak type, bool isRenew) {
  StreakRecord::Value streak = GetRecord(type);
  // `streak` is a copy. It is stored and reported only if `Renew` or `Break` returns true, which
  // saves a report when there is nothing to write.
  if (isRenew ? streak.Renew(1) : streak.Break()) SetRecord(type, streak, true);
}

void PlayerRecorder::OnEnterPlayer(int lineup, int order) {
  batterRecord->SetGamePlay(lineup, order);
  // Set, not added, so a player who is entered twice still has one game.
  SetRecord(Batting::Game, 1);
  isChangable = false;
}

void PlayerRecorder::OnChangePlayer(PlayerRecorder& inPlayer) const {
  // The substitute takes over the place in the lineup with the next order: after place 4, order 1
  // comes place 4, order 2.
  inPlayer.OnEnterPlayer(batterRecord->lineup, batterRecord->order + 1);
  // A pinch runner scores against the pitcher who let the batter reach base.
  inPlayer.opponentPitcher = opponentPitcher;
  // Without the flag, a run by the substitute of a batter who got on by an error would be charged
  // to the pitcher.
  inPlayer.isBaseOfError = isBaseOfError;
}

void PlayerRecorder::OnStartPitcher(int order) {
  pitcherRecord->SetGamePlay(order);
  SetRecord(Pitching::Game, 1);
  isChangable = false;
}

void PlayerRecorder::OnEnterAtBat(const Ref<PlayerRecorder>& opPitcher) {
  opponentPitcher = opPitcher;
  // The flag belongs to one time on base, so it must not last into the next at-bat.
  isBaseOfError = false;
}

void PlayerRecorder::OnBatterStreaks(bool isHit, bool isHomerun) {
  OnStreakRecord(Streak::Bat_Hit, isHit);
  OnStreakRecord(Streak::Bat_Homerun, isHomerun);
}

// Counts one batter faced and one for each counter listed, then settles the pitcher's two streaks
// by what the list contains. A strikeout lists `PStrikeOut` and `Outs` and renews both; a ball put
// in play for an out renews the first and breaks the second; a hit breaks both.
void PlayerRecorder::ChargePitcher(std::initializer_list<Pitching> counters) const {
  if (!opponentPitcher) return;
  opponentPitcher->AddRecord(Pitching::OpponentBat);
  for (Pitching counter : counters) opponentPitcher->AddRecord(counter);
  opponentPitcher->OnStreakRecord(Streak::Bat_Out, Contains(counters, Pitching::Outs));
  opponentPitcher->OnStreakRecord(Streak::Bat_Strikeout, Contains(counters, Pitching::PStrikeOut));
}

void PlayerRecorder::OnHit(Batting kind) {
  if (teamRecorder) teamRecorder->AddHits(1);
  AddRecord(Batting::Bat);
  AddRecord(kind);
  OnBatterStreaks(true, kind == Batting::Homerun);
  kind == Batting::Homerun ? ChargePitcher({Pitching::PHomerun, Pitching::PHit}) : ChargePitcher({Pitching::PHit});
}

// The batter's own streaks are left alone: a walk neither renews nor breaks them. The pitcher's
// are broken, as `allowed` is not an out.
void PlayerRecorder::OnWalk(Batting kind, Pitching allowed) {
  if (teamRecorder) teamRecorder->AddBaseOnBalls(1);
  AddRecord(Batting::Bat);
  AddRecord(kind);
  ChargePitcher({allowed});
}

void PlayerRecorder::OnSacrificeHit() {
  AddRecord(Batting::Bat);
  AddRecord(Batting::SacrificeHit);
  // The pitcher gets his out and renews that streak, while the batter's hitting streaks go on
  // untouched.
  ChargePitcher({Pitching::SacrificeHit, Pitching::Outs});
}

void PlayerRecorder::OnBaseByError() {
  isBaseOfError = true;
  AddRecord(Batting::Bat);
  OnBatterStreaks(/*isHit*/ false, /*isHomerun*/ false);
  // The list is empty but the call is needed: it still counts the batter faced and breaks the
  // pitcher's streaks.
  ChargePitcher({});
}

void PlayerRecorder::OnStrikeOut() {
  AddRecord(Batting::Bat);
  AddRecord(Batting::StrikeOut);
  OnBatterStreaks(/*isHit*/ false, /*isHomerun*/ false);
  ChargePitcher({Pitching::PStrikeOut, Pitching::Outs});
}

void PlayerRecorder::OnHitOut() {
  AddRecord(Batting::Bat);
  OnBatterStreaks(/*isHit*/ false, /*isHomerun*/ false);
  ChargePitcher({Pitching::Outs});
}

void PlayerRecorder::OnAtBat() {
  AddRecord(Batting::Bat);
  // Goes round `ChargePitcher` so that only the batter faced is counted and no streak changes.
  if (opponentPitcher) opponentPitcher->AddRecord(Pitching::OpponentBat);
}

void PlayerRecorder::OnStolenBase(bool isSucceeded) {
  AddRecord(Batting::StealTry);
  if (isSucceeded) AddRecord(Batting::StealSuccess);
}

void PlayerRecorder::OnRunsSocred() {
  AddRecord(Batting::Runs);
  // The run is charged to the pitcher whom the runner faced at bat, even if a reliever has come in
  // since.
  if (opponentPitcher && !isBaseOfError) opponentPitcher->AddRecord(Pitching::PRuns);
}

void PlayerRecorder::OnError(int count) {
  if (teamRecorder) teamRecorder->AddError(1);
  AddRecord(Batting::BError, count);
}

void PlayerRecorder::OnPError(int count) {
  if (teamRecorder) teamRecorder->AddError(1);
  AddRecord(Pitching::PError, count);
}

bool PlayerRecorder::IsQualityStart() const {
  return GetRecord(Pitching::Outs) >= kQualityOuts && GetRecord(Pitching::PRuns) <= kQualityRuns;
}

void PlayerRecorder::OnStarterPoint() {
  if (pitcherOrder() != 1) return;
  if (IsQualityStart()) AddRecord(Pitching::QS);
  // A second pitcher rules out a complete game, and everything below requires one.
  if (teamRecorder->MaxPitcherOrder() > 1) return;
  AddRecord(Pitching::CG);
  if (IsShutoutGame()) AddRecord(Pitching::SHO);
  // A no-hitter and a perfect game are only logged; no statistic is kept for them.
  if (IsNoHitNoRun()) Debug::Log("[RECORD] NoHitNoRun!");
  if (IsPerfectGame()) Debug::Log("[RECORD] PerfectGame!");
}

void PlayerRecorder::OnGameEnd() {
  // A player who did not bat in this match is passed over, so his streaks are neither renewed nor
  // broken.
  if (batterRecord->isGamePlay()) {
    OnStreakRecord(Streak::Game_Hit, batterRecord->HIT() > 0);
    OnStreakRecord(Streak::Game_Homerun, GetRecord(Batting::Homerun) > 0);
    OnStreakRecord(Streak::Game_RBI, GetRecord(Batting::RBI) > 0);
    OnStreakRecord(Streak::Game_Runs, GetRecord(Batting::Runs) > 0);
    OnStreakRecord(Streak::Game_Steal, GetRecord(Batting::StealSuccess) > 0);
  }
  if (pitcherRecord->isGamePlay()) OnStreakRecord(Streak::Game_QS, GetRecord(Pitching::QS) > 0);
}

void PlayerRecorder::RefreshTotalReocrd() {
  totalRecord->Reset();
  // A `Real` record sits in both season fields, so looking at the batter's is enough. It is used
  // alone, without the records of this match.
  if (Ptr<RealRecord> real = seasonRecord.batter.As<RealRecord>()) return totalRecord->SetRecord(real);
  // Otherwise the total is made from this match and the season together, first batting and then
  // pitching.
  totalRecord->SetReocrd(batterRecord, seasonRecord.batter.As<BatterRecord>());
  totalRecord->SetRecord(pitcherRecord, seasonRecord.pitcher.As<PitcherRecord>());
}

}  // namespace Match
