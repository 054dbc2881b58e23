/*
 * Turns a page value from `SeasonResultScene` into a page on screen. `ActivePage` chooses the
 * slot, the template and the page class, and `Show` hides the other pages, activates that one,
 * connects its button and lets it fill itself from the season's data. The four kinds of award and
 * the series MVP go through one page class, which is told the award to present.
 */
#include "modes/season/ending/SeasonResultSceneUI.h"

#include "engine/layout/Template.h"
#include "modes/season/awards/screens/SeasonResultGoldenGlovePageUI.h"
#include "modes/season/awards/screens/SeasonResultMVPAwardPageUI.h"
#include "modes/season/ending/pages/SeasonResultFinalPageUI.h"
#include "modes/season/ending/pages/SeasonResultPennantRacePageUI.h"
#include "modes/season/ending/pages/SeasonResultPostSeasonPageUI.h"

TEMPLATE("Season/SeasonResultSceneUI", SeasonResultSceneUI)

void SeasonResultSceneUI::Init() {
  // One base for each `Slot` value; `kSlotCount` has to stay last in the enum for this to hold.
  NewBases(kSlotCount);
  UIManager::Init();
}

template <class T>
void SeasonResultSceneUI::Show(Slot slot, const char* path, const Callback<>& onNextPage, auto... subject) {
  // Hiding comes first, so that two pages are never left showing together; if the new one can't be
  // activated, none is shown.
  SetActiveAll(false);
  if (Ref<T> page = Active<T>(slot, path)) {
    page->onNextPage = onNextPage;
    // `subject` is the award for an award page and empty for the others, whose `ApplyResult` takes
    // no argument.
    page->ApplyResult(subject...);
  }
}

void SeasonResultSceneUI::ActivePage(SeasonResultScene::Page page, const Callback<>& onNextPage) {
  using enum SeasonResultScene::Page;
  using Award = Season::PlayerAwardType;
  auto showAward = [&](Slot slot, Award award) {
    Show<SeasonResultMVPAwardPageUI>(slot, "Season/Awards/MVPAwardPage", onNextPage, award);
  };
  switch (page) {
    case GoldenGlove:
      return Show<SeasonResultGoldenGlovePageUI>(kGoldenGlove, "Season/Awards/GoldenGlovePage", onNextPage);
    case BestCPReward:
      return showAward(kBestCP, Award::Best_CP);
    case BestPitcherAward:
      return showAward(kBestPitcher, Award::Best_Pitcher);
    case BestBatterAward:
      return showAward(kBestBatter, Award::Best_Batter);
    case PennantRaceMVP:
      return showAward(kMVP, Award::Season_MVP);
    case PennantRaceReward:
      return Show<SeasonResultPennantRacePageUI>(kPennantRace, "Season/SeasonResultPennantRacePageUI", onNextPage);
    case PostSeasonReward:
      return Show<SeasonResultPostSeasonPageUI>(kPostSeason, "Season/SeasonResultPostSeasonPageUI", onNextPage);
    case PostSeasonMVP:
      // Shares its slot with the MVP of the pennant race. Both use the same class and template,
      // and the award alone tells them apart.
      return showAward(kMVP, Award::Series_MVP);
    case SeasonFinal:
      return Show<SeasonResultFinalPageUI>(kFinal, "Season/SeasonResultFinalPageUI", onNextPage);
    default:
      return;
  }
}
