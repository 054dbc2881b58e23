/*
 * Fills a scroll list with growth steps and keeps at most one of them selected. New steps set the
 * row count, `FillRow` binds a step to each row it is given, and a click changes the selection,
 * refills the rows and then calls the owner's `onclickSelect`.
 */
#include "cards/myplayer/MyPlayerGrowPlayerStatUI.h"

#include "app/sound/AppSound.h"
#include "cards/myplayer/MyPlayerGrowBarUI.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/ScrollView.h"
#include "engine/ui/WrapContent.h"

COMPONENT(MyPlayerGrowPlayerStatUI)

MyPlayerGrowPlayerStatUI::MyPlayerGrowPlayerStatUI() = default;
MyPlayerGrowPlayerStatUI::~MyPlayerGrowPlayerStatUI() = default;

void MyPlayerGrowPlayerStatUI::Describe(Fields& f) { FIELDS(uiScrollView, uiWrapContent); }

void MyPlayerGrowPlayerStatUI::Init() { uiWrapContent->onFill = {this, &MyPlayerGrowPlayerStatUI::FillRow}; }

void MyPlayerGrowPlayerStatUI::Apply(std::vector<GrowthStep> newSteps) {
  selection = nullptr;
  Refresh(std::move(newSteps));
  uiScrollView->ResetPosition();
}

void MyPlayerGrowPlayerStatUI::Refresh(std::vector<GrowthStep> newSteps) {
  steps = std::move(newSteps);
  uiWrapContent->SetCount(Count(steps));
}

const GrowthStep* MyPlayerGrowPlayerStatUI::selected() const {
  // The selection is a copy from the time of the click. Looking it up again yields the values of
  // the latest `Refresh`, or null if the step has left the list.
  return selection ? FindIf(steps, [&](const GrowthStep& step) { return step.IsSame(*selection); }) : nullptr;
}

void MyPlayerGrowPlayerStatUI::FillRow(Object& row, int, int index) {
  const GrowthStep& step = At(steps, index);
  Ref<MyPlayerGrowBarUI> bar = row.Get<MyPlayerGrowBarUI>();
  bar->Apply(step, selection && selection->IsSame(step));
  // The step is captured by value because `steps` may be replaced before the click.
  bar->onclickSelect = {this, [this, step] {
                          AppSound::PlayUISound(UIEffectSound::MenuSelect);
                          bool wasSelected = selection && selection->IsSame(step);
                          // A second click on the selected row clears the selection.
                          selection = wasSelected ? nullptr : std::make_unique<GrowthStep>(step);
                          uiWrapContent->Refill();
                          onclickSelect();
                        }};
}
