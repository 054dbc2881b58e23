#pragma once

#include "ui/screens/UIBase.h"

class WrapContent;

/// The cards that can be made during the monster event, and how much of each recipe the user has filled.
class MonsterMainSceneUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Init() override;
  void Apply();

  /// Gets the number of the event and the id of the card.
  Callback<int, int> onClickMonsterCard;

 private:
  void Fill(Object& cell, int place, int index);

  Ref<WrapContent> grid;
};
