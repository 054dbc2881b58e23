#include "modes/season/aftergame/SeasonMatchOtherRecordBoxUI.h"

#include "app/text/TextUtility.h"
#include "cards/PlayerBase.h"
#include "cards/PlayerFactory.h"
#include "cards/widgets/PlayerBaseUI.h"
#include "cards/widgets/TeamMarks.h"
#include "modes/season/schedule/MatchPlay.h"
#include "ui/lists/ScrollViewUI.h"
#include "ui/look/ResultColor.h"
#include "ui/screens/MainUI.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("Season/AfterGame/OtherGameRow", SeasonMatchOtherRecordListItemUI)
TEMPLATE("Season/SeasonMatchOtherRecordBoxUI", SeasonMatchOtherRecordBoxUI)

void SeasonMatchOtherRecordListItemUI::Apply(const Season::MatchPlay& game) {
  const Match::GameResult& result = game.matchResult;
  away.Apply(game.awayTeamID(), result.awayScore(), result.awayDeltaScore() > 0, result.awayPitcherUID());
  home.Apply(game.homeTeamID(), result.homeScore(), result.homeDeltaScore() > 0, result.homePitcherUID());
}

void SeasonMatchOtherRecordListItemUI::Side::Describe(Fields& f) {
  FIELDS(uiPitcher, label_Score, sprite_Symbol, sprite_BG);
}

void SeasonMatchOtherRecordListItemUI::Side::Apply(int teamID, int score, bool hasWon, int pitcherID) const {
  Ptr<PlayerBase> pitcher = pitcherID > 0 ? PlayerFactory::BuildNewCard(pitcherID) : nullptr;
  uiPitcher->SetActive(static_cast<bool>(pitcher));
  if (pitcher) uiPitcher->Apply(pitcher);
  Unit::TeamMarks::SetSymbol(sprite_Symbol, teamID, UnitEnum::TeamSymbol::Symbol_64, false);
  UIUtil::SetLabel(label_Score, std::to_string(score));
  UIUtil::SetColor(sprite_BG, hasWon ? ResultColor::kWin : ResultColor::kLoss);
}

void SeasonMatchOtherRecordBoxUI::Open(const std::vector<Ptr<Season::MatchPlay>>& games, int roundNo) {
  constexpr StringId kDay{911021};
  auto box = MainUI::ActiveUI<SeasonMatchOtherRecordBoxUI>(UI::SeasonMatchOtherRecordBoxUI,
                                                           "Season/SeasonMatchOtherRecordBoxUI");
  box->uiList->RemoveAll();
  for (const auto& game : games) box->uiList->AddItem<SeasonMatchOtherRecordListItemUI>()->Apply(*game);
  box->uiList->ResetPosition();
  UIUtil::SetLabel(box->label_Games, Manage::Utility::GetStringFormat(kDay, roundNo));
}

void SeasonMatchOtherRecordBoxUI::Describe(Fields& f) {
  PopupUI::Describe(f);
  FIELDS(label_Games, uiList);
}
