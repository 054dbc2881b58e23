#include "app/text/TextUtility.h"
#include "team/growth/PlayerUpgradeSceneUI.h"
#include "team/growth/effects/EffectStatTransferResultUI.h"
#include "team/growth/messages/GrowthMessages.h"
#include "team/growth/statstransfer/PlayerStatsTransferUI.h"
#include "team/scene/TeamManageSceneProtocol.h"
#include "ui/boxes/MessageUI.h"

bool TeamManageSceneProtocol::OnRecvStatsTransfer(PROTOCOL_TYPE id, PacketRead& in) {
  return Dispatch(
      id, in, {{PROTOCOL_TYPE::A_TEAMCARD_STAT_TRANSFER, &TeamManageSceneProtocol::OnRecv_A_TEAMCARD_STAT_TRANSFER}});
}

void TeamManageSceneProtocol::OnRecv_A_TEAMCARD_STAT_TRANSFER(PacketRead& in) {
  static constexpr std::array kTextOfCode{0, 880777, 880778, 880779, 880780, 880781, 880782};
  Ptr<PlayerBase> target, resource;
  std::vector<PlayerAddStat> lstType;
  std::vector<uint8_t> lstValue;
  Net::Result result = Net::GProtocol::OnRecv_A_TEAMCARD_STAT_TRANSFER(in, target, resource, lstType, lstValue);
  if (!result.isOK()) {
    int text = HasIndex(kTextOfCode, result.code) ? kTextOfCode[result.code] : 880783;
    return MessageUI::Active(Manage::Utility::GetStringFormat(text, result.code));
  }
  if (!growthHub()) return;

  EffectStatTransferResultUI::Gains gains;
  for (int index = 0; index < Count(lstType); ++index) gains.push_back({lstType[index], lstValue[index]});
  EffectStatTransferResultUI::Open(resource, target, gains);
  auto tab = growthHub()->currentTab().As<PlayerStatsTransferUI>();
  if (tab && tab->targetBase) tab->OnClickChangeStep(tab->targetBase, false);
}
