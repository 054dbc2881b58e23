#include "modes/homerun/result/HomerunResultRewardInfoUI.h"

#include "app/text/TextUtility.h"
#include "cards/utility/ItemUtility.h"
#include "engine/scene/FieldList.h"
#include "social/club/ClubUtility.h"
#include "ui/screens/UIUtil.h"
#include "user/items/ClubBuffTBL.h"

COMPONENT(HomerunResultRewardInfoUI)

using namespace Manage::Utility;

static void Show(const Ref<Label>& label, const Ref<Picture>& icon, const std::vector<ItemUnit>& units) {
  constexpr StringId kNone{914031};
  std::string lines;
  for (const ItemUnit& unit : units) {
    if (!unit.isValid()) continue;
    if (lines.empty()) UIUtil::SetTexture(icon, GetItemIcon(unit.itemID));
    lines += (lines.empty() ? "" : "\n") + GetItemName(unit, {.isLineBreak = true});
  }
  UIUtil::SetActive(icon, !lines.empty());
  UIUtil::SetLabel(label, lines.empty() ? GetString(kNone) : lines);
}

/// Adds the bonus of the user's club.
static ItemUnit AdjustBuff(ItemUnit base) {
  base.itemCount += Club::Utility::CalcBuff_Discount(base.itemCount, ClubBuffType::Homerun_RewardGold);
  return base;
}

std::vector<ItemUnit> HomerunResultRewardInfoUI::BonusOf(ItemUnit base, std::vector<ItemUnit> paid) {
  if (auto first = std::ranges::find(paid, base.itemID, &ItemUnit::itemID); first != paid.end())
    first->itemCount -= base.itemCount;
  std::erase_if(paid, [](const ItemUnit& unit) { return !unit.isValid(); });
  return paid;
}

void HomerunResultRewardInfoUI::Describe(Fields& f) {
  FIELDS(label_BaseReward, label_BonusReward, texture_Base, texture_Bonus);
}

void HomerunResultRewardInfoUI::ApplyRewardInfo(ItemUnit base, const std::vector<ItemUnit>& paid) {
  base = AdjustBuff(base);
  Show(label_BaseReward, texture_Base, {base});
  Show(label_BonusReward, texture_Bonus, BonusOf(base, paid));
}
