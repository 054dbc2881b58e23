#include "net/Refuse.h"
#include "team/growth/GrowthAnswers.h"
#include "team/growth/effects/EffectStatTransferResultUI.h"
#include "team/growth/messages/GrowthMessages.h"
#include "team/growth/statstransfer/PlayerStatsTransferUI.h"
#include "ui/bars/MainTopUI.h"

using namespace Net;

SCENE_ANSWER(TeamManageScene, A_TEAMCARD_STAT_TRANSFER) {
  using enum GProtocol::StatTransferRefusal;
  constexpr StringId kNotAwakened{880777}, kNoGiver{880778}, kGiverInUse{880779}, kNotBetter{880780}, kNotPaid{880781},
      kBadNumber{880782}, kRefused{880783};
  Ptr<PlayerBase> target, resource;
  std::vector<PlayerAddStat> lstType;
  std::vector<uint8_t> lstValue;
  Result result = GProtocol::OnRecv_A_TEAMCARD_STAT_TRANSFER(in, target, resource, lstType, lstValue);
  // The item is spent even when one of the cards is missing.
  MainTopUI::RefreshStatTransferItem();
  if (!result.isOK()) {
    return Refuse(result, {{NotAwakened, kNotAwakened},
                           {NoGiver, kNoGiver},
                           {GiverInUse, kGiverInUse},
                           {NotBetter, kNotBetter},
                           {NotPaid, kNotPaid},
                           {BadNumber, kBadNumber},
                           {kAnyOther, kRefused}});
  }
  if (!GrowthAnswers::HubOf(scene)) return;

  EffectStatTransferResultUI::Gains gains;
  for (int index = 0; index < Count(lstType); ++index) gains.push_back({lstType[index], lstValue[index]});
  EffectStatTransferResultUI::Open(resource, target, gains);
  auto tab = GrowthAnswers::TabOf<PlayerStatsTransferUI>(scene);
  if (tab && tab->targetBase) tab->OnClickChangeStep(tab->targetBase, false);
}
