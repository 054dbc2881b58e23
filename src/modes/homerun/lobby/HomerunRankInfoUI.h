#pragma once

#include "modes/homerun/HomerunRecords.h"
#include "ui/screens/UIBase.h"

class CardUI;
class Label;
class ScrollView;
class Sprite;
class WrapContent;

/// A row of the ranking: one user, and the batter with whom they made their score.
class HomerunRankListItem : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Apply(const Homerun::UserRankInfo& ranker);

 private:
  Ref<Sprite> sprite_RankBG, sprite_TeamIcon, sprite_Mine;
  Ref<Label> label_Rank, label_TeamName, label_PlayerName, label_Value;
  Ref<CardUI> card;
};

/// The week's ranking, in the order that the server has sent.
class HomerunRankInfoUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void ApplyRankInfo(std::vector<Homerun::UserRankInfo> list);

 private:
  Ref<ScrollView> scrollView;
  Ref<WrapContent> grid;
  std::vector<Homerun::UserRankInfo> rankers;
};
