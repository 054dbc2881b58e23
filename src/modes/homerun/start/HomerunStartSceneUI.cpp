/*
 * Passes taps on the start screen to the sub-scene through callbacks, and shows the batter that
 * the sub-scene hands back, both as the marked card in the lineup and in the detail panel.
 */
#include "modes/homerun/start/HomerunStartSceneUI.h"

#include "app/sound/AppSound.h"
#include "cards/PlayerBase.h"
#include "engine/scene/FieldList.h"
#include "modes/homerun/HomerunManager.h"
#include "modes/homerun/start/HomerunBuffItemInfoUI.h"
#include "modes/homerun/start/HomerunLineupInfoUI.h"
#include "modes/homerun/start/HomerunSelectPlayerInfoUI.h"

TEMPLATE("Homerun/HomerunStartSceneUI", HomerunStartSceneUI)

using Homerun::SelectPitcherType;

void HomerunStartSceneUI::Describe(Fields& f) {
  FIELDS(uiLineupInfo, uiSelectPlayerInfo, uiBuffItemInfo);
  f("OnClickPitcherRightHand", this, [this] { OnClickPitcher(SelectPitcherType::Right_Hand); });
  f("OnClickPitcherLeftHand", this, [this] { OnClickPitcher(SelectPitcherType::Left_Hand); });
  // The lambda looks up the callback at the tap, so it may be set after Describe has run.
  f("OnClickStartGame", this, [this] { onClickStartGame(); });
}

void HomerunStartSceneUI::ShowBatter(const Ptr<PlayerBase>& batter) {
  uiLineupInfo->SetSelectCard(batter ? batter->uniqueID : 0);
  uiSelectPlayerInfo->Apply(batter);
}

void HomerunStartSceneUI::OnClickPitcher(SelectPitcherType hand) {
  // Tapping the hand that is already chosen makes no sound and reports nothing.
  if (hand == HomerunManager::Inst().gameSetInfo.selectPitcherType) return;
  AppSound::PlayUISound(UIEffectSound::MenuSelect);
  onClickPitcherHand(hand);
}
