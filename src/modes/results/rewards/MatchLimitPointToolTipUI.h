#pragma once

#include "modes/results/rewards/HeldToolTipUI.h"

class GameObjectPool;
class Grid;
class Label;
class Sprite;
struct MyPlayerPlaypointData;

/// One row of the tool tip: something that a player does, such as a home run, and the most play points that it gives.
class MatchLimitMaxPointItemUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Apply(const MyPlayerPlaypointData* data);

 private:
  Ref<Label> label_Record, label_MaxPoint;
};

/// A tool tip that lists how many play points a user-created player can earn in a match, which depends on the mode and
/// its level. Such points pay for his growth.
class MatchLimitPointToolTipUI : public HeldToolTipUI {
 public:
  void Describe(Fields& f) override;
  void Init() override;
  void Apply(int modeType, int level, bool isShown);

 private:
  void FitBackgrounds(int rowCount);

  Ref<Sprite> sprite_YelloBg, sprite_GrayBg, sprite_ShadowBg, sprite_LabelBg;
  Ref<Grid> grid;
  Ref<Object> goTemplate;
  Ref<GameObjectPool> goPool;
};
