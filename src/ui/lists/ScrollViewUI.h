#pragma once

#include "engine/ui/Grid.h"
#include "ui/screens/UIBase.h"

class GameObjectPool;
class ScrollView;
class WrapContent;

namespace Unit {

/// A scrolling list of pooled rows. For a short list, call `AddItem` for each row. For a long one, set `onWrapUpdate`
/// and call `SetWrapContents`; it then has only the rows that cover the view.
class ScrollViewUI : public UIBase {
 public:
  void Describe(Fields& f) override;

  Ref<ScrollView> scrollView() const { return uiScrollView; }
  Ref<Grid> grid() const { return uiGrid; }
  Ref<WrapContent> wrapContents() const { return uiWrapContents; }
  Ref<Object> prefab() const { return listItemPrefab; }
  Ref<Object> gridObject() const { return uiGrid ? Ref<Object>(uiGrid->object()) : nullptr; }
  /// The parent of the rows.
  Ref<Object> transRoot() const { return gridObject(); }
  const std::vector<Ref<Object>>& list() const { return mList; }
  int Count() const { return ::Count(mList); }

  /// Only the first call counts.
  void MakeGameObjectPool(int initCnt, int stepCnt);
  Ref<Object> AddItem();
  template <class T>
  Ref<T> AddItem() {
    Ref<Object> item = AddItem();
    return item ? item->Get<T>() : Ref<T>();
  }
  // These count in the order of the grid's children.
  Ref<Object> FindItem(int idx) const;
  template <class T>
  Ref<T> FindItem(int idx) const {
    Ref<Object> item = FindItem(idx);
    return item ? item->Get<T>() : Ref<T>();
  }
  /// The rows in use.
  template <class T>
  std::vector<Ref<T>> ShownItems() const {
    std::vector<Ref<T>> rows;
    for (const Ref<Object>& item : mList) {
      if (Ref<T> row = item && item->activeSelf() ? item->Get<T>() : Ref<T>()) rows.push_back(row);
    }
    return rows;
  }
  void RemoveItem(int idx) { DestroyItem(FindItem(idx)); }
  void RemoveItem(const Ref<Component>& component);
  void RemoveAll();

  void ResetPosition();
  /// Scrolls back to the side of the content that shows at first (`ScrollView::contentPivot`).
  void ResetPos();
  void Reposition();
  void ConstrainWithinPanel();
  void UpdatePosition();
  void SetDragAmount(float x, float y);
  void SortingGrid(GridSorting sort);
  /// With `bDragFit` the list can't be dragged while all rows fit.
  void SortingScroll(bool bDragFit, Pivot pivotType);
  /// Centres a horizontal list that is shorter than its view.
  void SortCenterPivot(Pivot pivotType);

  /// Makes it a list of that many entries, and fills the rows in view.
  void SetWrapContents(int length);
  // Despite their names, these only refill the rows, which are always in the order of their entries.
  void SortBasedOnScrollMovement();
  void SortAlphabetically() { SortBasedOnScrollMovement(); }

  Ref<GameObjectPool> goPool;
  /// Called with a row, its place among the rows, and the index of the entry that it has to show.
  Callback<Object&, int, int> onWrapUpdate;
  /// Called when a row shows the last entry, so that the screen can request the next page.
  Callback<> onWrapFinish;
  /// Despite its name, the index of the last entry.
  int wrapLength = 0;
  bool isEnableReset = true;

 protected:
  void OnEnable() override;

 private:
  void DestroyItem(const Ref<Object>& item);

  Ref<ScrollView> uiScrollView;
  Ref<Grid> uiGrid;
  Ref<WrapContent> uiWrapContents;
  Ref<Object> listItemPrefab;
  std::vector<Ref<Object>> mList;
};

}  // namespace Unit
