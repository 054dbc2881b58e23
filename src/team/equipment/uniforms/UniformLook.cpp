/*
 * Puts together the icon, buff text and name of a uniform: from the buff table for an item, and
 * from the user's team for the club's own.
 */
#include "team/equipment/uniforms/UniformLook.h"

#include "app/text/TextUtility.h"
#include "cards/equipment/ManageUniformSpecTBL.h"
#include "cards/utility/ItemUtility.h"
#include "league/tables/TeamListTBL.h"
#include "user/UserBase.h"
#include "user/items/ItemData.h"

using namespace Manage::Utility;

UniformLook UniformLook::Of(const ItemData& item) {
  constexpr int kCondition = 929010, kAllStats = 929146;
  const UniformBuffData* spec = ManageUniformSpecTBL::GetBuffInfo(item.nItemEffValue);
  if (!spec) return {};
  // The same value goes into one of two texts, depending on whether the buff is for condition or
  // for all stats.
  return {.icon = GetItemIcon(item.nItemID),
          .buff = GetStringFormat(spec->isCondition() ? kCondition : kAllStats, spec->Value),
          .name = spec->GetName()};
}

UniformLook UniformLook::OfClub(StringId name) {
  constexpr int kNoBuff = 929086;
  const TeamListData* club = TeamListTBL::Find(UserBase::Inst().TeamID());
  // If the team isn't in the table, only the icon is missing; the texts don't depend on it.
  return {.icon = club ? GetItemIcon(club->teamUniformIcon) : nullptr,
          .buff = GetString(kNoBuff),
          .name = Text(name).str()};
}
