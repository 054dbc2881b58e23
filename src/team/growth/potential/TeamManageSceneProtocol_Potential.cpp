/*
 * Sorts the server's answers about a card's potential by their ID and passes them to the potential
 * tab of the growth screen. Each handler reads the packet into a result and a card, and tells a
 * refusal in a message that contains its code. Opening, changing and redrawing play a deal if the
 * result is OK. Growing and expanding go on to the tab even after a refusal, so that its panel can
 * end the step or close.
 */
#include "app/text/TextUtility.h"
#include "shell/bars/MainTopUI.h"
#include "team/growth/PlayerUpgradeSceneUI.h"
#include "team/growth/messages/GrowthMessages.h"
#include "team/growth/potential/PlayerPotentialUI.h"
#include "team/scene/TeamManageSceneProtocol.h"
#include "ui/boxes/MessageUI.h"

namespace GProtocol = Net::GProtocol;
using Deal = PlayerPotentialUI::Deal;

namespace {

void TellRefusal(int stringID, Net::Result result) {
  MessageUI::Active(Manage::Utility::GetStringFormat(stringID, result.code));
}

// Null if there is no hub or if its current tab is another one, so each caller has to test it.
Ref<PlayerPotentialUI> TabOf(const Ref<PlayerUpgradeSceneUI>& hub) {
  return hub ? hub->currentTab().As<PlayerPotentialUI>() : nullptr;
}

// An answer that arrives after the user has left the tab is dropped here without a deal.
void ShowDeal(const Ref<PlayerUpgradeSceneUI>& hub, const Ptr<PlayerBase>& card, Deal deal) {
  if (card && TabOf(hub)) TabOf(hub)->Play_PotentialOpenOrChange(card, deal);
}

}  // namespace

bool TeamManageSceneProtocol::OnRecvPotential(PROTOCOL_TYPE id, PacketRead& in) {
  using Self = TeamManageSceneProtocol;
  using enum PROTOCOL_TYPE;
  // Ties each ID to its handler. A new answer needs a line here, or its handler is not called from
  // this method.
  return Dispatch(id, in,
                  {{A_TEAMCARD_AWAKE_POTENTIAL_OPEN, &Self::OnRecv_A_TEAMCARD_AWAKE_POTENTIAL_OPEN},
                   {A_TEAMCARD_AWAKE_POTENTIAL_CHANGE, &Self::OnRecv_A_TEAMCARD_AWAKE_POTENTIAL_CHANGE},
                   {A_TEAMCARD_AWAKE_POTENTIAL_REFRESH, &Self::OnRecv_A_TEAMCARD_AWAKE_POTENTIAL_REFRESH},
                   {A_TEAMCARD_AWAKE_POTENTIAL_GROWUP, &Self::OnRecv_A_TEAMCARD_AWAKE_POTENTIAL_GROWUP},
                   {A_TEAMCARD_AWAKE_POTENTIAL_EXPAND, &Self::OnRecv_A_TEAMCARD_AWAKE_POTENTIAL_EXPAND}});
}

void TeamManageSceneProtocol::OnRecv_A_TEAMCARD_AWAKE_POTENTIAL_OPEN(PacketRead& in) {
  Ptr<PlayerBase> card;
  Net::Result result = GProtocol::OnRecv_A_TEAMCARD_AWAKE_POTENTIAL_OPEN(in, card);
  result.isOK() ? ShowDeal(growthHub(), card, Deal::Open) : TellRefusal(926615, result);
}

void TeamManageSceneProtocol::OnRecv_A_TEAMCARD_AWAKE_POTENTIAL_CHANGE(PacketRead& in) {
  // The result's code is the index: 3 and 4 both give 926631, and 5 gives 926632. A code past the
  // end, such as 9, gets the general text 926616.
  static constexpr std::array kTextOfCode{0, 926629, 926630, 926631, 926631, 926632};
  Ptr<PlayerBase> card;
  Net::Result result = GProtocol::OnRecv_A_TEAMCARD_AWAKE_POTENTIAL_CHANGE(in, card);
  if (result.isOK()) return ShowDeal(growthHub(), card, Deal::Change);
  TellRefusal(HasIndex(kTextOfCode, result.code) ? kTextOfCode[result.code] : 926616, result);
}

void TeamManageSceneProtocol::OnRecv_A_TEAMCARD_AWAKE_POTENTIAL_REFRESH(PacketRead& in) {
  Ptr<PlayerBase> card;
  Net::Result result = GProtocol::OnRecv_A_TEAMCARD_AWAKE_POTENTIAL_REFRESH(in, card);
  result.isOK() ? ShowDeal(growthHub(), card, Deal::RePotential) : TellRefusal(926616, result);
}

void TeamManageSceneProtocol::OnRecv_A_TEAMCARD_AWAKE_POTENTIAL_GROWUP(PacketRead& in) {
  Ptr<PlayerBase> card;
  // Tells whether the step was gained, which is a matter apart from the result. It stays false if
  // the answer doesn't set it.
  bool success = false;
  Net::Result result = GProtocol::OnRecv_A_TEAMCARD_AWAKE_POTENTIAL_GROWUP(in, card, success);
  result.isOK() ? MainTopUI::RefreshPotentialItem() : TellRefusal(926617, result);
  // Reached after a refusal as well. Without a card there is nothing to show, so the panel is
  // closed.
  if (auto tab = TabOf(growthHub())) card ? tab->PlayGrowUpEffect(card, success) : tab->CloseGrowUpUI();
}

void TeamManageSceneProtocol::OnRecv_A_TEAMCARD_AWAKE_POTENTIAL_EXPAND(PacketRead& in) {
  Ptr<PlayerBase> card;
  Net::Result result = GProtocol::OnRecv_A_TEAMCARD_AWAKE_POTENTIAL_EXPAND(in, card);
  // Goes on after the message, as the panel still has to be updated or closed.
  if (!result.isOK()) TellRefusal(926615, result);
  if (auto tab = TabOf(growthHub())) card ? tab->ExpendPotentialEffect(card) : tab->CloseGrowUpUI();
}
