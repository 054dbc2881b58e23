#include "crafting/myplayer/growth/MyPlayerGrowAddUI.h"

#include "app/sound/AppSound.h"
#include "app/text/TextUtility.h"
#include "economy/items/ItemTBL.h"
#include "economy/items/ItemUtility.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/Button.h"
#include "engine/ui/ScrollView.h"
#include "engine/ui/TextInput.h"
#include "engine/ui/WrapContent.h"
#include "ui/boxes/MessageUI.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("Legend/MyPlayer/MyPlayerGrowAddItemUI", MyPlayerGrowAddItemUI)
COMPONENT(MyPlayerGrowAddUI)

void MyPlayerGrowAddItemUI::Describe(Fields& f) {
  FIELDS(texture_Icon, label_Name, label_Owned, go_Count, select, input_Count, btn_Left, btn_Right);
  METHOD(OnClickRight);
  METHOD(OnClickLeft);
  METHOD(OnSummitItemCountInput);
  METHOD(OnClickItem);
}

void MyPlayerGrowAddItemUI::Apply(const ItemDatas& choice, bool isPoint, bool isSelected) {
  count = choice.itemCount;
  owned = choice.itemData->nStackCount;
  UIUtil::SetTexture(texture_Icon, Manage::Utility::GetItemIcon(choice.itemData->nItemID));
  const ItemTBLData* item = Manage::Utility::GetItemData(choice.itemData->nItemID);
  UIUtil::SetLabel(label_Name, item ? item->GetItemName() : "");
  UIUtil::SetLabel(label_Owned, Format("x{0:n0}", owned));
  UIUtil::SetActive(go_Count, isPoint);
  UIUtil::SetActive(select, isSelected);
  input_Count->SetQuietly(std::to_string(count));
  btn_Left->SetEnabled(count > 0);
  btn_Right->SetEnabled(count < owned);
}

void MyPlayerGrowAddItemUI::OnSummitItemCountInput() {
  constexpr StringId kTooMany{940685};
  int typed = TryParseInt(input_Count->value()).value_or(0);
  if (typed > owned) MessageUI::Active(kTooMany);
  Change(typed);
}

void MyPlayerGrowAddItemUI::Change(int newCount) { onChange(std::clamp(newCount, 0, owned)); }

void MyPlayerGrowAddUI::Describe(Fields& f) { FIELDS(uiScrollView, uiWrapContent, label_Desc, label_EmptyDesc); }

void MyPlayerGrowAddUI::Init() { uiWrapContent->onFill = {this, &MyPlayerGrowAddUI::FillRow}; }

void MyPlayerGrowAddUI::Apply(bool isPoint_, bool isPitcher, const std::vector<Ptr<ItemData>>& items) {
  constexpr StringId kToUse{940622}, kChoosePosition{940624}, kChoosePitch{940625};
  constexpr StringId kNoPoints{940645}, kNoPitches{940646}, kNoPositions{940647};
  isPoint = isPoint_;
  choices.clear();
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
  item->onChange = {this, [this, index](int count) { Choose(index, count); }};
  item->onClickSelectItem = {this, [this, index] {
                               AppSound::PlayUISound(UIEffectSound::MenuSelect);
                               Choose(index, At(choices, index).itemCount > 0 ? 0 : 1);
                             }};
}

void MyPlayerGrowAddUI::Choose(int index, int count) {
  // He learns one thing at a time.
  if (!isPoint) {
    for (ItemDatas& choice : choices) choice.itemCount = 0;
  }
  At(choices, index).itemCount = count;
  uiWrapContent->Refill();
  onClickSelect();
}
