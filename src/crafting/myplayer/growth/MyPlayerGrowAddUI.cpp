/*
 * Lists stacks of items and records how many of each the user wants to use. `choices` pairs each
 * stack with a chosen number; a tap on a row and its number field both end in Choose, which
 * changes that list, refills the rows and notifies the owner. The owner then reads the outcome
 * with GetChoiceItemDatas. Init must run before Apply, because it sets the function that fills the
 * rows.
 */
#include "crafting/myplayer/growth/MyPlayerGrowAddUI.h"

#include "app/sound/AppSound.h"
#include "app/text/TextUtility.h"
#include "cards/utility/ItemUtility.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/ScrollView.h"
#include "engine/ui/WrapContent.h"
#include "ui/boxes/MessageUI.h"
#include "ui/controls/CountUI.h"
#include "ui/screens/UIUtil.h"
#include "user/items/ItemTBL.h"

TEMPLATE("Legend/MyPlayer/MyPlayerGrowAddItemUI", MyPlayerGrowAddItemUI)
COMPONENT(MyPlayerGrowAddUI)

void MyPlayerGrowAddItemUI::Describe(Fields& f) {
  FIELDS(texture_Icon, label_Name, label_Owned, select, input_Count);
  METHOD(OnClickItem);
}

void MyPlayerGrowAddItemUI::Apply(const ItemDatas& choice, bool isPoint, bool isSelected) {
  owned = choice.itemData->nStackCount;
  UIUtil::SetTexture(texture_Icon, Manage::Utility::GetItemIcon(choice.itemData->nItemID));
  const ItemTBLData* item = Manage::Utility::GetItemData(choice.itemData->nItemID);
  UIUtil::SetLabel(label_Name, item ? item->GetItemName() : "");
  UIUtil::SetLabel(label_Owned, Format("x{0:n0}", owned));
  UIUtil::SetActive(select, isSelected);
  input_Count->onAsk = {this, &MyPlayerGrowAddItemUI::OnAskCount};
  input_Count->SetActive(isPoint);
  input_Count->Show(choice.itemCount, owned);
}

void MyPlayerGrowAddItemUI::OnAskCount(int count) {
  constexpr StringId kTooMany{940685};
  // A number above the stack is reported and then cut down to it: with 5 owned, asking for 8 shows
  // the message and passes on 5.
  if (count > owned) MessageUI::Active(kTooMany);
  onChange(std::min(count, owned));
}

void MyPlayerGrowAddUI::Describe(Fields& f) { FIELDS(uiScrollView, uiWrapContent, label_Desc, label_EmptyDesc); }

void MyPlayerGrowAddUI::Init() { uiWrapContent->onFill = {this, &MyPlayerGrowAddUI::FillRow}; }

void MyPlayerGrowAddUI::Apply(bool isPoint_, bool isPitcher, const std::vector<Ptr<ItemData>>& items) {
  constexpr StringId kToUse{940622}, kChoosePosition{940624}, kChoosePitch{940625};
  constexpr StringId kNoPoints{940645}, kNoPitches{940646}, kNoPositions{940647};
  isPoint = isPoint_;
  choices.clear();
  // Each Apply starts with nothing chosen, so numbers from an earlier listing are not carried
  // over.
  for (const Ptr<ItemData>& item : items) choices.push_back({item, 0});
  UIUtil::SetLabel(label_Desc, isPoint ? kToUse : isPitcher ? kChoosePitch : kChoosePosition);
  UIUtil::SetLabel(label_EmptyDesc, isPoint ? kNoPoints : isPitcher ? kNoPitches : kNoPositions);
  UIUtil::SetActive(label_EmptyDesc, items.empty());
  uiWrapContent->SetCount(Count(choices));
  uiScrollView->ResetPosition();
}

std::vector<ItemDatas> MyPlayerGrowAddUI::GetChoiceItemDatas() const {
  std::vector<ItemDatas> chosen;
  std::ranges::copy_if(choices, std::back_inserter(chosen),
                       [](const ItemDatas& choice) { return choice.itemCount > 0; });
  return chosen;
}

void MyPlayerGrowAddUI::FillRow(Object& row, int, int index) {
  const ItemDatas& choice = At(choices, index);
  Ref<MyPlayerGrowAddItemUI> item = row.Get<MyPlayerGrowAddItemUI>();
  item->Apply(choice, isPoint, choice.itemCount > 0);
  // Both callbacks capture the index, so they have to be set again whenever the row is filled for
  // another stack.
  item->onChange = {this, [this, index](int count) { Choose(index, count); }};
  item->onClickSelectItem = {this, [this, index] {
                               AppSound::PlayUISound(UIEffectSound::MenuSelect);
                               // A tap works as a switch: a stack with 3 chosen goes to 0, and one
                               // with 0 goes to 1. The number is read at the time of the tap, not
                               // when the row was filled.
                               Choose(index, At(choices, index).itemCount > 0 ? 0 : 1);
                             }};
}

void MyPlayerGrowAddUI::Choose(int index, int count) {
  // Lessons are items that teach a pitch or a position. Only one can be used at a time.
  if (!isPoint) {
    for (ItemDatas& choice : choices) choice.itemCount = 0;
  }
  At(choices, index).itemCount = count;
  // All rows are refilled, not just the tapped one, because choosing a lesson may have cleared
  // another row.
  uiWrapContent->Refill();
  onClickSelect();
}
