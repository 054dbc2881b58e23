#include "match/presentation/intro/GameStartWaitUI.h"

#include "match/core/DataManager.h"
#include "match/core/Instance.h"
#include "ui/screens/UIUtil.h"

COMPONENT(GameStartWaitUI)

void GameStartWaitUI::Describe(Fields& f) { FIELD(label_Desc); }

void GameStartWaitUI::Apply() {
  using enum Match::GameMode;
  constexpr std::pair<Match::GameMode, int> kLines[] = {
      {Season, 910326}, {Versus, 910327}, {TurnVersus, 910328}, {HomerunMode, 910329}};
  for (auto [mode, text] : kLines) {
    if (mode == Match::Instance::gameMode()) UIUtil::SetLabel(label_Desc, StringId{text});
  }
  constexpr StringId kSeasonGameGoesOn{910335};
  // This checks the mode as well, because `isContinuGame` is always true for a live match against another user.
  if (Match::Instance::gameMode() == Season && Match::Instance::dataMgr->isContinuGame())
    UIUtil::SetLabel(label_Desc, kSeasonGameGoesOn);
}
