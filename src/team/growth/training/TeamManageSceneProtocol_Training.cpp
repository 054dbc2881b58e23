/*
 * Handles the server's answers to training a phase, resetting it and passing it to another card.
 * OnRecvTraining picks the handler by packet id, and the handler lets GProtocol read the packet
 * into local variables before it looks at the result. Refusals become messages or log entries; a
 * success goes to the training tab or the pass-down screen. Either may be gone by the time an
 * answer arrives, so they are looked up anew and tested before use.
 */
#include "app/text/TextUtility.h"
#include "economy/shop/CallBackMsg.h"
#include "team/growth/PlayerUpgradeSceneUI.h"
#include "team/growth/effects/EffectTrainingResult.h"
#include "team/growth/messages/GrowthMessages.h"
#include "team/growth/training/PlayerTrainingPassDownUI.h"
#include "team/growth/training/PlayerTrainingUI.h"
#include "team/growth/training/tables/ManageTrainingStepTBL.h"
#include "team/scene/TeamManageScene.h"
#include "ui/boxes/MessageBoxUI.h"
#include "ui/boxes/MessageUI.h"

namespace GProtocol = Net::GProtocol;

bool TeamManageSceneProtocol::OnRecvTraining(PROTOCOL_TYPE id, PacketRead& in) {
  using Self = TeamManageSceneProtocol;
  using enum PROTOCOL_TYPE;
  return Dispatch(id, in,
                  {{A_TEAMCARD_TRAINING, &Self::OnRecv_A_TEAMCARD_TRAINING},
                   {A_TEAMCARD_TRAINING_RESET, &Self::OnRecv_A_TEAMCARD_TRAINING_RESET},
                   {A_TEAMCARD_TRAINING_TRANSFER, &Self::OnRecv_A_TEAMCARD_TRAINING_TRANSFER}});
}

Ref<PlayerTrainingUI> TeamManageSceneProtocol::trainingTab() const {
  // The result is null without a hub or when its current tab is of another type, so callers have
  // to test it.
  return growthHub() ? growthHub()->currentTab().As<PlayerTrainingUI>() : nullptr;
}

void TeamManageSceneProtocol::OnRecv_A_TEAMCARD_TRAINING(PacketRead& in) {
  // The codes belong to this packet alone: 1 means unpaid here, but a bad target in the answer to
  // a reset, where 4 means unpaid.
  constexpr int kNotPaid = 1;
  constexpr std::array kBadTarget{2, 3};
  TrainingPhase phase{};
  CardChange change;
  StatValues addStats{};
  TrainingResultInfo info;
  Net::Result result = GProtocol::OnRecv_A_TEAMCARD_TRAINING(in, phase, change, addStats, info);
  // The known refusals come before the general test, since they too are failures and would
  // otherwise only be logged.
  if (result.server() == kNotPaid) {
    MessageBoxUI::Open({.msg = StringId{925637}});
  } else if (Contains(kBadTarget, int{result.server()})) {
    GoBackAndTell(StringId{925638});
  } else if (!result.isOK()) {
    Log::Error("{0} Error : {1}", __func__, result.ToString());
  } else if (Ref<PlayerTrainingUI> tab = trainingTab(); tab && change) {
    // The result screen gets two ways back into the tab, to train again or to reset, so it opens
    // only if the tab is there.
    EffectTrainingResult::Open(phase, change, addStats, info, {tab.get(), &PlayerTrainingUI::OnClickAgainTraining},
                               {tab.get(), &PlayerTrainingUI::OnClickReset});
    tab->Refresh();
  }
}

void TeamManageSceneProtocol::OnRecv_A_TEAMCARD_TRAINING_RESET(PacketRead& in) {
  using namespace Manage::Utility;
  constexpr std::array kBadTarget{1, 2, 3};
  constexpr int kNotPaid = 4;
  Ptr<PlayerBase> card;
  TrainingPhase phase{};
  Net::Result result = GProtocol::OnRecv_A_TEAMCARD_TRAINING_RESET(in, card, phase);
  if (Contains(kBadTarget, int{result.server()})) {
    GoBackAndTell(StringId{925639});
  } else if (result.server() == kNotPaid) {
    MessageBoxUI::Open({.msgType = MsgType::OkCancel,
                        .notiType = NotiType::Alert,
                        .title = StringId{925640},
                        .msg = StringId{900305},
                        .onMsg = &Manage::App::CallBackMsg::OnChangeDiaShopScene});
  } else if (!result.isOK()) {
    Log::Error("{0} Error : {1}", __func__, result.ToString());
  } else {
    // The step is needed only for its name in the message. Without a card or a table row the
    // message is left out, but the tab is still refreshed.
    const TrainingStepData* step = card ? ManageTrainingStepTBL::Find(card->isPitcher(), phase) : nullptr;
    if (step) MessageUI::Active(GetStringFormat(925665, GetString(step->nameStrId)));
    if (trainingTab()) trainingTab()->Refresh();
  }
}

void TeamManageSceneProtocol::OnRecv_A_TEAMCARD_TRAINING_TRANSFER(PacketRead& in) {
  Ptr<PlayerBase> source, receiver;
  TrainingPhase phase{};
  Net::Result result = GProtocol::OnRecv_A_TEAMCARD_TRAINING_TRANSFER(in, source, receiver, phase);
  // Every failure gets the same message, whatever its code.
  if (!result.isOK()) return MessageUI::Active(StringId{933110});
  if (growthHub() && growthHub()->uiPlayerPassDown->isActive()) growthHub()->uiPlayerPassDown->StartEffect(phase);
}
