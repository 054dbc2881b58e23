#include "match/core/MatchChangeManager.h"

#include "cards/PlayerBase.h"
#include "match/actors/PlayerManager.h"
#include "match/core/GameManager.h"
#include "match/core/Instance.h"
#include "match/core/Team.h"

namespace Match {
namespace {

constexpr int kMound = 0;

bool Holds(const PlayerChangeData& slot, int id) { return slot.player && slot.matchId().id == id; }

std::vector<PlayerChangeData> SlotsOf(const Team::Players& players) { return {players.begin(), players.end()}; }

/// Finds the exchanges that bring the fielders and the bench from the places in `live` to those in `wanted`.
struct Rearrangement {
  /// Brings `in` to `place` by a chain of exchanges. Whoever is at `place` moves to the place where he is wanted,
  /// whoever is there moves on in the same way, and so on, until `in` himself moves. Returns the place where the first
  /// of them is wanted, or -1 if one of them is wanted nowhere.
  ///
  /// The last exchange is found first, so each goes to the front of `changes`.
  int FindChangedPlayers(int place, MatchId in) {
    int next = std::ranges::find(wanted, live[place]) - wanted.begin();
    if (next == Count(wanted)) return -1;
    int from = live[next] == in ? next : FindChangedPlayers(next, in);
    if (from < 0) return -1;
    changes.insert(changes.begin(), {live[from], live[place]});
    std::swap(live[next], live[place]);
    return next;
  }

  std::vector<MatchId> wanted, live;
  ChangeList changes;
};

}  // namespace

void PlayerChangeData::Set(const Ref<Player>& holder) {
  if (!holder) return;
  player = holder;
  lineupData = holder->lineupData;
}

bool PlayerChangeData::IsChanged(const PlayerChangeData& slot, const LineupData& live) {
  return slot.lineupData.playerID != live.playerID || !slot.lineupData.Equals(live) ||
         slot.playerID() != live.playerID || slot.uniqueId() != live.uniqueID;
}

void PlayerChangeData::PositionChange(PlayerChangeData& in, PlayerChangeData& out) {
  std::swap(in, out);
  std::swap(in.lineupData.batter_idx, out.lineupData.batter_idx);
}

Ref<Player> MatchChangeManager::LivePlayer(int index) const {
  const GameManager& game = *Instance::gameMgr;
  if (!isOffense) return game.defenseTeam->GetDefender(PlayerPosition{ToInt(PlayerPosition::P) + index});
  return HasIndex(kRunnerRoles, index) ? game.playerMgr.GetPlayer(kRunnerRoles[index]) : game.attackTeam->curBatter();
}

void MatchChangeManager::Start(bool forOffense) {
  isOffense = forOffense;
  isStart = true;
  mainPlayers.assign(isOffense ? ToInt(BaseType::Max) : kFielderRoles.size(), {});
  Reset();
}

void MatchChangeManager::Reset() {
  if (!isStart) return;
  for (int index = 0; index < Count(mainPlayers); ++index) mainPlayers[index].Set(LivePlayer(index));
  const Team& team = *(isOffense ? Instance::gameMgr->attackTeam : Instance::gameMgr->defenseTeam);
  subOffenders = SlotsOf(team.GetChangeableSubBatters());
  subDefenders = SlotsOf(isOffense ? Team::Players() : team.GetChangeableSubPitchers());
  changeIDs.clear();
}

PlayerChangeData* MatchChangeManager::FindSubPlayer(int id) {
  auto holds = [&](const PlayerChangeData& slot) { return Holds(slot, id); };
  PlayerChangeData* pitcher = FindIf(subDefenders, holds);
  return pitcher ? pitcher : FindIf(subOffenders, holds);
}

bool MatchChangeManager::Change(int inID, int outID) {
  auto find = [&](int id) {
    return FindIf(mainPlayers, [&](const PlayerChangeData& slot) { return Holds(slot, id); });
  };
  PlayerChangeData* out = find(outID);
  if (!out) return false;
  if (PlayerChangeData* teammate = find(inID)) {
    if (isOffense || out->lineupData.IsPitcherPosition()) return false;
    PlayerChangeData::PositionChange(*teammate, *out);
    return true;
  }
  PlayerChangeData* substitute = FindSubPlayer(inID);
  if (!substitute) return false;
  // A substitute who was only brought in with these changes may go back to the bench and be chosen again.
  if (std::erase(changeIDs, outID) == 0) changeIDs.push_back(outID);
  changeIDs.push_back(inID);
  PlayerChangeData::PlayerChange(*substitute, *out);
  return true;
}

bool MatchChangeManager::MustStay(const Player& player) {
  if (!player.isPitcher() || !player.playerBase->isPitcher()) return false;
  bool isStarterAfterTheFirst = Instance::gameMgr->gameInfo.inning() != 1 && player.pitcherPos() == PlayerPosition::SP;
  return player.recorder->GetRecord(PitcherRecord::Type::OpponentBat) == 0 && !isStarterAfterTheFirst;
}

bool MatchChangeManager::IsChanged() const {
  for (int index = 0; index < Count(mainPlayers); ++index) {
    Ref<Player> live = LivePlayer(index);
    if (live && PlayerChangeData::IsChanged(mainPlayers[index], live->lineupData)) return true;
  }
  return false;
}

ChangeList MatchChangeManager::ChangeComplete() {
  ChangeList changes = !isStart ? ChangeList() : isOffense ? OffenseChanges() : DefenseChanges();
  Clear();
  return changes;
}

ChangeList MatchChangeManager::OffenseChanges() const {
  ChangeList changes;
  for (int index = 0; index < Count(mainPlayers); ++index) {
    MatchId wanted = mainPlayers[index].matchId(), live = IdOf(LivePlayer(index));
    if (mainPlayers[index].player && wanted != live) changes.push_back({wanted, live});
  }
  return changes;
}

ChangeList MatchChangeManager::DefenseChanges() const {
  Rearrangement field;
  for (int index = 0; index < Count(mainPlayers); ++index) {
    field.wanted.push_back(mainPlayers[index].matchId());
    field.live.push_back(IdOf(LivePlayer(index)));
  }
  Team::Players bench = Instance::gameMgr->defenseTeam->GetChangeableSubBatters();
  for (int index = 0; index < Count(subOffenders); ++index) {
    field.wanted.push_back(subOffenders[index].matchId());
    field.live.push_back(IdOf(AtOrEmpty(bench, index)));
  }

  // The pitching change is made first, so the other changes start from the lineup after it.
  MatchId oldPitcher = field.live[kMound], newPitcher = field.wanted[kMound];
  std::ranges::replace(field.live, newPitcher, oldPitcher);
  field.live[kMound] = newPitcher;

  for (int place = 0; place < Count(field.live); ++place) {
    if (field.wanted[place] != field.live[place]) field.FindChangedPlayers(place, field.wanted[place]);
  }
  if (newPitcher != oldPitcher) field.changes.insert(field.changes.begin(), {newPitcher, oldPitcher});
  return field.changes;
}

}  // namespace Match
