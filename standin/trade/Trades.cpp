#include "standin/trade/Trades.h"

#include <numeric>

#include "cards/staff/StaffTBL.h"
#include "standin/keeping/KeptAsJson.h"

USER_KEEPS(Trades)

namespace StandIn {
namespace {

/// Rolls a bonus of one point for each grade above the first. A pitching coach gets it on pitching stats, a batting
/// coach on batting stats.
std::vector<StaffCard::Bonus> DrawBonuses(Peers& peers, const StaffData& row) {
  using enum PlayerAddStat;
  constexpr std::array kPitching{P_Control, P_Speed, P_Movement, P_Power},
      kBatting{B_LContact, B_Power, B_Eye, B_Speed};
  std::vector<StaffCard::Bonus> bonuses;
  for (int grade = 2; grade <= row.grade; ++grade) {
    bool isPitching =
        row.position == ::Staff::Position::Manager ? peers.Roll(2) == 0 : row.position == ::Staff::Position::Pitcher;
    bonuses.push_back({uint8_t((isPitching ? kPitching : kBatting)[peers.Roll(Count(kBatting))]), 1});
  }
  return bonuses;
}

}  // namespace

std::optional<int> DrawByWeight(Peers& peers, const std::vector<int>& weights) {
  int total = std::reduce(weights.begin(), weights.end());
  if (total < 1) return {};
  int roll = peers.Roll(total), index = 0;
  while ((roll -= weights[index]) >= 0) ++index;
  return index;
}

uint8_t DrawPlayStyle(Peers& peers) { return ToInt(PlayStyle::RED) + peers.Roll(ToInt(PlayStyle::YELLOW)); }

StaffCard NewStaffCard(Peers& peers, const StaffData& row) {
  return {.staffID = row.staffID, .playStyle = DrawPlayStyle(peers), .bonuses = DrawBonuses(peers, row)};
}

bool AreDistinct(const std::vector<int>& ids) { return std::set(ids.begin(), ids.end()).size() == ids.size(); }

}  // namespace StandIn
