#include "match/presentation/playbyplay/MatchSituationListUI.h"

#include "app/sound/AppSound.h"
#include "match/core/GameManager.h"
#include "match/core/GameSituation.h"
#include "match/core/Instance.h"
#include "match/presentation/playbyplay/MatchSituationInfoUI.h"

TEMPLATE("Match/MatchSituationListUI", MatchSituationListUI)

void MatchSituationListUI::Describe(Fields& f) {
  FIELD(rows);
  METHOD(OnClickButton);
}

void MatchSituationListUI::Refresh() {
  const Match::GameManager& match = *Match::Instance::gameMgr;
  auto plays = match.gameSituation.GetListToInning(match.gameInfo.inning(), match.gameInfo.inningType());
  std::erase_if(plays, [](const auto& play) { return play.situation >= Match::GameSituationType::CHANGE_IN; });
  for (int play = std::max(Count(plays) - Count(rows), 0); const Ref<MatchSituationInfoUI>& row : rows) {
    row->SetActive(play < Count(plays));
    if (row->isActive()) row->Apply(plays[play++]);
  }
}

void MatchSituationListUI::OnClickButton() {
  AppSound::PlayUISound(UIEffectSound::Ok);
  onClickButton();
}
