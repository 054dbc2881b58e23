#include "cards/rosters/Roster.h"

#include "app/helpers/Debug.h"
#include "cards/PlayerBase.h"
#include "cards/rosters/RosterManager.h"
#include "cards/staff/StaffBase.h"

namespace {

using enum LineupKind;
constexpr LineupKind kKinds[] = {Pitcher, WithDH, WithoutDH};
constexpr int kNoStarter = -1;

}  // namespace

int LineupSlot::uniqueID() const { return playerBase ? playerBase->uniqueID : 0; }
PlayStyle LineupSlot::playStyle() const { return playerBase ? playerBase->playStyle : PlayStyle::None; }

Roster::Roster(int rosterNo) : rosterNo(rosterNo), rosterName(std::to_string(rosterNo)) {
  for (LineupKind kind : kKinds) {
    for (int index = 0; LineupSlot & slot : Stored(kind)) slot.index = index++;
  }
}

bool Roster::IsAddable() { return !RosterManager::Inst().IsValidRoster(maxRosterNo); }

std::span<LineupSlot> Roster::Stored(LineupKind kind) {
  if (kind == Pitcher) return lineupPitchers;
  if (kind == WithDH) return lineupBattersDHo;
  return lineupBattersDHx;
}

// A card is marked as a member of this roster for as long as any of the roster's lineups holds it.
void Roster::Put(LineupSlot& slot, Ptr<PlayerBase> player) {
  Ptr<PlayerBase> leaving = std::exchange(slot.playerBase, std::move(player));
  if (leaving && !Holds(*leaving)) leaving->OnRemoveRoster(rosterNo);
  if (slot.playerBase) slot.playerBase->OnActiveRoster(rosterNo);
}

void Roster::ApplyLineup(int idx, PlayerPosition pos, Ptr<PlayerBase> player, bool isWithDH) {
  std::span<LineupSlot> lineup = Stored(KindOf(pos, isWithDH));
  if (!HasIndex(lineup, idx)) {
    Debug::LogErrorFormat("[ROSTER({0})] player is error! ( {1}, {2}, {3}, DH.{4} )", rosterNo,
                          player ? player->playerID() : 0, idx, pos, isWithDH);
    return;
  }
  for (LineupSlot& slot : lineup) {
    if (player && player->IsIncludeToRoster(rosterNo) && slot.uniqueID() == player->uniqueID) Put(slot, nullptr);
  }
  lineup[idx].position = pos;
  Put(lineup[idx], std::move(player));
}

void Roster::AdjustLineup(int uOrgID, const Ptr<PlayerBase>& player) {
  for (LineupKind kind : kKinds) {
    for (LineupSlot& slot : Stored(kind)) {
      if (slot.playerBase && slot.uniqueID() == uOrgID) Put(slot, player);
    }
  }
}

void Roster::ClearLineup() {
  for (LineupKind kind : kKinds) {
    for (LineupSlot& slot : Stored(kind)) Put(slot, nullptr);
  }
}

Ptr<PlayerBase> Roster::CardIn(const LineupSlot& slot, int starter) const {
  bool isPitchersTurn = !slot.playerBase && slot.position == PlayerPosition::DH;
  return isPitchersTurn && starter >= 0 && starter < kRotationSize ? lineupPitchers[starter].playerBase
                                                                   : slot.playerBase;
}

Lineup Roster::Slots(LineupKind kind, int starter) const {
  Lineup lineup;
  for (const LineupSlot& slot : Stored(kind)) {
    lineup.push_back({slot.index, slot.position, CardIn(slot, kind == WithoutDH ? starter : kNoStarter)});
  }
  return lineup;
}

LineupSlot Roster::SlotOf(LineupKind kind, int uniqueID) const {
  for (const LineupSlot& slot : Slots(kind)) {
    if (slot.playerBase && slot.uniqueID() == uniqueID) return slot;
  }
  return {};
}

Roster::Cards Roster::CardsOf(LineupKind kind) const {
  Cards cards;
  for (const LineupSlot& slot : Stored(kind)) {
    if (slot.playerBase) cards.push_back(slot.playerBase);
  }
  return cards;
}

Roster::Cards Roster::WholeTeam() const {
  Cards cards = CardsOf(Pitcher);
  std::ranges::move(CardsOf(WithDH), std::back_inserter(cards));
  return cards;
}

bool Roster::Holds(const PlayerBase& card) const {
  auto isHis = [&](const LineupSlot& slot) { return slot.playerBase.get() == &card; };
  return std::ranges::any_of(kKinds, [&](LineupKind kind) { return std::ranges::any_of(Stored(kind), isHis); });
}

int Roster::GetSamePlayStyleCount(PlayStyle playStyle, bool bWithDH) const {
  int count = 0;
  for (LineupKind kind : {Pitcher, BattingKind(bWithDH)}) {
    count += std::ranges::count(Stored(kind), playStyle, &LineupSlot::playStyle);
  }
  for (const Ptr<StaffBase>& staff : lineupStaffs) {
    count += staff ? staff->staffPosition() != Staff::Position::Manager && staff->staffStyle == playStyle
                   : playStyle == PlayStyle::None;
  }
  return count;
}

void Roster::PlaceCard(LineupKind kind, const LineupSlot& slot, int starter) const {
  Ptr<PlayerBase> card = CardIn(slot, starter);
  bool isPitcher = kind == Pitcher;
  if (!card) {
    if (slot.position != PlayerPosition::DH) {
      Debug::LogErrorFormat("[ROESTER({0})] player isn't exitst! ({1}, {2}, {3})", rosterNo, slot.index, slot.position,
                            isPitcher ? "Pitcher" : "Batter");
    }
    return;
  }

  // Only the starting pitcher has a place both among the pitchers and in the batting order.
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
    if (starter != card->pitcherIndex) {
      card->pitcherIndex = -1;
      card->pitcherPosition = PlayerPosition::None;
    }
  }
}

void Roster::PlaceCards(LineupKind kind, int starter) const {
  for (const LineupSlot& slot : Stored(kind)) PlaceCard(kind, slot, starter);
}

void Roster::PlaceTeam(bool isWithDH) const {
  PlaceCards(Pitcher, kNoStarter);
  PlaceCards(BattingKind(isWithDH), isWithDH ? kNoStarter : 0);
}

Ptr<PlayerBase> Roster::Find(LineupKind kind, int uID, int starter) const {
  auto lineup = Stored(kind);
  return ReadAt(kind, std::ranges::find(lineup, uID, &LineupSlot::uniqueID) - lineup.begin(), starter);
}

Ptr<PlayerBase> Roster::ReadAt(LineupKind kind, int index, int starter) const {
  if (!HasIndex(Stored(kind), index)) return nullptr;
  PlaceCard(kind, Stored(kind)[index], starter);
  return CardIn(Stored(kind)[index], starter);
}

Roster::Cards Roster::ReadAll(LineupKind kind, int starter) const {
  PlaceCards(kind, starter);
  Cards cards;
  for (const LineupSlot& slot : Stored(kind)) {
    if (auto card = CardIn(slot, starter)) cards.push_back(card);
  }
  return cards;
}

Roster::Cards Roster::ReadTeam(LineupKind batting, int starter) const {
  PlaceCards(Pitcher, kNoStarter);
  PlaceCards(batting, starter);
  Cards cards;
  for (const LineupSlot& slot : lineupPitchers) cards.push_back(CardIn(slot, kNoStarter));
  for (const LineupSlot& slot : Stored(batting)) {
    Ptr<PlayerBase> batter = CardIn(slot, starter);
    if (batter && !Contains(cards, batter)) cards.push_back(batter);
  }
  return cards;
}

Ptr<PlayerBase> Roster::GetLineupPitcher(int uID) const { return Find(Pitcher, uID, 0); }
Ptr<PlayerBase> Roster::GetLineupBatter(int uID) const { return Find(WithDH, uID, 0); }
Ptr<PlayerBase> Roster::GetLineupBatter(int uID, int starter) const { return Find(WithoutDH, uID, starter); }
Ptr<PlayerBase> Roster::GetLineupPitcherByIndex(int index) const { return ReadAt(Pitcher, index, kNoStarter); }
Ptr<PlayerBase> Roster::GetLineupBatterByIndex(int index) const { return ReadAt(WithDH, index, kNoStarter); }
Ptr<PlayerBase> Roster::GetLineupBatterByIndex(int index, int starter) const {
  return ReadAt(WithoutDH, index, starter);
}
Roster::Cards Roster::GetLineupPitchers() const { return ReadAll(Pitcher, kNoStarter); }
Roster::Cards Roster::GetLineupBatters() const { return ReadAll(WithDH, kNoStarter); }
Roster::Cards Roster::GetLineupBatters(int starter) const { return ReadAll(WithoutDH, starter); }
Roster::Cards Roster::GetLineupPlayers() const { return ReadTeam(WithDH, kNoStarter); }
Roster::Cards Roster::GetLineupPlayers(int starter) const { return ReadTeam(WithoutDH, starter); }

void Roster::ApplyStaffLineup(int idx, Ptr<StaffBase> staff) {
  if (!HasIndex(lineupStaffs, idx)) {
    Debug::LogErrorFormat("[STAFF ROSTER({0})] staff is error! ( {1}, {2} )", rosterNo, staff ? staff->staffID() : 0,
                          idx);
    return;
  }
  for (Ptr<StaffBase>& slot : lineupStaffs) {
    if (slot && (slot == staff || &slot == &lineupStaffs[idx])) std::exchange(slot, nullptr)->OnRemoveRoster(rosterNo);
  }
  if (staff) staff->OnActiveRoster(rosterNo);
  lineupStaffs[idx] = std::move(staff);
}

void Roster::ApplyStaffLineup(const Staffs& staffs) {
  for (const auto& staff : staffs) {
    if (staff) ApplyStaffLineup(staff->staffPosition(), staff);
  }
}

Roster::Staffs Roster::GetLineupStaffs(bool bPitcher) const {
  Staff::Position otherCoach = bPitcher ? Staff::Position::Batter : Staff::Position::Pitcher;
  Staffs staffs = GetLineupStaffs();
  std::erase_if(staffs, [&](const auto& staff) { return staff && staff->staffPosition() == otherCoach; });
  return staffs;
}

void Roster::ApplyTeamAbility(std::span<const int> iDs) {
  BadgeIDs badges{};
  std::copy_n(iDs.begin(), std::min(iDs.size(), badges.size()), badges.begin());
  teamAbilityIDs = badges;
}

bool Roster::ApplyTeamAbility(int type, int iD) { return std::exchange(At(teamAbilityIDs, type - 1), iD) != iD; }
