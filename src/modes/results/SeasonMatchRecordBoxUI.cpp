/*
 * Opens a popup with the records of a season match. The static Open creates the box and passes the
 * result on to its tabs, which do the showing.
 */
#include "modes/results/SeasonMatchRecordBoxUI.h"

#include "match/core/GameResult.h"
#include "modes/results/GameRecordTabsUI.h"
#include "ui/screens/MainUI.h"

TEMPLATE("Season/SeasonMatchRecordBoxUI", SeasonMatchRecordBoxUI)

void SeasonMatchRecordBoxUI::Open(const Match::GameResult& result, bool isHome, const std::string& awayTeam,
                                  const std::string& homeTeam) {
  // Checked before the box is created, so a result without a game situation opens nothing rather
  // than an empty popup.
  if (!result.gameSituation) return;
  auto box =
      MainUI::ActiveUI<SeasonMatchRecordBoxUI>(UI::SeasonMatchResultRecordBoxUI, "Season/SeasonMatchRecordBoxUI");
  box->uiTabs->Apply(result, isHome, awayTeam, homeTeam);
}

void SeasonMatchRecordBoxUI::Describe(Fields& f) {
  // This override replaces the one in PopupUI, so the base's fields have to be described
  // explicitly.
  PopupUI::Describe(f);
  FIELD(uiTabs);
}

void SeasonMatchRecordBoxUI::Init() { uiTabs->Init(); }
