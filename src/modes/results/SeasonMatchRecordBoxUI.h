#pragma once

#include "ui/boxes/PopupUI.h"

class GameRecordTabsUI;
namespace Match {
class GameResult;
}

/// The full record of the user's match, in a box over the result page. Despite its name, other modes use it, too.
class SeasonMatchRecordBoxUI : public PopupUI {
 public:
  /// `isHome` is true if the user was at home. Opens nothing for a result without a play-by-play.
  static void Open(const Match::GameResult& result, bool isHome, const std::string& awayTeam,
                   const std::string& homeTeam);

  void Describe(Fields& f) override;
  void Init() override;

 private:
  Ref<GameRecordTabsUI> uiTabs;
};
