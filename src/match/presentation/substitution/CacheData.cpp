/*
 * Holds the user's two picks as pointers to slots and works out what each tap does to them. Slots
 * are told apart by address, so callers must pass the change manager's own slots and not copies.
 * `Init` must come before any selection, because it starts the manager and makes the first picks.
 */
#include "match/presentation/substitution/CacheData.h"

#include "match/core/GameManager.h"
#include "match/core/Instance.h"
#include "match/core/Team.h"

using Match::Instance::gameMgr;

namespace MatchPlayerChange {
namespace {

bool IsOnBench(const Slot& slot) {
  return std::ranges::none_of(CacheData::changeMgr().mainPlayers, [&](const Slot& main) { return &main == &slot; });
}

}  // namespace

Match::MatchChangeManager& CacheData::changeMgr() { return gameMgr->changeMgr; }

bool CacheData::isOffenceTeam() { return gameMgr->attackTeam->isMyTeam(); }

PlayerPosition CacheData::PositionOf(const Slot& slot) {
  bool isFielder = !changeMgr().isOffense && !IsOnBench(slot) && !slot.lineupData.IsPitcherPosition();
  if (!isFielder) return slot.position();
  // The index gives the position: the slot at index 3 yields `P` + 3. This relies on `mainPlayers`
  // being in the order of the positions while the side is in the field.
  return PlayerPosition{ToInt(PlayerPosition::P) + static_cast<int>(&slot - changeMgr().mainPlayers.data())};
}

void CacheData::Init() {
  changeMgr().Start(isOffenceTeam());
  ResetPlayer();
}

void CacheData::Reset() {
  *this = {};
  changeMgr().Clear();
}

void CacheData::ChangeReset() {
  changeMgr().Reset();
  ResetPlayer();
}

void CacheData::ResetPlayer() {
  // At bat the last main slot is the batter at the plate; in the field the first is the pitcher.
  outPlayerData = isOffenceTeam() ? &changeMgr().mainPlayers.back() : &changeMgr().mainPlayers.front();
  inPlayerData = nullptr;
}

void CacheData::SelectPlayer(const Slot& slot) {
  // Tested first, so that a second tap takes back the incoming pick, whether he is on the bench or
  // in the field.
  if (&slot == inPlayerData) {
    inPlayerData = nullptr;
  } else if (IsOnBench(slot)) {
    inPlayerData = &slot;
  } else if (isOffenceTeam()) {
    outPlayerData = &slot;
  } else {
    SelectInField(slot);
  }
}

// Lets two fielders trade places, since the incoming pick may also be a main slot. With A picked
// to go out, a tap on fielder B makes B the incoming pick; a tap on A then makes B the outgoing
// pick and leaves the other empty. If the incoming pick is from the bench, a tap on A changes
// nothing.
void CacheData::SelectInField(const Slot& slot) {
  if (&slot == outPlayerData) {
    if (!inPlayerData) return ResetPlayer();
    if (!IsOnBench(*inPlayerData)) outPlayerData = std::exchange(inPlayerData, nullptr);
  } else if (slot.lineupData.IsPitcherPosition() != outPlayerData->lineupData.IsPitcherPosition()) {
    outPlayerData = &slot;
    inPlayerData = nullptr;
  } else {
    inPlayerData = &slot;
  }
}

bool CacheData::isImpossibleChange() const { return outPlayer() && Match::MatchChangeManager::MustStay(*outPlayer()); }

}  // namespace MatchPlayerChange
