#pragma once

#include "ui/screens/UIBase.h"

class GameObjectPool;
class Grid;
class ScrollView;

namespace Unit {

/// A drop-down box of `count` entries. The screen gets each entry through `Get`, and fills it. A click on the header
/// opens and closes the box.
class ScrollFilterUI : public UIBase {
 public:
  NESTED_ENUM(Sound, int, None, Ok, MenuSelect, Close)

  void Describe(Fields& f) override;
  void Clear() override;

  /// Makes the entries and closes the box.
  void Apply();
  void Refresh();
  template <class T>
  Ref<T> Get(int idx) const {
    Ref<Object> entry = AtOrEmpty(lst, idx);
    return entry ? entry->Get<T>() : Ref<T>();
  }
  bool IsClick(const Ref<Object>& hoveredObj) const;

  void OnClickSound();
  void OnClickFilter() { SetOpened(!isOpened_); }
  void OnOpenFilter() { SetOpened(true); }
  void OnCloseFilter() { SetOpened(false); }
  bool isOpened() const { return isOpened_; }

  Sound sound = Sound::None;
  int count = 0;

 protected:
  void OnCreate() override;
  void OnStart() override;

 private:
  void SetOpened(bool opened);
  void ClearPool();

  Ref<Object> filterBox, prefab, notice;
  Ref<ScrollView> sv;
  Ref<Grid> grid;
  Ref<GameObjectPool> goPool;
  std::vector<Ref<Object>> lst;
  bool isOpened_ = false;
};

}  // namespace Unit
