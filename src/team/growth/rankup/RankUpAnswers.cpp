#include "cards/CardManager.h"
#include "net/Refuse.h"
#include "team/growth/GrowthAnswers.h"
#include "team/growth/effects/EffectPlayerRankUp.h"
#include "team/growth/messages/GrowthMessages.h"
#include "team/growth/rankup/PlayerRankUpUI.h"

using namespace GrowthAnswers;
using namespace Net;

constexpr StringId kRankUpRefused{925599};

SCENE_ANSWER(TeamManageScene, A_RANK_UP_ENCHANT_DEST_CHOICE) {
  Result result = GProtocol::OnRecv_A_RANK_UP_ENCHANT_DEST_CHOICE(in);
  if (!result.isOK()) return Refuse(result, {{kAnyOther, kRankUpRefused}});
  if (auto tab = TabOf<PlayerRankUpUI>(scene)) tab->RegisterTargetPlayer();
}

SCENE_ANSWER(TeamManageScene, A_RANK_UP_ENCHANT) {
  CardChange change;
  Result result = GProtocol::OnRecv_A_RANK_UP_ENCHANT(in, change);
  if (!result.isOK() && result != GProtocol::RankUpRefusal::Failed) Refuse(result, {{kAnyOther, kRankUpRefused}});
  auto tab = TabOf<PlayerRankUpUI>(scene);
  if (change) EffectPlayerRankUp::Open(change.prevPlayer, change.curPlayer, result.isOK());
  if (!tab) return;
  tab->ReleaseTargetPlayer();
  if (change) tab->UpdateTargetPlayer(CardManager::Inst().FindCard(change.curPlayer->uniqueID));
}
