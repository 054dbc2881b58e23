#pragma once

#include "ui/boxes/PopupUI.h"

class GameRecordTabsUI;
namespace Match {
class GameResult;
}

/// The full record of the user's match, over its result. It serves every mode.
class SeasonMatchRecordBoxUI : public PopupUI {
 public:
  /// `isHome` is the user's side. A result without its play-by-play opens nothing.
  static void Open(const Match::GameResult& result, bool isHome, const std::string& awayTeam,
                   const std::string& homeTeam);

  void Describe(Fields& f) override;
  void Init() override;

 private:
  Ref<GameRecordTabsUI> uiTabs;
};
