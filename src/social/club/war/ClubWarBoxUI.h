#pragma once

#include "ui/screens/UIBase.h"

class ClubBoxBaseFrameUI;
class ClubWarClubRankInfoUI;
class ClubWarContributionInfoUI;
class ClubWarRewardInfoUI;
class Label;
class Toggle;

/// Shows the standing of a club war that is going on, or the result of one that is over. In a club war, the members of
/// each club earn points for their club with their matches.
class ClubWarBoxUI : public UIBase {
 public:
  NESTED_ENUM(Type, int, None, ClubRank, ContributionRank, RewardInfo)

  /// If the box is open already, it stays on its page.
  static Ref<ClubWarBoxUI> Open();
  static void Close();

  void Describe(Fields& f) override;
  void Init() override;
  bool Shuts() override;
  void OnClose() { Close(); }

 protected:
  void OnUpdate() override;

 private:
  void Apply(Type tab);
  void OnChangeTab(Type tab);
  void OnTab(Type tab);
  void OnClubRanking() { OnTab(Type::ClubRank); }
  void OnContributionRanking() { OnTab(Type::ContributionRank); }
  void OnRewardInfo() { OnTab(Type::RewardInfo); }
  /// Switches between the ranking of the clubs and that of the members, once the war is over.
  void OnNextStep();

  Ref<ClubBoxBaseFrameUI> uiFrame;
  Ref<ClubWarClubRankInfoUI> uiClubRankInfo;
  Ref<ClubWarContributionInfoUI> uiContributionInfo;
  Ref<ClubWarRewardInfoUI> uiRewardInfoUI;
  Ref<Object> go_MainGroup, go_ResultGroup;
  std::vector<Ref<Toggle>> toggle;
  Ref<Label> label_RemainTime, label_NextStep;
  Type currTab = Type::None;
  bool isOpenedClubWar = false;
};
