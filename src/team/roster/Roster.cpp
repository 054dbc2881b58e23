/*
 * Keeps the slots of one roster: pitchers, two batting orders, with and without a designated
 * hitter, and staff. Writing a card goes through `Apply` of a slot, which tells the old card that
 * it leaves the roster and the new one that it joins. Reading player cards goes through
 * `GetLineupPlayer`, which also writes the slot's index and position into the card. Cards are
 * shared between lineups, so those fields show the last read, and the order of reads matters.
 */
#include "team/roster/Roster.h"

#include "app/helpers/Debug.h"
#include "cards/PlayerBase.h"
#include "team/roster/RosterManager.h"
#include "team/staff/StaffBase.h"

namespace {

constexpr int kStarterCount = 5;
// Equals no slot index, so with it no pitcher keeps a batting place when read, and none bats for
// an empty slot.
constexpr int kNoStarter = -1;

}  // namespace

int Roster::PlayerLineupInfo::uniqueID() const { return playerBase ? playerBase->uniqueID : 0; }

void Roster::PlayerLineupInfo::Apply(int rosterNo, Ptr<PlayerBase> player) {
  // The removal comes first, so a card put back into its own slot ends as active.
  if (playerBase) playerBase->OnRemoveRoster(rosterNo);
  playerBase = std::move(player);
  if (playerBase) playerBase->OnActiveRoster(rosterNo);
}

void Roster::StaffLineupInfo::Apply(int rosterNo, Ptr<StaffBase> staff) {
  if (staffBase) staffBase->OnRemoveRoster(rosterNo);
  staffBase = std::move(staff);
  if (staffBase) staffBase->OnActiveRoster(rosterNo);
}

Roster::Roster(int rosterNo) : rosterNo(rosterNo), rosterName(std::to_string(rosterNo)) {
  auto number = [](auto& lineup) {
    for (int index = 0; auto& slot : lineup) slot.index = index++;
  };
  number(lineupPitchers);
  number(lineupBattersDHo);
  number(lineupBattersDHx);
}

bool Roster::IsAddable() { return !RosterManager::Inst().IsValidRoster(maxRosterNo); }

void Roster::ApplyLineup(int idx, PlayerPosition pos, Ptr<PlayerBase> player, bool isWithDH) {
  using Slots = std::span<PlayerLineupInfo>;
  Slots lineup = IsPitcherPosition(pos) ? Slots(lineupPitchers)
                 : isWithDH             ? Slots(lineupBattersDHo)
                                        : Slots(lineupBattersDHx);
  if (!HasIndex(lineup, idx)) {
    Debug::LogErrorFormat("[ROSTER({0})] player is error! ( {1}, {2}, {3}, DH.{4} )", rosterNo,
                          player ? player->playerID() : 0, idx, pos, isWithDH);
    return;
  }
  // A card already in this lineup gives up its old slot, or it would stand in two. The other
  // batting order is not touched, so a batter can be in both.
  if (player && player->IsIncludeToRoster(rosterNo)) {
    for (auto& slot : lineup) {
      if (slot.uniqueID() == player->uniqueID) slot.Apply(rosterNo, nullptr);
    }
  }
  // An empty slot gets its position too; `GetLineupPlayer` needs it to recognise the place where
  // the pitcher bats.
  lineup[idx].position = pos;
  lineup[idx].Apply(rosterNo, std::move(player));
}

Ptr<PlayerBase> Roster::GetLineupPlayer(const PlayerLineupInfo& slot, bool isPitcher, int starter) const {
  Ptr<PlayerBase> card = slot.playerBase;
  bool isPitchersTurn = !isPitcher && slot.position == PlayerPosition::DH;
  // With starter 2, the card in `lineupPitchers[2]` bats in an empty DH slot. Other empty slots
  // are logged as errors.
  if (!card && isPitchersTurn && starter >= 0 && starter < kStarterCount) card = lineupPitchers[starter].playerBase;
  if (!card) {
    if (!isPitchersTurn) {
      Debug::LogErrorFormat("[ROESTER({0})] player isn't exitst! ({1}, {2}, {3})", rosterNo, slot.index, slot.position,
                            isPitcher ? "Pitcher" : "Batter");
    }
    return nullptr;
  }

  // Only the starting pitcher keeps a place on both sides.
  if (isPitcher) {
    card->pitcherIndex = slot.index;
    card->pitcherPosition = slot.position;
    if (starter != slot.index) {
      card->batterIndex = -1;
      card->batterPosition = PlayerPosition::None;
    }
  } else {
    card->batterIndex = slot.index;
    card->batterPosition = slot.position;
    // Compares with the index from an earlier read of the pitchers: with starter 2, a card whose
    // `pitcherIndex` is 2 keeps it.
    if (starter != card->pitcherIndex) {
      card->pitcherIndex = -1;
      card->pitcherPosition = PlayerPosition::None;
    }
  }
  return card;
}

Ptr<PlayerBase> Roster::Find(Lineup lineup, int uID, bool isPitcher, int starter) const {
  auto* slot = FindIf(lineup, [&](const PlayerLineupInfo& each) { return each.uniqueID() == uID; });
  return slot ? GetLineupPlayer(*slot, isPitcher, starter) : nullptr;
}

Ptr<PlayerBase> Roster::ReadAt(Lineup lineup, int index, bool isPitcher, int starter) const {
  return HasIndex(lineup, index) ? GetLineupPlayer(lineup[index], isPitcher, starter) : nullptr;
}

Roster::Cards Roster::ReadAll(Lineup lineup, bool isPitcher, int starter) const {
  Cards cards;
  for (const auto& slot : lineup) {
    // Empty slots are left out, so a place in the result need not equal the slot index.
    if (auto card = GetLineupPlayer(slot, isPitcher, starter)) cards.push_back(card);
  }
  return cards;
}

Ptr<PlayerBase> Roster::GetLineupPitcher(int uID) const { return Find(lineupPitchers, uID, true, 0); }

Ptr<PlayerBase> Roster::GetLineupBatter(int uID) const { return Find(lineupBattersDHo, uID, false, 0); }

Ptr<PlayerBase> Roster::GetLineupBatter(int uID, int starter) const {
  return Find(lineupBattersDHx, uID, false, starter);
}

Ptr<PlayerBase> Roster::GetLineupPitcherByIndex(int index) const {
  return ReadAt(lineupPitchers, index, true, kNoStarter);
}

Ptr<PlayerBase> Roster::GetLineupBatterByIndex(int index) const {
  return ReadAt(lineupBattersDHo, index, false, kNoStarter);
}

Ptr<PlayerBase> Roster::GetLineupBatterByIndex(int index, int starter) const {
  return ReadAt(lineupBattersDHx, index, false, starter);
}

Roster::Cards Roster::GetLineupPitchers() const { return ReadAll(lineupPitchers, true, kNoStarter); }

Roster::Cards Roster::GetLineupBatters() const { return ReadAll(lineupBattersDHo, false, kNoStarter); }

Roster::Cards Roster::GetLineupBatters(int starter) const { return ReadAll(lineupBattersDHx, false, starter); }

Roster::Cards Roster::GetLineupPlayers() const {
  Cards cards;
  // Empty pitcher slots go in as null, unlike empty batter slots, so callers must expect nulls.
  for (const auto& slot : lineupPitchers) cards.push_back(GetLineupPlayer(slot, true, kNoStarter));
  for (const auto& batter : GetLineupBatters()) cards.push_back(batter);
  return cards;
}

Roster::Cards Roster::GetLineupPlayers(int starter) const {
  Cards cards;
  // Pitchers must be read first: this read clears their batting places, and the read of the
  // batters then sets the starter's again.
  for (const auto& slot : lineupPitchers) cards.push_back(GetLineupPlayer(slot, true, kNoStarter));
  for (const auto& batter : GetLineupBatters(starter)) {
    // The starter who bats is already in the list as a pitcher.
    if (!Contains(cards, batter)) cards.push_back(batter);
  }
  return cards;
}

void Roster::ApplyStaffLineup(int idx, Ptr<StaffBase> staff) {
  if (!HasIndex(lineupStaffs, idx)) {
    Debug::LogErrorFormat("[STAFF ROSTER({0})] staff is error! ( {1}, {2} )", rosterNo, staff ? staff->staffID() : 0,
                          idx);
    return;
  }
  if (staff && staff->IsIncludeToRoster(rosterNo)) {
    for (auto& slot : lineupStaffs) {
      if (slot.staffBase && slot.staffBase->uniqueID == staff->uniqueID) slot.Apply(rosterNo, nullptr);
    }
  }
  lineupStaffs[idx].Apply(rosterNo, std::move(staff));
}

void Roster::ApplyStaffLineup(const std::vector<Ptr<StaffBase>>& staffs) {
  for (const auto& staff : staffs) {
    // Staff positions count from 1, so position 1 goes to slot 0.
    if (staff) ApplyStaffLineup(ToInt(staff->staffPosition()) - 1, staff);
  }
}

std::vector<Ptr<StaffBase>> Roster::GetLineupStaffs() const {
  std::vector<Ptr<StaffBase>> staffs;
  // Empty slots stay as null, so the index in the result is the slot index.
  for (const auto& slot : lineupStaffs) staffs.push_back(slot.staffBase);
  return staffs;
}

void Roster::ApplyTeamAbility(std::span<const int> iDs) {
  // Clears first, so a shorter list leaves 0 in the rest; ids beyond the array are dropped.
  teamAbilityIDs = {};
  std::copy_n(iDs.begin(), std::min(iDs.size(), teamAbilityIDs.size()), teamAbilityIDs.begin());
}

// `type` counts from 1. The result says whether the id changed: storing 5 over 0 gives true,
// storing 5 again gives false.
bool Roster::ApplyTeamAbility(int type, int iD) { return std::exchange(At(teamAbilityIDs, type - 1), iD) != iD; }
