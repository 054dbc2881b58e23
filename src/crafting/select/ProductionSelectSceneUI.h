#pragma once

#include "ui/screens/UIBase.h"

/// The three kinds of cards that can be made, side by side.
class ProductionSelectSceneUI : public UIBase {
 public:
  void Describe(Fields& f) override;

  Callback<> onClickLegend, onClickNewCard, onClickMyPlayer;
};
