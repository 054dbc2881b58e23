#include "economy/equipment/uniforms/UniformLook.h"

#include "app/text/TextUtility.h"
#include "cards/tables/TeamListTBL.h"
#include "economy/equipment/ManageUniformSpecTBL.h"
#include "economy/items/ItemData.h"
#include "economy/items/ItemUtility.h"
#include "user/UserBase.h"

using namespace Manage::Utility;

UniformLook UniformLook::Of(const ItemData& item) {
  constexpr int kCondition = 929010, kAllStats = 929146;
  const UniformBuffData* spec = ManageUniformSpecTBL::GetBuffInfo(item.nItemEffValue);
  if (!spec) return {};
  return {.icon = GetItemIcon(item.nItemID),
          .buff = GetStringFormat(spec->isCondition() ? kCondition : kAllStats, spec->Value),
          .name = spec->GetName()};
}

UniformLook UniformLook::OfClub(StringId name) {
  constexpr int kNoBuff = 929086;
  const TeamListData* club = TeamListTBL::Find(UserBase::Inst().TeamID());
  return {.icon = club ? GetItemIcon(club->teamUniformIcon) : nullptr,
          .buff = GetString(kNoBuff),
          .name = Text(name).str()};
}
