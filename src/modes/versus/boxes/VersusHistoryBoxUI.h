#pragma once

#include "league/PlayType.h"
#include "modes/versus/boxes/VersusModeBoxUI.h"
#include "modes/versus/records/Rankings.h"

class Toggle;
class VersusHistoryRankInfoUI;
class VersusHistoryRankListUI;
class VersusHistoryRewardListUI;

/// The five rankings of a ranked mode, each with the user's own standing and the rewards.
class VersusHistoryBoxUI : public VersusModeBoxUI {
 public:
  static Ref<VersusHistoryBoxUI> OpenRank(const Versus::UserRankList& list, Versus::eRankKind kind);

  void Describe(Fields& f) override;
  void Init() override;

  /// Called with the play type, the ranking to ask for, and the tab.
  Callback<Match::PlayType, Versus::eRankType, int> onChangeRankTab;
  /// Called with the key and the division that identify a user.
  Callback<int, uint8_t> onLineupView;

 private:
  void Apply(const Versus::UserRankList& list, Versus::eRankKind kind);
  void OnClickTab();
  void OnClickListTab();

  /// Indexed by `eRankKind`.
  std::vector<Ref<Toggle>> toggle_Rank;
  Ref<Label> label_Week;
  Ref<VersusHistoryRankInfoUI> uiHistoryRankInfo;
  Ref<VersusHistoryRankListUI> uiHistoryRankList;
  Ref<VersusHistoryRewardListUI> uiHistoryRewardList;
  int currentTab = 0;
};
