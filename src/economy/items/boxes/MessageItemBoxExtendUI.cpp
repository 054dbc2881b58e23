/*
 * Shows a list of rewards in a plain row or, if it is too long for that, in a scrolling grid.
 * OpenDialog stores the list and the message, and SetItem then draws the list with cells from a
 * pool. Init must have made that pool before SetItem runs.
 */
#include "economy/items/boxes/MessageItemBoxExtendUI.h"

#include "app/helpers/GameObjectPool.h"
#include "economy/items/RewardItemBoxItem.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/Grid.h"
#include "engine/ui/ScrollView.h"
#include "ui/screens/MainUI.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("BoxUI/MessageItemBoxExtend", MessageItemBoxExtendUI)

static constexpr int kRowLength = 5;

Ref<MessageItemBoxExtendUI> MessageItemBoxExtendUI::OpenDialog(std::vector<ItemUnit> lstData,
                                                               const BoxMessage& message) {
  uiBox = MainUI::ActiveUI<MessageItemBoxExtendUI>(UI::MessageItemExtendBox, "BoxUI/MessageItemBoxExtend");
  if (!uiBox) return {};
  // The list has to be in place before SetItem, which reads it from the field.
  uiBox->lstData = std::move(lstData);
  uiBox->Apply(message);
  uiBox->SetItem();
  return uiBox;
}

void MessageItemBoxExtendUI::Describe(Fields& f) {
  ItemBoxUI::Describe(f);
  FIELDS(uiGrid1, uiScrollView, uiGrid2, goItem);
}

void MessageItemBoxExtendUI::Init() {
  // Keeps an existing pool if Init runs again.
  if (!goPool) goPool = GameObjectPool::MakeComponent(object(), goItem, kRowLength, 1);
}

void MessageItemBoxExtendUI::SetItem() {
  // Empties both grids, because the previous list may have used the other one.
  goPool->Remove(uiGrid1->object());
  goPool->Remove(uiGrid2->object());
  // Five rewards still fit in the row of uiGrid1; a sixth moves all of them to uiGrid2 in the
  // scroll view.
  bool scrolls = Count(lstData) > kRowLength;
  UIUtil::SetActive(uiGrid1, !scrolls);
  UIUtil::SetActive(uiScrollView, scrolls);
  for (const ItemUnit& item : lstData) {
    Ref<Object> cell = goPool->AddChild((scrolls ? uiGrid2 : uiGrid1)->object());
    if (Ref<RewardItemBoxItem> reward = cell ? cell->Get<RewardItemBoxItem>() : nullptr) reward->Apply(item);
  }
  // The box is reused, so the view could otherwise still be scrolled to where the last list was
  // left.
  if (scrolls) uiScrollView->ResetPosition();
}
