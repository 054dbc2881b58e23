/*
 * Fills a team from its cards and keeps its lineup up to date during the match. `Initialize`
 * places every player through `LocatePosition` and then checks for gaps. `ChangePlayer` later
 * moves players between `batters` and `defender`, swaps their lineup data and notes the change in
 * `changeList`. `members` keeps everyone who was placed, so a replaced player can still be found
 * by id. The pitch analysis stands apart: its cells must be laid out before pitches are counted.
 */
#include "match/core/Team.h"

#include "cards/PlayerBase.h"
#include "cards/rosters/PlayerSynergyTBL.h"
#include "match/core/GameManager.h"
#include "match/core/Instance.h"
#include "match/core/Utility.h"
#include "match/records/GameRecorder.h"

namespace Match {
namespace {

using ChangeType = ChangeViewData::ChangeType;

// Skips empty slots, so a test may rely on a real player; gives null if none passes.
template <class Test>
Ptr<Player> FirstOf(std::span<const Ptr<Player>> players, Test test) {
  auto* found = FindIf(players, [&](const Ptr<Player>& player) { return player && test(*player); });
  return found ? *found : nullptr;
}

Ptr<Player> WithId(std::span<const Ptr<Player>> players, MatchId id) {
  return FirstOf(players, [&](const Player& player) { return player.matchId() == id; });
}

template <class Test>
Team::Players Unused(std::span<const Ptr<Player>> players, Test test) {
  Team::Players unused;
  for (const auto& player : players) {
    if (player && player->isChangable() && test(*player)) unused.emplace_back(*player);
  }
  return unused;
}

}  // namespace

bool Team::Initialize(Ptr<TeamInfo> info) {
  *this = {};
  if (!info) {
    Log::Error("[TEAM] the match lacks a team");
    return false;
  }
  // Has to be set before the players are placed, since `LocatePosition` reads the side, the
  // starter and the synergies from it.
  teamInfo = std::move(info);
  defenseForm.Reset();
  userCode = teamInfo->userCode;
  bPlay = teamInfo->bPlay;
  for (const auto& card : teamInfo->players) {
    if (card) LocatePosition(MakePtr<Player>(card));
  }
  for (const auto& created : teamInfo->myPlayers) {
    if (created) LocatePosition(MakePtr<Player>(created));
  }
  std::string gap = FindGap();
  if (!gap.empty()) Log::Error("[TEAM] {0}({1}) has no {2}", teamInfo->teamName, teamInfo->teamID, gap);
  return gap.empty();
}

// Names only the first gap it meets: the pitcher, then the batting order, then the field from `C`
// to `RF`. An empty bench or bullpen is not reported. Slot 0 is reported as batter number 1.
std::string Team::FindGap() const {
  if (!pitcher()) return "starting pitcher";
  for (int slot = 0; slot < kBattingOrderLength; ++slot) {
    if (!batters[slot]) return Format("batter number {0}", slot + 1);
  }
  for (int position = ToInt(PlayerPosition::C); position <= ToInt(PlayerPosition::RF); ++position) {
    if (!defender[position]) return Format("player at {0}", PlayerPosition{position});
  }
  return {};
}

// The batting and pitching slots are checked separately, so a card with both goes into both
// arrays. An index out of range leaves that array alone, but the player still joins `members`.
bool Team::LocatePosition(const Ptr<Player>& player) {
  if (!player) return false;
  if (!Contains(members, player)) members.push_back(player);
  player->isHomeTeam = teamInfo->fieldType == FieldType::Home;

  const PlayerBase& card = *player->playerBase;
  if (HasIndex(batters, card.batterIndex)) {
    batters[card.batterIndex] = player;
    SetDefender(card.batterPosition, player);
  }
  if (HasIndex(pitchers, card.pitcherIndex)) {
    pitchers[card.pitcherIndex] = player;
    // The other pitchers get their slot but no place in the field.
    if (card.pitcherIndex == teamInfo->starter) SetDefender(PlayerPosition::P, player);
  }
  for (const auto* synergy : teamInfo->synergyIDs.GetAdjustSynergyList(card.playerID())) {
    player->AddSkill(synergy->skillUID, false);
  }
  return true;
}

// Ignores a position that has no entry in `defender`, so callers need not check it first.
void Team::SetDefender(PlayerPosition position, const Ptr<Player>& player) {
  if (HasIndex(defender, position)) At(defender, position) = player.get();
}

void Team::ClearPlayer() {
  for (const auto& player : members) player->SetActive(false);
}

void Team::OnNextBatter() {
  if (Ref<Player> batter = curBatter(); batter && batter->isBatter()) batter->SetActive(false);
}

bool Team::isAI() const { return controlType == ControlType::AI && Instance::gameMgr->gameInfo.mainClient; }
bool Team::catcherLead() const { return isControl() && Instance::gameMgr->isCatcherLead(); }
bool Team::autoDefThrow() const { return isControl() && Instance::gameMgr->isAutoThrow(); }
bool Team::autoBaseRun() const { return isControl() && Instance::gameMgr->isAutoRunning(); }

// Searches by card because substitutions move players between slots. A batter replaced by someone
// without a batting slot has left `batters`, so the result is then null.
Ref<Player> Team::FindBatterByIndex(int slotIndex) const {
  return FirstOf(batters, [&](const Player& player) { return player.playerBase->batterIndex == slotIndex; }).get();
}

Ref<Player> Team::FindBatter(MatchId id) const { return WithId(batters, id).get(); }
Ref<Player> Team::FindPitcher(MatchId id) const { return WithId(pitchers, id).get(); }
Ref<Player> Team::FindPlayer(MatchId id) const { return WithId(members, id).get(); }

// Refuses an unknown id, an `out` who is on the bench, and two players with equal lineup data;
// nothing has been altered by then. Otherwise roles, arrays, lineup data and `changeList` are all
// updated together.
bool Team::ChangePlayer(MatchId outId, MatchId inId) {
  Ptr<Player> out = WithId(members, outId), in = WithId(members, inId);
  if (!out || !in || out->isLineupSubPlayer() || out->lineupData.Equals(in->lineupData)) return false;

  // In an all-star game the other starters pitch in relief.
  bool isSubstitution = in->isLineupSubPlayer() || (Instance::gameMgr->isAllStar() && in->isLineupPitcher());
  std::swap(out->playerRole, in->playerRole);
  if (isSubstitution) {
    Substitute(out, in);
  } else {
    ExchangePositions(out, in);
  }
  changeList.push_back({*in, *out, isSubstitution ? ChangeType::PlayerChange : ChangeType::PositionChange});
  in->playerStatus->RefreshStatus();
  return true;
}

// Slots and positions are read before the lineup data is swapped, because the arrays are filled by
// where each player stood until now. If slot 2 is replaced from bench slot 11, `in` goes to slot 2
// and `out` to slot 11.
void Team::Substitute(const Ptr<Player>& out, const Ptr<Player>& in) {
  // A pitcher who does not bat has no slot, and the batting order stays as it is.
  if (out->batterIdx() >= 0) {
    At(batters, out->batterIdx()) = in;
    if (in->batterIdx() >= 0) At(batters, in->batterIdx()) = out;
  }
  SetDefender(out->isLineupPitcher() ? PlayerPosition::P : out->batterPos(), in);
  SetDefender(in->batterPos(), out);
  // Only a pitcher for a pitcher counts as a pitching change; `pitchers` itself keeps its order.
  if (out->isLineupPitcher() && in->isLineupPitcher()) {
    LineupData::SwapPitcher(out->lineupData, in->lineupData);
    isPitcherChange = true;
  } else {
    LineupData::SwapPlayer(out->lineupData, in->lineupData);
  }
  RecordSubstitution(*out, *in);
}

// Runs after the swap, so `pitcher()` already gives the new one. With a designated hitter one
// record is enough. Without one the pitcher bats as well, so a change that involves pitching is
// recorded a second time with the flag false.
void Team::RecordSubstitution(Player& out, Player& in) const {
  if (Instance::gameMgr->isWithDH()) return GameRecorder::OnChangePlayer(in, out, !in.isLineupPitcher());
  GameRecorder::OnChangePlayer(in, out, true);
  if (in.isPitcher() || out.isLineupPitcher() || pitcher() == in || pitcher() == out) {
    GameRecorder::OnChangePlayer(in, out, false);
  }
}

// Only the places in the field cross over; both players keep their slots in `batters`.
void Team::ExchangePositions(const Ptr<Player>& out, const Ptr<Player>& in) {
  SetDefender(out->batterPos(), in);
  SetDefender(in->batterPos(), out);
  LineupData::SwapDefensePosition(out->lineupData, in->lineupData);
}

Team::Players Team::GetChangeableSubPitchers() const {
  // Lets all pitchers through in an all-star game, in line with `ChangePlayer`, which accepts
  // starters as substitutes there.
  return Unused(pitchers, [isAllStar = Instance::gameMgr->isAllStar()](const Player& player) {
    return isAllStar || player.pitcherPos() == PlayerPosition::RP || player.pitcherPos() == PlayerPosition::CP;
  });
}

Team::Players Team::GetChangeableSubBatters() const {
  // `Max` marks a batter without a place in the field.
  return Unused(batters, [](const Player& player) { return player.batterPos() == PlayerPosition::Max; });
}

void Team::ChangeListSortForAttack() {
  // Batters come first; within both groups the changes keep the order in which they were made.
  std::ranges::stable_partition(changeList, [](const ChangeViewData& change) { return change.inPlayer->isBatter(); });
}

void Team::ChangeListSortForDefense() {
  // Mere position changes of fielders go last, after pitchers and real substitutions.
  std::ranges::stable_partition(changeList, [](const ChangeViewData& change) {
    return change.inPlayer->isPitcher() || change.changeType == ChangeType::PlayerChange;
  });
}

// Lays the cells out from the current strike zone. The counts in `pitchAnalysis` are left as they
// are.
void Team::RefreshPitchAnalysisZone() {
  constexpr int kSide = 5;
  constexpr float kOuterReach = 10;
  const Rect& zone = Utility::strikeZoneSize;
  // Neighbouring cells have exactly the same edge, so that no pitch falls between them.
  auto edge = [&](int line) {
    float widening = line == 0 ? -kOuterReach : line == kSide ? kOuterReach : 0;
    return zone.min + zone.size() / 3.f * (line - 1.f) + widening;
  };
  for (int cell = 0; cell < Count(pitchAnalysisZone); ++cell) {
    // Cells are numbered from the top but lines from the bottom, so the row is flipped. Cell 7 is
    // column 2 and row 3 from below: the middle of the zone's top row.
    int column = cell % kSide, rowFromBelow = kSide - 1 - cell / kSide;
    pitchAnalysisZone[cell] = {{edge(column).x, edge(rowFromBelow).y}, {edge(column + 1).x, edge(rowFromBelow + 1).y}};
  }
}

void Team::IncPitchAnalysisData(Vec2 ballPos, PitchType pitchType) {
  auto* cell = FindIf(pitchAnalysisZone, [&](const Rect& area) {
    // The lower edge belongs to the cell and the upper one does not, so a pitch on a shared edge
    // counts once.
    return ballPos.x >= area.min.x && ballPos.x < area.max.x && ballPos.y >= area.min.y && ballPos.y < area.max.y;
  });
  // A pitch outside all cells or of an unlisted type changes neither count, which keeps both
  // totals equal.
  if (!cell || !HasIndex(pitchTypeAnalysis, pitchType)) return;
  ++pitchAnalysis[cell - pitchAnalysisZone.data()];
  ++At(pitchTypeAnalysis, pitchType);
}

}  // namespace Match
