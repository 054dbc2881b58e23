/*
 * Shows the chosen batter's card and stats, and opens the detail box for the player on that card
 * when the user asks for it.
 */
#include "modes/homerun/start/HomerunSelectPlayerInfoUI.h"

#include "app/sound/AppSound.h"
#include "cards/PlayerBase.h"
#include "cards/widgets/CardUI.h"
#include "cards/widgets/PlayerStatUI.h"
#include "economy/carddetail/PlayerDetailBoxUI.h"
#include "engine/scene/FieldList.h"

COMPONENT(HomerunSelectPlayerInfoUI)

void HomerunSelectPlayerInfoUI::Describe(Fields& f) {
  FIELDS(card, uiPlayerStat);
  METHOD(OnClickPlayerDetail);
}

void HomerunSelectPlayerInfoUI::Apply(const Ptr<PlayerBase>& batter) {
  // Comes before the early return, so that clearing the choice doesn't leave the previous batter
  // in view.
  SetActive(bool(batter));
  if (!batter) return;
  card->Apply(batter);
  uiPlayerStat->SetTypes(Unit::ListedStats(false));
  uiPlayerStat->Apply(batter);
}

void HomerunSelectPlayerInfoUI::OnClickPlayerDetail() {
  AppSound::PlayUISound(UIEffectSound::Ok);
  PlayerDetailBoxUI::OpenDetail(card->playerBase, PlayerDetailBoxUI::Type::DefaltOnly, 0);
}
