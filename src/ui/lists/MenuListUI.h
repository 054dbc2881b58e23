#pragma once

#include "ui/screens/UIBase.h"

class GameObjectPool;
class TouchArea;
class Widget;

namespace Unit {

/// A button from which `count` entries slide out; the screen fills them through `Get`. A touch elsewhere and the back
/// key close it.
class MenuListUI : public UIBase {
 public:
  NESTED_ENUM(Direction, int, Up, Down, Left, Right)
  NESTED_ENUM(SoundType, int, None, OK, MenuSelect)

  void Describe(Fields& f) override;
  void Clear() override;

  /// Makes the entries; the menu is then closed.
  void Apply();
  void Refresh();
  void ClearItem();
  Ref<Object> Get(int idx) const { return AtOrEmpty(mList, idx); }
  template <class T>
  Ref<T> Get(int idx) const {
    return Get(idx) ? Get(idx)->Get<T>() : Ref<T>();
  }

  // Opening and closing do nothing while the entries are sliding.
  void OnOpenMenu();
  void OnCloseMenu();
  void SetEnable(bool bEnable);

  bool isOpened() const { return isOpened_; }
  bool isPlaying() const { return isPlaying_; }
  /// The object that takes the clicks on the menu's button; the entries are its children.
  Ref<Object> goList() const;
  Ref<Object> goBack() const;

  int count = 0;
  Event onOpenStart, onOpenFinish, onCloseStart, onCloseFinish;

 protected:
  void OnCreate() override;
  void OnStart() override;
  void OnUpdate() override;
  /// If the menu is hidden during a slide, it is closed when it is shown again.
  void OnDisable() override;

 private:
  void OnClickMenu();
  void OnClickSound();
  void Slide(bool out);
  Routine EndSlide(bool out);
  void OnFinishForward();
  void OnFinishReverse();
  bool IsClick(const Ref<Object>& hoveredObject) const;
  Vec3 Target(int index) const;

  Ref<Object> prefab, parent;
  int cellWidth = 200, cellHeight = 200, itemWidth = 100, itemHeight = 100;
  float duration = 0.1f;
  Direction listDir = Direction::Up;
  SoundType soundType = SoundType::None;
  Ref<GameObjectPool> goPool;
  Ref<TouchArea> wgList;
  Ref<Widget> wgBack;
  std::vector<Ref<Object>> mList;
  bool isOpened_ = false, isPlaying_ = false;
  /// While this exists, the back key closes the menu.
  std::optional<Tracked> backKey_;
};

}  // namespace Unit
