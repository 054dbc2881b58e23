#pragma once

#include "ui/base/UIBase.h"

class GameObjectPool;
class Grid;
class Label;
class ScrollView;

/// Lists what a view will earn, and asks whether to watch it.
class ADRewardBoxUI : public UIBase {
 public:
  static Ref<ADRewardBoxUI> Open(int itemUID, Callback<> onClickAD);
};
