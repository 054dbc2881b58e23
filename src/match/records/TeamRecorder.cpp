#include "match/records/TeamRecorder.h"

#include "cards/PlayerBase.h"
#include "cards/records/TeamRecord.h"
#include "match/core/GameManager.h"
#include "match/core/Team.h"
#include "match/records/GameRecorder.h"

namespace Match {
namespace {

using Recorders = std::vector<Ptr<PlayerRecorder>>;
using Batting = BatterRecord::Type;
using Pitching = PitcherRecord::Type;

template <class Test>
Ref<PlayerRecorder> FirstOf(const Recorders& recorders, Test test) {
  auto* found = FindIf(recorders, [&](const auto& recorder) { return test(*recorder); });
  return found ? found->get() : nullptr;
}

template <class Read>
int Highest(const Recorders& recorders, Read read) {
  int highest = 0;
  for (const auto& recorder : recorders) highest = std::max<int>(highest, read(*recorder));
  return highest;
}

int Sum(const Recorders& recorders, Pitching counter) {
  int sum = 0;
  for (const auto& recorder : recorders) sum += recorder->GetRecord(counter);
  return sum;
}

}  // namespace

void TeamRecorder::Initialize(const Team& team, BaseRecord& gsRecord) {
  Destroy();
  isUser = team.bPlay;
  userID = team.teamInfo->userCode;
  teamID = team.teamInfo->teamID;
  record = &gsRecord;
  for (const auto& player : team.players()) player->recorder = NewPlayerRecorder(*player->playerBase, isUser);
}

void TeamRecorder::Reset() {
  if (record) record->Reset();
  for (const auto& player : playerRecorders) player->Reset();
}

Ptr<PlayerRecorder> TeamRecorder::NewPlayerRecorder(const PlayerBase& player, bool withStreaks) {
  playerRecorders.emplace_back(MakePtr<PlayerRecorder>())->Initialize(*this, player, withStreaks);
  return playerRecorders.back();
}

void TeamRecorder::GameStart(const Team& team) {
  for (const auto& batter : team.batters) {
    int slot = batter ? batter->playerBase->batterIndex : -1;
    if (slot >= 0 && slot < kBattingOrderLength) GameRecorder::OnStartPlayer(*batter, slot, 1, true);
  }
  GameRecorder::OnStartPlayer(team.pitcher(), 0, 1, false);
}

void TeamRecorder::GameEnd() {
  if (Ref<PlayerRecorder> starter = GetPitcherByOrder(1)) starter->OnStarterPoint();
  // A reliever who made every out of a scoreless game has pitched a shutout too.
  Ref<PlayerRecorder> last = GetPitcherByOrder(MaxPitcherOrder());
  if (last && last->pitcherOrder() > 1 && Sum(playerRecorders, Pitching::PRuns) == 0 &&
      Sum(playerRecorders, Pitching::Outs) == last->GetRecord(Pitching::Outs)) {
    last->AddRecord(Pitching::SHO);
  }
  for (const auto& player : playerRecorders) player->OnGameEnd();
}

void TeamRecorder::RefreshRecords() {
  if (!record) return;
  record->Reset();
  for (const auto& player : playerRecorders) {
    AddHits(player->batterRecord->HIT());
    AddBaseOnBalls(player->batterRecord->BSD());
    AddError(player->GetRecord(Batting::BError) + player->GetRecord(Pitching::PError));
  }
}

Ptr<TeamRecord> TeamRecorder::GetTeamRecord() const {
  auto team = MakePtr<TeamRecord>(userID, teamID, isUser);
  for (const auto& player : playerRecorders) {
    if (player->batterRecord->isGamePlay()) team->batterRecords.Insert(player->batterRecord->Clone());
    if (player->pitcherRecord->isGamePlay()) team->pitcherRecords.Insert(player->pitcherRecord->Clone());
    if (player->isGamePlay() && player->streakRecord) team->InsertStreakRecord(player->streakRecord->Clone());
  }
  return team;
}

Ref<PlayerRecorder> TeamRecorder::GetPitcherByOrder(int order) const {
  return FirstOf(playerRecorders, [&](auto& player) { return order > 0 && player.pitcherOrder() == order; });
}

int TeamRecorder::MaxPitcherOrder() const {
  return Highest(playerRecorders, [](auto& player) { return player.pitcherOrder(); });
}

int TeamRecorder::MaxPitcherOrderForLosePitcher() const {
  return Highest(playerRecorders,
                 [](auto& player) { return player.GetRecord(Pitching::OpponentBat) > 0 ? player.pitcherOrder() : 0; });
}

}  // namespace Match
