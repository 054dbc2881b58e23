#pragma once

#include "match/modules/results/GameReward.h"
#include "ui/screens/UIBase.h"

class Button;
class GameObjectPool;
class Grid;
class Label;
class ProgressBar;
class ScrollView;
class Sprite;
struct PlayerData;

/// A card that has earned experience, with a button that reports its unique id.
class MatchPlayerGrowthListItemUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Apply(const Match::GameReward::EXP& exp, Callback<int> onClick);
  void OnClickGrow();

 private:
  void SetPlayerInfo(const Match::GameReward::EXP& exp, const PlayerData& player);
  void SetLevelAndExpProgressBar();

  Ref<Label> label_Year, label_Name, label_Enchant, label_Position, label_Level;
  Ref<Sprite> sprite_Year, sprite_Encahnt;
  Ref<ProgressBar> progressBar_ExpBefore, progressBar_ExpAfter;
  Ref<Button> button_Grow;
  Callback<int> onClickGrow;
  int uniqueID = 0;
};

/// The cards that have earned experience in a match.
class MatchPlayerGrowthListUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Init() override;
  /// An empty list changes nothing.
  void Apply(std::vector<Match::GameReward::EXP> lst, const Callback<int>& onClick);

 private:
  Ref<ScrollView> sv;
  Ref<Grid> grid;
  Ref<Object> goTemplate;
  Ref<GameObjectPool> goPool;
};
