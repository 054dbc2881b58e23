/*
 * Answers the same three packets as handlers of the scene, with refusals compared by name instead
 * of by number. Each handler reads its packet, returns early on a refusal, refreshes the money bar
 * and only then turns to the tab or the pass-down screen. That order keeps the money display up to
 * date even if the user has left the screen meanwhile.
 */
#include "app/text/TextUtility.h"
#include "cards/growth/ManageTrainingStepTBL.h"
#include "economy/MoneyUtility.h"
#include "net/Refuse.h"
#include "team/growth/GrowthAnswers.h"
#include "team/growth/effects/EffectTrainingResult.h"
#include "team/growth/messages/GrowthMessages.h"
#include "team/growth/training/PlayerTrainingPassDownUI.h"
#include "team/growth/training/PlayerTrainingUI.h"
#include "ui/bars/MainTopUI.h"
#include "ui/boxes/MessageUI.h"

using namespace GrowthAnswers;
using namespace Net;

SCENE_ANSWER(TeamManageScene, A_TEAMCARD_TRAINING) {
  using enum GProtocol::TrainingRefusal;
  constexpr StringId kNotPaid{925637}, kNotTrainable{925638};
  TrainingPhase phase{};
  CardChange change;
  StatValues addStats{};
  TrainingResultInfo info;
  Result result = GProtocol::OnRecv_A_TEAMCARD_TRAINING(in, phase, change, addStats, info);
  // These two share one text and leave the screen. They have to be caught before the isOK test,
  // which would send them to the message box.
  if (result == NoSuchPlayer || result == NotTrainable) return GoBackAndTell(scene, kNotTrainable);
  // The pair gives NotPaid a text of its own; other refusals are passed on without one.
  if (!result.isOK()) return RefuseInBox(result, {{NotPaid, kNotPaid}});
  MainTopUI::RefreshMyMoney();
  Ref<PlayerTrainingUI> tab = TabOf<PlayerTrainingUI>(scene);
  // The money bar is already refreshed here, so leaving early skips only the result screen and the
  // redrawing of the tab.
  if (!tab || !change) return;
  EffectTrainingResult::Open(phase, change, addStats, info, {tab.get(), &PlayerTrainingUI::OnClickAgainTraining},
                             {tab.get(), &PlayerTrainingUI::OnClickReset});
  tab->Refresh();
}

SCENE_ANSWER(TeamManageScene, A_TEAMCARD_TRAINING_RESET) {
  using namespace Manage::Utility;
  using enum GProtocol::TrainingResetRefusal;
  constexpr StringId kNotSelectable{925639}, kTraining{925640}, kWasReset{925665};
  Ptr<PlayerBase> card;
  TrainingPhase phase{};
  Result result = GProtocol::OnRecv_A_TEAMCARD_TRAINING_RESET(in, card, phase);
  // Three different refusals mean the same to the user: this phase cannot be reset, so they share
  // one message.
  if (result == NoSuchPlayer || result == NotTrained || result == NotSelectable)
    return GoBackAndTell(scene, kNotSelectable);
  if (result == NotPaid) return Manage::App::Utility::OfferDiamonds(kTraining);
  if (!result.isOK()) return Refuse(result);
  MainTopUI::RefreshMyMoney();
  const TrainingStepData* step = card ? ManageTrainingStepTBL::Find(card->isPitcher(), phase) : nullptr;
  if (step) MessageUI::Active(GetStringFormat(kWasReset, GetString(step->nameStrId)));
  if (auto tab = TabOf<PlayerTrainingUI>(scene)) tab->Refresh();
}

SCENE_ANSWER(TeamManageScene, A_TEAMCARD_TRAINING_TRANSFER) {
  Ptr<PlayerBase> source, receiver;
  TrainingPhase phase{};
  Result result = GProtocol::OnRecv_A_TEAMCARD_TRAINING_TRANSFER(in, source, receiver, phase);
  if (!result.isOK()) return Refuse(result);
  MainTopUI::RefreshMyMoney();
  Ref<PlayerUpgradeSceneUI> hub = HubOf(scene);
  // The effect needs the pass-down screen to be open; if it was closed before the answer came,
  // nothing is played.
  if (hub && hub->uiPlayerPassDown->isActive()) hub->uiPlayerPassDown->StartEffect(phase);
}
