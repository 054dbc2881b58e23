/*
 * Opening the box first refreshes the award players, then brings up the popup and fills the page
 * of the tab that is switched on. A click on a tab runs the same fill again, without asking for
 * another refresh.
 */
#include "modes/season/awards/screens/SeasonAwardBoxUI.h"

#include "app/sound/AppSound.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/Toggle.h"
#include "modes/season/SeasonManager.h"
#include "modes/season/awards/screens/SeasonGoldenGloveUI.h"
#include "modes/season/awards/screens/SeasonResultPlayerAwardPageUI.h"
#include "modes/season/rewards/AwardPrizes.h"
#include "ui/screens/MainUI.h"

TEMPLATE("Season/SeasonAwardBoxUI", SeasonAwardBoxUI)

void SeasonAwardBoxUI::Open() {
  SeasonManager::Inst().RefreshAwardPlayers(false);
  MainUI::ActiveUI<SeasonAwardBoxUI>(UI::SeasonAwardBoxUI, "Season/SeasonAwardBoxUI")->Apply();
}

void SeasonAwardBoxUI::Describe(Fields& f) {
  PopupUI::Describe(f);
  FIELDS(toggle, AwardPage, GoldenGlove);
  METHOD(OnClickTab);
}

void SeasonAwardBoxUI::Apply() {
  using enum Season::PlayerAwardType;
  constexpr std::array kAwardOfTab{Season_MVP, Best_Pitcher, Best_Batter, Best_CP};
  // If no toggle is on, the search ends at toggle.size(). Indexes 0 to 3 pick a single award from
  // kAwardOfTab, and an index outside it, such as 4, shows the golden gloves.
  int tab = std::ranges::find_if(toggle, [](const auto& each) { return each->value(); }) - toggle.begin();
  bool isSingleAward = HasIndex(kAwardOfTab, tab);
  AwardPage->SetActive(isSingleAward);
  GoldenGlove->SetActive(!isSingleAward);
  isSingleAward ? AwardPage->ApplyResult(kAwardOfTab[tab])
                : GoldenGlove->Apply(Season::AwardPrize::OfGoldenGlovesSoFar());
}

void SeasonAwardBoxUI::OnClickTab() {
  AppSound::PlayUISound(UIEffectSound::MenuSelect);
  Apply();
}
