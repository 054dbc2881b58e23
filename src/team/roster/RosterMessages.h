#pragma once

#include "net/Result.h"

class PacketRead;
struct OptimizerData;

// The user's own rosters. An answer that names a roster, card or slot that is not there changes nothing and gives
// `Result::Missing`.
namespace Net::GProtocol {

/// A card as a request names it. For the pitcher's turn at bat `uID` is 0, because that turn belongs to whoever pitches
/// that day.
struct NamedCard {
  int uID = 0, designID = 0;
  bool isMyPlayer = false;
};

/// The bonus that a roster's team badge gives for cards of certain kinds. Some of the answers below change the lineup;
/// they return the former lineup's bonus in `before`.
struct BadgeBonus {
  static BadgeBonus Of(int rosterNo);
  bool operator==(const BadgeBonus&) const = default;

  int rosterNo = 0, pitcherStat = 0, batterStat = 0;
};

Result OnSend_N_MANAGEMENT_ENTER();
Result OnSend_R_MANAGE_LOBBY_INFO();
Result OnRecv_A_MANAGE_LOBBY_INFO(PacketRead& in);

Result OnSend_R_TEAM_CHANGE(uint8_t SelectTeamNo, int itemInvenUID);
Result OnRecv_A_TEAM_CHANGE(PacketRead& in, int& OldTeam);

Result OnSend_R_ROSTER_PURCHASE(uint8_t rosterNo);
Result OnRecv_A_ROSTER_PURCHASE(PacketRead& in);

Result OnSend_R_TEAMCARD_SWAPLINEUP(uint8_t rosterNo, NamedCard dest, NamedCard src, bool isDH);
Result OnRecv_A_TEAMCARD_SWAPLINEUP(PacketRead& in);
Result OnSend_R_TEAMCARD_SWAPLINEUP_POSITION(uint8_t rosterNo, NamedCard dest, NamedCard src, bool isDH);
Result OnRecv_A_TEAMCARD_SWAPLINEUP_POSITION(PacketRead& in);

// `dest` leaves the roster, `src` enters it.
Result OnSend_R_TEAMCARD_SWAPINVEN(uint8_t rosterNo, NamedCard dest, NamedCard src);
Result OnRecv_A_TEAMCARD_SWAPINVEN(PacketRead& in, BadgeBonus& before);
Result OnSend_R_TEAMSTAFF_SWAPINVEN(uint8_t rosterNo, NamedCard dest, NamedCard src);
Result OnRecv_A_TEAMSTAFF_SWAPINVEN(PacketRead& in);

Result OnSend_R_LINEUP_OPTIMIZE(uint8_t rosterNo, bool isBatters, const std::vector<OptimizerData>& lineup);
Result OnRecv_A_LINEUP_OPTIMIZE(PacketRead& in, BadgeBonus& before);

/// `teamPower` has the pitchers' and the batters' power of roster A, then those of roster B.
void OnSend_N_TEAM_POWER_UPDATE(std::span<const int> teamPower);

}  // namespace Net::GProtocol
