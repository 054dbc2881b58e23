#include "shell/global/DataGlobalProtocol.h"
#include "team/ability/TeamAbilityMessages.h"
#include "team/ability/TeamAbilityTBL.h"
#include "team/ability/screen/TeamAbilityScene.h"
#include "team/roster/Roster.h"
#include "team/scene/TeamManageScene.h"

namespace GProtocol = Net::GProtocol;

static void LogRefusedBadges(Net::Result result) {
  if (result.isOK()) return;
  const char* pattern = result.server() == 1   ? "E_INVALID_ABILITY : {0}"
                        : result.server() == 2 ? "E_INVALID_ROSTER : {0}"
                                               : "OnRecv_A_TEAM_ABILITY_ALL_REGIST Error : {0}";
  Log::Error(pattern, result.ToString());
}

bool TeamManageSceneProtocol::OnRecvBadgeMessage(PROTOCOL_TYPE id, PacketRead& in) {
  switch (id) {
    case PROTOCOL_TYPE::A_TEAM_ABILITY_INFO:
      if (GProtocol::OnRecv_A_TEAM_ABILITY_INFO(in).isOK()) scene->Refresh();
      return true;
    case PROTOCOL_TYPE::A_TEAM_ABILITY_UPDATE_MATERIAL:
      if (GProtocol::OnRecv_A_TEAM_ABILITY_UPDATE_MATERIAL(in).isOK()) scene->Refresh();
      return true;
    case PROTOCOL_TYPE::A_TEAM_ABILITY_MANUFACTURE:
      if (GProtocol::OnRecv_A_TEAM_ABILITY_MANUFACTURE(in).isOK()) scene->Refresh();
      return true;
    case PROTOCOL_TYPE::A_TEAM_ABILITY_REWARD:
      if (GProtocol::OnRecv_A_TEAM_ABILITY_REWARD(in).isOK()) RefreshAfterPayment();
      return true;
    case PROTOCOL_TYPE::A_TEAM_ABILITY_REGIST:
      OnRecv_A_TEAM_ABILITY_REGIST(in);
      return true;
    case PROTOCOL_TYPE::A_TEAM_ABILITY_ALL_REGIST:
      LogRefusedBadges(GProtocol::OnRecv_A_TEAM_ABILITY_ALL_REGIST(in));
      return true;
    default:
      return false;
  }
}

void TeamManageSceneProtocol::ReportBadgeBonus(int rosterNo) {
  auto bonus = GProtocol::BadgeBonus::Of(rosterNo);
  DataGlobalProtocol::Inst().OnSend_N_TEAM_ABILITY_FUNCTION_STAT_UPDATE(rosterNo, bonus.pitcherStat, bonus.batterStat);
}

void TeamManageSceneProtocol::RegisterBadges(const Ptr<Roster>& roster, std::span<const int> ids) {
  undoRegistration_ = [roster, before = roster->teamAbilityIDs] {
    roster->ApplyTeamAbility(before);
    ReportBadgeBonus(roster->rosterNo);
  };
  roster->ApplyTeamAbility(ids);
  GProtocol::OnSend_R_TEAM_ABILITY_REGIST(*roster);
  ReportBadgeBonus(roster->rosterNo);
}

void TeamManageSceneProtocol::EquipBadge(const Ptr<Roster>& roster, const TeamAbilityData& badge) {
  Roster::BadgeIDs ids = roster->teamAbilityIDs;
  At(ids, ToInt(badge.effCategory) - 1) = badge.uID;
  if (ids != roster->teamAbilityIDs) RegisterBadges(roster, ids);
}

void TeamManageSceneProtocol::GiveUpBadges(const Ptr<Roster>& roster,
                                           const std::vector<const TeamAbilityData*>& badges) {
  Roster::BadgeIDs kept = roster->teamAbilityIDs;
  restoreBadges_ = [this, roster, all = kept] { RegisterBadges(roster, all); };
  for (const TeamAbilityData* badge : badges) std::ranges::replace(kept, badge->uID, 0);
  RegisterBadges(roster, kept);
}

void TeamManageSceneProtocol::OnRecv_A_TEAM_ABILITY_REGIST(PacketRead& in) {
  Callback<> undo = std::exchange(undoRegistration_, nullptr);
  if (!GProtocol::OnRecv_A_TEAM_ABILITY_REGIST(in).isOK()) {
    undo();
  } else if (auto badges = scene->sceneMgr.currentSubScene().As<TeamAbilityScene>()) {
    badges->RefreshEffect();
  }
  scene->Refresh();
}
