#pragma once

#include "modes/season/awards/AwardTypes.h"
#include "modes/season/awards/PlayerPoint.h"
#include "ui/screens/UIBase.h"

class CardUI;
class Label;
class Picture;
class RewardRowUI;
class Sprite;

/// One place on the podium of an award, with the card of the player who holds it.
class AwardCardInfoUI : public Component {
 public:
  void Describe(Fields& f) override;
  /// Without a player, this place on the podium stays empty.
  void Apply(int rank, const Ptr<Season::PlayerPoint>& info);

 private:
  Ref<Sprite> sprite_RankBG;
  Ref<Label> label_Rank, label_TeamName, label_Point;
  Ref<CardUI> card;
};

/// The race for one award: its podium, the user's best place, and the prize.
class SeasonResultPlayerAwardPageUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void ApplyResult(Season::PlayerAwardType type);

 private:
  void SetAwardRankList(Season::PlayerAwardType type);
  void SetUserPlayerBestRank(Season::PlayerAwardType type);
  void SetRewardInfo(Season::PlayerAwardType type);

  std::vector<Ref<AwardCardInfoUI>> uiAwardCardInfo;
  Ref<Label> label_MyPlayerBestRank;
  Ref<RewardRowUI> uxRewardItem, uiRewardGold;
};
