#pragma once

#include "ui/screens/UIBase.h"

class WrapContent;

/// The event's cards and how far the user has come with each.
class MonsterMainSceneUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Init() override;
  void Apply();

  /// The event and the card's id.
  Callback<int, int> onClickMonsterCard;

 private:
  void Fill(Object& cell, int place, int index);

  Ref<WrapContent> grid;
};
