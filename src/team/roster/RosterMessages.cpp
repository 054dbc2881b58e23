/*
 * Sends the requests and notices about the user's own rosters and applies the server's answers to
 * them. Apart from the lobby info, an answer first passes through `Answer`, and an error there
 * ends the handler before it reads further. Lineup changes become `LineupEntry` values, which
 * `PlaceAllOrNone` checks together before `Place` writes them to the roster; a purchase goes to
 * `Place` directly. Handlers with a `before` parameter take the badge bonus ahead of the change,
 * because afterwards the old lineup is gone.
 */
#include "team/roster/RosterMessages.h"

#include "app/frame/Config.h"
#include "cards/CardManager.h"
#include "cards/rosters/RosterManager.h"
#include "cards/staff/StaffManager.h"
#include "gamelog/LogSystem.h"
#include "net/Request.h"
#include "team/badges/TeamAbilityUtility.h"
#include "team/roster/LineupEntry.h"
#include "team/roster/LineupOptimizer.h"
#include "user/Balances.h"
#include "user/UserBase.h"
#include "user/items/ItemManager.h"

namespace Net::GProtocol {
namespace {

using enum PROTOCOL_TYPE;

// The braces fix the reading order: position byte first, then slot byte. Where a call passes
// `in.ReadInt32()` as the ID, that number comes before both, since arguments are evaluated before
// the body runs.
LineupEntry ReadPlace(PacketRead& in, int uniqueID) {
  return {.position = in.ReadEnum<PlayerPosition, int8_t>(), .slot = in.ReadByte(), .uniqueID = uniqueID};
}

// An entry needs a slot inside its lineup and a card that `CardManager` finds. The one exception
// is the pitcher's turn at bat: ID 0 at position `DH` in the order without designated hitter.
bool CanPlace(const LineupEntry& entry) {
  LineupKind kind = KindOf(entry.position, entry.isWithDH);
  bool isPitchersTurn = entry.uniqueID == 0 && kind == LineupKind::WithoutDH && entry.position == PlayerPosition::DH;
  return entry.slot < SlotCountOf(kind) && (isPitchersTurn || CardManager::Inst().FindCard(entry.uniqueID));
}

void Place(Roster& roster, const std::vector<LineupEntry>& entries) {
  for (const LineupEntry& entry : entries) {
    roster.ApplyLineup(entry.slot, entry.position, CardManager::Inst().FindCard(entry.uniqueID), entry.isWithDH);
  }
}

// Every entry is checked before the first is placed. Otherwise a swap whose second card is missing
// would leave the roster half changed, with one card in two slots or in none.
Result PlaceAllOrNone(int rosterNo, const std::vector<LineupEntry>& entries) {
  Ptr<Roster> roster = RosterManager::Inst().FindRoster(rosterNo);
  if (!roster || !std::ranges::all_of(entries, CanPlace)) return Result::Missing;
  Place(*roster, entries);
  return Result::OK;
}

Result ReadSwap(PROTOCOL_TYPE request, PacketRead& in) {
  if (Result result = Answer(request, in); !result.isOK()) return result;
  int rosterNo = in.ReadByte();
  LineupEntry a = ReadPlace(in, in.ReadInt32());
  LineupEntry b = ReadPlace(in, in.ReadInt32());
  // One flag after both places holds for the two of them, so a swap stays within one batting
  // order.
  a.isWithDH = b.isWithDH = in.ReadByte() != 0;
  return PlaceAllOrNone(rosterNo, {b, a});
}

}  // namespace

// The flag of `GetTeamBadgeBonus` selects the pitchers' bonus with true and the batters' with
// false, in the order of the fields.
BadgeBonus BadgeBonus::Of(int rosterNo) {
  using TeamAbility::Utility::GetTeamBadgeBonus;
  return {rosterNo, GetTeamBadgeBonus(rosterNo, true), GetTeamBadgeBonus(rosterNo, false)};
}

Result OnSend_N_MANAGEMENT_ENTER() { return Notify(N_MANAGEMENT_ENTER); }

Result OnSend_R_MANAGE_LOBBY_INFO() { return Request(R_MANAGE_LOBBY_INFO); }

Result OnRecv_A_MANAGE_LOBBY_INFO(PacketRead&) {
  Answered(R_MANAGE_LOBBY_INFO);
  Log::Error("A_MANAGE_LOBBY_INFO is no longer used; only its number remains");
  return Result::OK;
}

Result OnSend_R_TEAM_CHANGE(uint8_t SelectTeamNo, int itemInvenUID) {
  return Request(R_TEAM_CHANGE, SelectTeamNo, itemInvenUID);
}

Result OnRecv_A_TEAM_CHANGE(PacketRead& in, int& OldTeam) {
  // Set before the check, so that the caller sees 0 after a refused change.
  OldTeam = 0;
  if (Result result = Answer(R_TEAM_CHANGE, in); !result.isOK()) return result;
  uint8_t teamNo;
  int itemUID, itemCount;
  in.Into(teamNo, itemUID, itemCount);

  UserBase& user = UserBase::Inst();
  // Has to be read before `SetTeamNo` overwrites it.
  OldTeam = user.TeamNo();
  user.SetTeamNo(teamNo);
  user.InitPrevExchange();
  ItemManager::Inst().ChangeItemCount(itemUID, itemCount);
  return Result::OK;
}

Result OnSend_R_ROSTER_PURCHASE(uint8_t rosterNo) { return Request(R_ROSTER_PURCHASE, rosterNo); }

Result OnRecv_A_ROSTER_PURCHASE(PacketRead& in) {
  if (Result result = Answer(R_ROSTER_PURCHASE, in); !result.isOK()) return result;
  int rosterNo = in.ReadByte();
  int64_t cash = in.ReadInt64();
  auto lineup = in.ReadList([&] { return LineupEntry::Read(in); });
  // Checked against the fixed range and not with `IsValidRoster`, because the roster being bought
  // need not exist yet. With `maxRosterNo` 2, the numbers 1 and 2 pass, while 0 and 3 give
  // `Missing`.
  if (rosterNo < 1 || rosterNo > Roster::maxRosterNo) return Result::Missing;

  // The roster is paid for, so the user gets it even if its lineup names a missing card.
  Place(*RosterManager::Inst().BuildRoster(rosterNo), lineup);
  ApplyBalance(E_GAME_MONEY::eGM_CASH, cash);
  Log::LogSystem::OnSend_Roster_Add_Log(rosterNo);
  return Result::OK;
}

Result OnSend_R_TEAMCARD_SWAPLINEUP(uint8_t rosterNo, NamedCard dest, NamedCard src, bool isDH) {
  return Request(R_TEAMCARD_SWAPLINEUP, rosterNo, dest.uID, dest.designID, dest.isMyPlayer, src.uID, src.designID,
                 src.isMyPlayer, isDH);
}

Result OnRecv_A_TEAMCARD_SWAPLINEUP(PacketRead& in) { return ReadSwap(R_TEAMCARD_SWAPLINEUP, in); }

// Sends the same cards as `R_TEAMCARD_SWAPLINEUP` but without the `isMyPlayer` flags; the two
// answers have one layout, which `ReadSwap` reads.
Result OnSend_R_TEAMCARD_SWAPLINEUP_POSITION(uint8_t rosterNo, NamedCard dest, NamedCard src, bool isDH) {
  return Request(R_TEAMCARD_SWAPLINEUP_POSITION, rosterNo, dest.uID, dest.designID, src.uID, src.designID, isDH);
}

Result OnRecv_A_TEAMCARD_SWAPLINEUP_POSITION(PacketRead& in) { return ReadSwap(R_TEAMCARD_SWAPLINEUP_POSITION, in); }

Result OnSend_R_TEAMCARD_SWAPINVEN(uint8_t rosterNo, NamedCard dest, NamedCard src) {
  return Request(R_TEAMCARD_SWAPINVEN, rosterNo, dest.uID, dest.designID, src.uID, src.designID);
}

Result OnRecv_A_TEAMCARD_SWAPINVEN(PacketRead& in, BadgeBonus& before) {
  if (Result result = Answer(R_TEAMCARD_SWAPINVEN, in); !result.isOK()) return result;
  uint8_t rosterNo;
  int leavingUID, enteringUID;
  in.Into(rosterNo, leavingUID, enteringUID);
  // Both places are for the entering card: the first in the order with designated hitter, the
  // second in the one without. Both are read even if the second is dropped below.
  std::vector places{ReadPlace(in, enteringUID), ReadPlace(in, enteringUID)};
  places.front().isWithDH = true;
  Ptr<PlayerBase> leaving = CardManager::Inst().FindCard(leavingUID);
  if (!leaving) return Result::Missing;
  // A pitcher has a single set of slots, so one place is enough for him. The second is removed
  // before `PlaceAllOrNone`, which would otherwise check it and could refuse the whole swap
  // because of it.
  if (leaving->isPitcher() || !Config::isWithoutDH) places.pop_back();

  before = BadgeBonus::Of(rosterNo);
  Result result = PlaceAllOrNone(rosterNo, places);
  // If `isWithoutDH` is false, the batting order without a designated hitter is not used, and `places` leaves it out.
  // But the roster still stores it, so the leaving card has to be replaced there, too.
  if (result.isOK() && !Config::isWithoutDH) {
    // The roster is there, because `PlaceAllOrNone` returns OK only after finding it under the
    // same number.
    RosterManager::Inst().FindRoster(rosterNo)->AdjustLineup(leavingUID, CardManager::Inst().FindCard(enteringUID));
  }
  return result;
}

Result OnSend_R_TEAMSTAFF_SWAPINVEN(uint8_t rosterNo, NamedCard dest, NamedCard src) {
  return Request(R_TEAMSTAFF_SWAPINVEN, rosterNo, dest.uID, dest.designID, src.uID, src.designID);
}

Result OnRecv_A_TEAMSTAFF_SWAPINVEN(PacketRead& in) {
  if (Result result = Answer(R_TEAMSTAFF_SWAPINVEN, in); !result.isOK()) return result;
  uint8_t rosterNo;
  int leavingUID, enteringUID, unused;
  // The last two numbers are read just to take them off the packet; both land in `unused`.
  in.Into(rosterNo, leavingUID, enteringUID, unused, unused);
  Ptr<Roster> roster = RosterManager::Inst().FindRoster(rosterNo);
  Ptr<StaffBase> staff = StaffManager::Inst().FindCard(enteringUID);
  if (!roster || !staff) return Result::Missing;
  // The slot follows from the entering card's own position, so the leaving card is not looked up.
  roster->ApplyStaffLineup(staff->staffPosition(), staff);
  return Result::OK;
}

Result OnSend_R_LINEUP_OPTIMIZE(uint8_t rosterNo, bool isBatters, const std::vector<OptimizerData>& lineup) {
  auto entry = [&](PacketWriter& out, const OptimizerData& slot) {
    // The last flag is true for each pitcher whatever his `isDH` says; for batters it tells which
    // of the two batting orders the slot belongs to.
    out.Write(slot.uniqueID(), uint8_t(slot.position), uint8_t(slot.index), slot.isDH || !isBatters);
  };
  return Request(R_LINEUP_OPTIMIZE, rosterNo, isBatters, Counted<uint8_t>(lineup, entry));
}

Result OnRecv_A_LINEUP_OPTIMIZE(PacketRead& in, BadgeBonus& before) {
  if (Result result = Answer(R_LINEUP_OPTIMIZE, in); !result.isOK()) return result;
  int rosterNo = in.ReadByte();
  auto entries = in.ReadList([&] {
    LineupEntry entry = ReadPlace(in, in.ReadInt32());
    entry.isWithDH = in.ReadByte() == 1;
    return entry;
  });
  // Must come before the placing, which may change the cards that the bonus counts.
  before = BadgeBonus::Of(rosterNo);
  return PlaceAllOrNone(rosterNo, entries);
}

void OnSend_N_TEAM_POWER_UPDATE(std::span<const int> teamPower) {
  Notify(PROTOCOL_TYPE::N_TEAM_POWER_UPDATE, At(teamPower, 0), At(teamPower, 1), At(teamPower, 2), At(teamPower, 3));
}

}  // namespace Net::GProtocol
