#pragma once

#include "match/core/PlayType.h"
#include "modes/versus/records/Rankings.h"
#include "ui/boxes/NotOpenYet.h"
#include "ui/screens/UIBase.h"

/// The rankings of a mode and their rewards.
// Partial: only the entry.
class VersusHistoryBoxUI : public UIBase {
 public:
  static Ref<VersusHistoryBoxUI> OpenRank(const Versus::UserRankList& /*list*/, Versus::eRankKind /*kind*/) {
    ShowNotOpenYet();
    return {};
  }

  /// Gets the page last.
  Callback<Match::PlayType, Versus::eRankType, int> onChangeRankTab;
  /// Gets a user's key and division.
  Callback<int, uint8_t> onLineupView;
};
