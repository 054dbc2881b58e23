#include "app/text/TextUtility.h"
#include "cards/CardManager.h"
#include "team/growth/PlayerUpgradeSceneUI.h"
#include "team/growth/effects/EffectPlayerRankUp.h"
#include "team/growth/messages/GrowthMessages.h"
#include "team/growth/rankup/PlayerRankUpUI.h"
#include "team/scene/TeamManageSceneProtocol.h"
#include "ui/boxes/MessageUI.h"

namespace GProtocol = Net::GProtocol;

namespace {

void TellRefusal(Net::Result result) { MessageUI::Active(Manage::Utility::GetStringFormat(925599, result.code)); }

Ref<PlayerRankUpUI> TabOf(const Ref<PlayerUpgradeSceneUI>& hub) {
  return hub ? hub->currentTab().As<PlayerRankUpUI>() : nullptr;
}

}  // namespace

bool TeamManageSceneProtocol::OnRecvRankUp(PROTOCOL_TYPE id, PacketRead& in) {
  using Self = TeamManageSceneProtocol;
  using enum PROTOCOL_TYPE;
  return Dispatch(id, in,
                  {{A_RANK_UP_ENCHANT_DEST_CHOICE, &Self::OnRecv_A_RANK_UP_ENCHANT_DEST_CHOICE},
                   {A_RANK_UP_ENCHANT, &Self::OnRecv_A_RANK_UP_ENCHANT}});
}

void TeamManageSceneProtocol::OnRecv_A_RANK_UP_ENCHANT_DEST_CHOICE(PacketRead& in) {
  Net::Result result = GProtocol::OnRecv_A_RANK_UP_ENCHANT_DEST_CHOICE(in);
  if (!result.isOK()) return TellRefusal(result);
  if (auto tab = TabOf(growthHub())) tab->RegisterTargetPlayer();
}

void TeamManageSceneProtocol::OnRecv_A_RANK_UP_ENCHANT(PacketRead& in) {
  CardChange change;
  Net::Result result = GProtocol::OnRecv_A_RANK_UP_ENCHANT(in, change);
  if (change) EffectPlayerRankUp::Open(change.prevPlayer, change.curPlayer, result.isOK());
  if (auto tab = TabOf(growthHub())) {
    tab->ReleaseTargetPlayer();
    if (change) tab->UpdateTargetPlayer(CardManager::Inst().FindCard(change.curPlayer->uniqueID));
  }
  if (!result.isOK() && result != GProtocol::kRankUpFailed) TellRefusal(result);
}
