#include "team/recruit/pieces/PlayerPieceUtility.h"

#include "app/text/TextUtility.h"
#include "cards/utility/ItemUtility.h"
#include "engine/draw/Texture.h"
#include "ui/screens/UIUtil.h"
#include "user/items/ItemManager.h"

namespace PlayerPieceUtility {

std::string GetItemSpriteName(PieceGrade grade) { return Format("player_piece_{0}", ToInt(grade)); }

void ShowIcon(const Ref<Picture>& picture, PieceGrade grade) {
  UIUtil::SetTexture(picture, Manage::Utility::GetItemIcon(GetItemSpriteName(grade)));
}

StringId GetNameStringID(PieceGrade grade) {
  constexpr int kFirstName = 928040;
  bool isGrade = ToInt(grade) >= 0 && grade < PieceGrade::Max;
  return {isGrade ? kFirstName + ToInt(grade) : 0};
}

std::string OfNeeded(int count, int needed) {
  constexpr int kOf = 928049;
  return needed > 0 ? Manage::Utility::GetStringFormat(kOf, count, needed) : "-";
}

int GetPlayerPieceCount(PieceGrade grade) {
  auto stacks = ItemManager::Inst().GatherItemByEffCategory(ITEM_EFFECT_CATEGORY::PlayerPieceItem);
  const Ptr<ItemData>* stack = FindIf(stacks, [&](const auto& item) { return item->nItemEffValue == ToInt(grade); });
  return stack ? (*stack)->nStackCount : 0;
}

}  // namespace PlayerPieceUtility
