/*
 * Keeps a page number within its range and reports each turn by button to the callback.
 */
#include "ui/controls/CommonPageUI.h"

#include "engine/scene/FieldList.h"
#include "engine/ui/Button.h"

COMPONENT(CommonPageUI)

void CommonPageUI::Describe(Fields& f) {
  FIELDS(Nextbtn, Prevbtn);
  METHOD(OnNext);
  METHOD(OnBack);
}

void CommonPageUI::Init(int minindex, int maxindex, Callback<int> onclick) {
  minIndex = minindex;
  MaxIndex = maxindex;
  Onclick = std::move(onclick);
}

void CommonPageUI::SetPage(int index) {
  // In a range from 0 to 2, 5 becomes 2 and -1 becomes 0. If the maximum lies below the minimum,
  // the minimum wins.
  CurrentIndex = std::max(minIndex, std::min(index, MaxIndex));
  CheckBtnState();
}

void CommonPageUI::CheckBtnState() {
  if (Prevbtn) Prevbtn->SetEnabled(CurrentIndex > minIndex);
  if (Nextbtn) Nextbtn->SetEnabled(CurrentIndex < MaxIndex);
}

void CommonPageUI::OnNext() {
  if (CurrentIndex < MaxIndex) Turn(1);
}

void CommonPageUI::OnBack() {
  if (CurrentIndex > minIndex) Turn(-1);
}

void CommonPageUI::Turn(int step) {
  Onclick(CurrentIndex += step);
  // This comes after the callback, which may have changed the page or the range.
  CheckBtnState();
}
