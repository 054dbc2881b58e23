#include "team/staff/StaffUtility.h"

#include "app/text/TextUtility.h"
#include "cards/utility/StatUtility.h"
#include "cards/utility/TeamUtility.h"
#include "team/staff/StaffBase.h"

namespace Staff::StaffUtility {

using Manage::Utility::GetString;

std::string GetPosition(Position pos) {
  if (pos < Position::Manager || pos > Position::Batter) return {};
  return GetString(941109 + ToInt(pos) - ToInt(Position::Manager));
}

std::string GetStatDesc(const Ptr<StaffBase>& staff) {
  return staff ? Manage::Utility::GetStatDesc(staff->addStatus) : "";
}

std::string GetTeamEffDesc(const Ptr<StaffBase>& staff) {
  if (!staff || staff->teamEffectType() == TeamEffectType::None || !IsDefined(staff->teamEffectType())) return {};
  std::string club =
      Manage::Utility::GetTeamName(staff->teamNo(), UnitEnum::Language::English, UnitEnum::Length::Short);
  return Format("{0}\n{1} +{2:0.##}%", Format(GetString(941034), club), GetString(staff->teamEffectNameID()),
                static_cast<float>(staff->teamEffectVal() / 1'000'000));
}

}  // namespace Staff::StaffUtility
