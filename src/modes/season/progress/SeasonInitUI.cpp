/*
 * Shows the rewards reached so far and turns the two answers into callbacks. As a box it is filled
 * by Open, as a page by its owner through Apply.
 */
#include "modes/season/progress/SeasonInitUI.h"

#include "app/sound/AppSound.h"
#include "economy/items/widgets/RewardRowUI.h"
#include "modes/season/SeasonInfo.h"
#include "modes/season/progress/SeasonActionPointInfoUI.h"
#include "ui/screens/MainUI.h"

TEMPLATE("Season/SeasonInitUI", SeasonInitUI)

Ref<SeasonInitUI> SeasonInitUI::Open(const SeasonInfo& sInfo) {
  auto box = MainUI::ActiveUI<SeasonInitUI>(UI::SeasonInitUI, "Season/SeasonInitUI");
  if (box) box->Apply(sInfo);
  return box;
}

void SeasonInitUI::Describe(Fields& f) {
  FIELD(uxRewardItems);
  METHOD(OnOk);
  METHOD(OnCancel);
}

// Closing the box counts as a no, with the same sound and callback.
bool SeasonInitUI::Shuts() {
  OnCancel();
  return true;
}

void SeasonInitUI::Apply(const SeasonInfo& sInfo) {
  uxRewardItems->Apply(SeasonActionPointInfoUI::ReachedRewards(sInfo));
}

void SeasonInitUI::OnOk() {
  AppSound::PlayUISound(UIEffectSound::Ok);
  onSeasonInit();
}

void SeasonInitUI::OnCancel() {
  AppSound::PlayUISound(UIEffectSound::Cancel);
  // In the progress box this callback already switches to another page, so hiding afterwards
  // changes nothing there.
  onCancel();
  SetActive(false);
}
