/*
 * Shows which lessons, and how many, the step to the next grade takes, and hands the caller's
 * callback to the popup; it does not check whether the user owns enough of them, so the caller
 * must do that before Open.
 */
#include "crafting/myplayer/growth/MyPlayerGrowPositionBoxUI.h"

#include "app/text/TextUtility.h"
#include "cards/utility/ItemUtility.h"
#include "cards/utility/PlayerUtility.h"
#include "crafting/myplayer/growth/MyPlayerGrowSubStatUI.h"
#include "engine/scene/FieldList.h"
#include "ui/screens/MainUI.h"
#include "ui/screens/UIUtil.h"
#include "user/items/ItemTBL.h"

TEMPLATE("Legend/MyPlayer/MyPlayerGrowPositionBoxUI", MyPlayerGrowPositionBoxUI)

void MyPlayerGrowPositionBoxUI::Open(const PositionStep& step, Callback<> onClickOK) {
  auto box = MainUI::ActiveUI<MyPlayerGrowPositionBoxUI>(UI::MyPlayerGrowPositionBoxUI,
                                                         "Legend/MyPlayer/MyPlayerGrowPositionBoxUI");
  // If the popup cannot be shown, the callback is dropped and nothing is asked.
  if (!box) return;
  box->Apply(step);
  box->onOk = std::move(onClickOK);
}

void MyPlayerGrowPositionBoxUI::Describe(Fields& f) {
  PopupUI::Describe(f);
  FIELDS(texture_Icon, label_ItemName, label_ItemCount, label_Desc);
  METHOD(OnOk);
}

void MyPlayerGrowPositionBoxUI::Apply(const PositionStep& step) {
  using namespace Manage::Utility;
  constexpr int kAskToRaise = 940638;
  const ItemTBLData* item = GetItemData(step.itemId);
  UIUtil::SetTexture(texture_Icon, GetItemIcon(step.itemId));
  // An item without table data gets an empty name; its icon and count are set all the same.
  UIUtil::SetLabel(label_ItemName, item ? item->GetItemName() : "");
  UIUtil::SetLabel(label_ItemCount, Format("x{0:n0}", step.itemCount));
  UIUtil::SetLabel(label_Desc, GetStringFormat(kAskToRaise, GetPositionName(step.position), step.nextRank));
}
