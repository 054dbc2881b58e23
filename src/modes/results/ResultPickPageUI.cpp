/*
 * Runs the page for picking a reward card. Apply hides the Next button and hands the reward to the
 * picker, whose callback OnPicked brings the button back and tells the owner. Next itself just
 * plays a sound and passes the click on.
 */
#include "modes/results/ResultPickPageUI.h"

#include "app/sound/AppSound.h"
#include "engine/layout/Template.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/Button.h"
#include "match/modules/results/GameReward.h"
#include "modes/results/rewards/MatchRewardPickUI.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("Results/PickPage", ResultPickPageUI)

void ResultPickPageUI::Describe(Fields& f) {
  FIELDS(uiRewardPick, button_Next);
  METHOD(OnClickNext);
}

void ResultPickPageUI::Init() { uiRewardPick->Init(); }

bool ResultPickPageUI::Apply(const Match::GameReward& reward, bool isAuto) {
  // Hidden first, because the automatic pick below may lead to OnPicked, which shows it.
  UIUtil::SetActive(button_Next, false);
  if (!uiRewardPick->Apply(reward.pickItem, reward.decoItems, {this, &ResultPickPageUI::OnPicked}, isAuto))
    return false;
  // Needs the items and the callback that Apply has just handed over.
  if (isAuto) uiRewardPick->OnPickAuto();
  return true;
}

void ResultPickPageUI::OnPicked() {
  UIUtil::SetActive(button_Next, true);
  onPickItem();
}

void ResultPickPageUI::OnClickNext() {
  AppSound::PlayUISound(UIEffectSound::Ok);
  onClickNext();
}
