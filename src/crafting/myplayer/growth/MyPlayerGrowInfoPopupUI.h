#pragma once

#include "ui/boxes/PopupUI.h"
#include "ui/screens/UIBase.h"

class Label;
class MyPlayerBase;
class ScrollView;
class Toggle;
class WrapContent;

/// A row of the popup's table: something that a player can do, and the points for it at each level.
class MyPlayerGrowInfoItemUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Apply(const std::vector<std::string>& cells, bool isEven);

 private:
  std::vector<Ref<Label>> label_Info;
  Ref<Object> sprite_ScoreEvenBg;
};

/// The play points that a player earns for what he does in a match. In the season they depend on its difficulty, in
/// versus matches on the user's class.
class MyPlayerGrowInfoPopupUI : public PopupUI {
 public:
  static void Open(const MyPlayerBase& myPlayerBase);

  void Describe(Fields& f) override;
  void Init() override;

 private:
  NESTED_ENUM(GameType, int, Season = 1, Versus)

  void OnClick_LiveSeason() { Show(GameType::Season); }
  void OnClick_LiveBattle() { Show(GameType::Versus); }
  void Show(GameType type);
  std::vector<std::string> HeadCells() const;

  std::vector<Ref<Toggle>> toggle_Type;
  Ref<Label> label_Point;
  Ref<MyPlayerGrowInfoItemUI> growInfo_Head;
  Ref<ScrollView> uiScrollView;
  Ref<WrapContent> uiWrapContent;
  GameType gameType = GameType::Season;
  std::vector<int> records;
};
