/*
 * Builds the texts that describe a staff card, and finds the staff member whose team effect counts
 * for a club.
 */
#include "team/staff/StaffUtility.h"

#include "app/text/TextUtility.h"
#include "cards/utility/StatUtility.h"
#include "cards/utility/TeamUtility.h"
#include "team/staff/StaffManager.h"

namespace Staff::StaffUtility {

using Manage::Utility::GetString;

std::string GetPosition(Position pos) {
  if (pos < Position::Manager || pos > Position::Batter) return {};
  // The names have consecutive string ids in the order of the enum: the manager's is 941109, the
  // next position's 941110.
  return GetString(941109 + ToInt(pos) - ToInt(Position::Manager));
}

std::string GetStatDesc(const Ptr<StaffBase>& staff) {
  return staff ? Manage::Utility::GetStatDesc(staff->addStatus) : "";
}

std::string GetTeamEffDesc(const Ptr<StaffBase>& staff) {
  std::string effect = GetTeamEffDesc_Upgrade(staff);
  // A null card also ends here, because its effect text is empty; `staff` can therefore be
  // dereferenced below.
  if (effect.empty()) return {};
  std::string club =
      Manage::Utility::GetTeamName(staff->teamNo(), UnitEnum::Language::English, UnitEnum::Length::Short);
  return Format(GetString(941034), club) + "\n" + effect;
}

std::string GetTeamEffDesc_Upgrade(const Ptr<StaffBase>& staff) {
  if (!staff || staff->teamEffectType() == TeamEffectType::None || !IsDefined(staff->teamEffectType())) return {};
  // The value is held in millionths of a percent: 5,000,000 is shown as "+5%".
  return Format("{0} +{1:0.##}%", GetString(staff->teamEffectNameID()),
                static_cast<float>(staff->teamEffectVal() / 1'000'000));
}

Ptr<StaffBase> GetTeamEffStaff(TeamEffectType type, int teamNo) {
  Ptr<StaffBase> best;
  for (const Ptr<StaffBase>& staff : StaffManager::Inst().GetStaffs()) {
    if (!staff->IsIncludeToRoster() || staff->teamNo() != teamNo || staff->teamEffectType() != type) continue;
    // Only a strictly stronger effect replaces the best one, so of two equal ones the card that
    // arrived first wins. The result is null if nobody qualifies.
    if (!best || staff->teamEffectVal() > best->teamEffectVal()) best = staff;
  }
  return best;
}

}  // namespace Staff::StaffUtility
