/*
 * Shows the strengths available at a position and returns the chosen one. Open copies the current
 * choice into tempTendencyType, clicks on the rows change only that copy, and OnOk passes it to
 * the caller. Until then the player himself is untouched.
 */
#include "crafting/myplayer/creation/MyPlayerTendencyBoxUI.h"

#include "app/sound/AppSound.h"
#include "crafting/myplayer/Cost.h"
#include "crafting/myplayer/tables/MyPlayerPositionTables.h"
#include "engine/scene/FieldList.h"
#include "ui/screens/MainUI.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("Legend/MyPlayer/TendencyItemUI", TendencyItemUI)
TEMPLATE("Legend/MyPlayer/MyPlayerTendencyBoxUI", MyPlayerTendencyBoxUI)

void TendencyItemUI::Describe(Fields& f) {
  FIELDS(label_Title, label_Desc, label_Cost, sprite_Cost, toggle_CheckBox);
  METHOD(OnClickItem);
}

void TendencyItemUI::Apply(const MyPlayerPositionTendencyData& tendency, bool isChosen) {
  tendencyType = tendency.tendencyType;
  UIUtil::SetLabel(label_Title, tendency.stringNum);
  UIUtil::SetLabel(label_Desc, tendency.subStringNum);
  ShowCost(sprite_Cost, label_Cost, tendency.costType, tendency.costValue);
  UIUtil::SetActive(toggle_CheckBox, isChosen);
}

void MyPlayerTendencyBoxUI::Open(int position, int tendencyType, Callback<int> onClickOK) {
  auto box =
      MainUI::ActiveUI<MyPlayerTendencyBoxUI>(UI::MyPlayerTendencyBoxUI, "Legend/MyPlayer/MyPlayerTendencyBoxUI");
  // If no box could be opened, the callback is never called.
  if (!box) return;
  box->position = position;
  box->tempTendencyType = tendencyType;
  box->onClickOK = std::move(onClickOK);
  box->Apply();
}

void MyPlayerTendencyBoxUI::Describe(Fields& f) {
  PopupUI::Describe(f);
  FIELD(rows);
  METHOD(OnOk);
}

void MyPlayerTendencyBoxUI::Apply() {
  auto tendencies = MyPlayerPositionTendencyDataTBL::GetList(position);
  // The number of rows is fixed. With five rows and three strengths, rows 3 and 4 are hidden and
  // skipped, which keeps the index inside the list. Strengths beyond the last row aren't shown.
  for (int i = 0; i < Count(rows); ++i) {
    rows[i]->SetActive(HasIndex(tendencies, i));
    if (!HasIndex(tendencies, i)) continue;
    rows[i]->Apply(*tendencies[i], tendencies[i]->tendencyType == tempTendencyType);
    rows[i]->onClickItem = {this, [this](int tendencyType) {
                              AppSound::PlayUISound(UIEffectSound::MenuSelect);
                              tempTendencyType = tendencyType;
                              // Draws all rows again, so that the mark leaves the old row and
                              // appears on the new one.
                              Apply();
                            }};
  }
}

void MyPlayerTendencyBoxUI::OnOk() {
  PopupUI::OnOk();
  onClickOK(tempTendencyType);
}
