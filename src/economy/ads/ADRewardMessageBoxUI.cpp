#include "economy/ads/ADRewardMessageBoxUI.h"

#include "app/helpers/GameObjectPool.h"
#include "economy/items/MultiRewardItem.h"
#include "economy/items/widgets/SingleRewardItem.h"
#include "engine/scene/FieldList.h"
#include "ui/screens/MainUI.h"

TEMPLATE("BoxUI/Advertisement/ADRewardMessageBoxUI", ADRewardMessageBoxUI)

Ref<ADRewardMessageBoxUI> ADRewardMessageBoxUI::Open(bool isSingle, const std::vector<ADRewardItemData>& rewards) {
  auto box =
      MainUI::ActiveUI<ADRewardMessageBoxUI>(UI::ADRewardMessageBoxUI, "BoxUI/Advertisement/ADRewardMessageBoxUI");
  if (box) box->Apply(isSingle, rewards);
  return box;
}

void ADRewardMessageBoxUI::Describe(Fields& f) {
  PopupUI::Describe(f);
  FIELDS(grid_Single, grid_List, singleRow, listRow);
}

void ADRewardMessageBoxUI::Init() {
  if (!singlePool) singlePool = GameObjectPool::MakeComponent(Object::Create("SinglePool", object()), singleRow, 1, 1);
  if (!listPool) listPool = GameObjectPool::MakeComponent(Object::Create("ListPool", object()), listRow, 4, 1);
}

void ADRewardMessageBoxUI::Apply(bool isSingle, const std::vector<ADRewardItemData>& rewards) {
  singlePool->Remove(grid_Single);
  listPool->Remove(grid_List);
  for (const ADRewardItemData& reward : rewards) {
    isSingle ? singlePool->AddChild(grid_Single)->Get<SingleRewardItem>()->Apply(reward)
             : listPool->AddChild(grid_List)->Get<MultiRewardItem>()->Apply(reward);
  }
}
