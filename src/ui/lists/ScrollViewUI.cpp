#include "ui/lists/ScrollViewUI.h"

#include "app/helpers/GameObjectPool.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/ScrollView.h"
#include "engine/ui/WrapContent.h"

namespace Unit {

COMPONENT(ScrollViewUI)

void ScrollViewUI::Describe(Fields& f) { FIELDS(uiScrollView, uiGrid, uiWrapContents, listItemPrefab, isEnableReset); }

void ScrollViewUI::OnEnable() {
  if (isEnableReset) ResetPosition();
}

void ScrollViewUI::MakeGameObjectPool(int initCnt, int stepCnt) {
  if (!goPool) goPool = GameObjectPool::MakeComponent(object(), listItemPrefab, initCnt, stepCnt);
}

Ref<Object> ScrollViewUI::AddItem() {
  if (!uiGrid || !listItemPrefab) return {};
  MakeGameObjectPool(10, 5);
  Ref<Object> item = goPool->AddChild(transRoot());
  if (item) mList.push_back(item);
  return item;
}

Ref<Object> ScrollViewUI::FindItem(int idx) const {
  return uiGrid ? AtOrEmpty(uiGrid->object().children(), idx) : nullptr;
}

void ScrollViewUI::RemoveItem(const Ref<Component>& component) {
  if (component && uiGrid && component->object().parent() == transRoot()) DestroyItem(component->object());
}

void ScrollViewUI::RemoveAll() {
  if (!uiGrid) return;
  // Unwrap the list first, or it would refill itself with rows.
  if (uiWrapContents) uiWrapContents->Unwrap();
  wrapLength = 0;
  for (const Ref<Object>& item : uiGrid->object().childList()) DestroyItem(item);
}

void ScrollViewUI::DestroyItem(const Ref<Object>& item) {
  if (!item) return;
  std::erase(mList, item);
  MakeGameObjectPool(0, 5);
  goPool->Delete(item);
}

void ScrollViewUI::ResetPosition() {
  if (uiScrollView) uiScrollView->ResetPosition();
}

void ScrollViewUI::ResetPos() {
  if (uiScrollView) uiScrollView->ScrollView::ResetPosition();
}

void ScrollViewUI::Reposition() {
  if (uiGrid) uiGrid->Reposition();
}

void ScrollViewUI::ConstrainWithinPanel() {
  if (uiScrollView) uiScrollView->RestrictWithinBounds(true);
}

void ScrollViewUI::UpdatePosition() {
  if (uiScrollView) uiScrollView->Reposition();
}

void ScrollViewUI::SetDragAmount(float x, float y) {
  if (uiScrollView) uiScrollView->SetDragAmount(x, y);
}

void ScrollViewUI::SortingGrid(GridSorting sort) {
  if (uiGrid) uiGrid->sorting = sort;
}

void ScrollViewUI::SortingScroll(bool bDragFit, Pivot pivotType) {
  if (!uiScrollView) return;
  uiScrollView->disableDragIfFits = bDragFit;
  uiScrollView->contentPivot = pivotType;
  ResetPosition();
}

void ScrollViewUI::SortCenterPivot(Pivot pivotType) {
  if (!uiScrollView || !uiGrid) return;
  float length = static_cast<float>(Count()) * std::trunc(uiGrid->cellWidth + uiGrid->object().box.gap);
  bool fits = length < uiScrollView->viewSize().x;
  SortingScroll(fits, fits ? Pivot::Center : pivotType);
}

void ScrollViewUI::SetWrapContents(int length) {
  if (!uiWrapContents) return;
  wrapLength = std::max(0, length - 1);
  uiWrapContents->addRow = {this, [this] { AddItem(); }};
  uiWrapContents->onFill = {this, [this](Object& row, int wrapIndex, int index) {
                              onWrapUpdate(row, wrapIndex, index);
                              if (wrapLength >= 1 && index >= wrapLength) onWrapFinish();
                            }};
  uiWrapContents->SetCount(length);
}

void ScrollViewUI::SortBasedOnScrollMovement() {
  if (uiWrapContents) uiWrapContents->Refill();
}

}  // namespace Unit
