/*
 * Handles the server's two answers about awakening: one to charging experience, the other to the
 * awakening itself. Each handler reads the packet first, turns a refusal into a message, and
 * touches the tab only if it is still open.
 */
#include "app/text/TextUtility.h"
#include "team/growth/awakening/PlayerAwakeningUI.h"
#include "team/growth/effects/EffectPlayerAwakening.h"
#include "team/growth/messages/GrowthMessages.h"
#include "team/scene/TeamManageSceneProtocol.h"
#include "ui/boxes/MessageUI.h"

namespace {

/// The codes from 1 to `lastKnown` have a text each, from `firstText` on; `otherText` takes the number.
void ToastRefusal(Net::Result result, int firstText, int lastKnown, int otherText) {
  int code = result.server();
  // With a first text of 926357 and a last known code of 6, code 3 shows text 926359, while code 7
  // falls through to the general text.
  if (code >= 1 && code <= lastKnown) return MessageUI::Active(StringId{firstText + code - 1});
  MessageUI::Active(Manage::Utility::GetStringFormat(otherText, code));
}

}  // namespace

bool TeamManageSceneProtocol::OnRecvAwakening(PROTOCOL_TYPE id, PacketRead& in) {
  using Self = TeamManageSceneProtocol;
  using enum PROTOCOL_TYPE;
  return Dispatch(
      id, in,
      {{A_TEAMCARD_AWAKE_EXP, &Self::OnRecv_A_TEAMCARD_AWAKE_EXP}, {A_TEAMCARD_AWAKE, &Self::OnRecv_A_TEAMCARD_AWAKE}});
}

void TeamManageSceneProtocol::OnRecv_A_TEAMCARD_AWAKE_EXP(PacketRead& in) {
  constexpr int kPricesDiffer = 10;
  int64_t price = 0, curExp = 0;
  Net::Result result = Net::GProtocol::OnRecv_A_TEAMCARD_AWAKE_EXP(in, price, curExp);
  // This code needs its own way out before the general check, because ToastRefusal would show it
  // as an unknown number.
  if (result.server() == kPricesDiffer) return SyncPricesAndGoBack();
  if (!result.isOK()) return ToastRefusal(result, 926357, 6, 926344);
  if (!PlayerAwakeningUI::main) return;
  PlayerAwakeningUI::main->Refresh_ChargeExp(price, curExp);
  MessageUI::Active(StringId{926356});
}

void TeamManageSceneProtocol::OnRecv_A_TEAMCARD_AWAKE(PacketRead& in) {
  CardChange change;
  Net::Result result = Net::GProtocol::OnRecv_A_TEAMCARD_AWAKE(in, change);
  if (!result.isOK()) return ToastRefusal(result, 926346, 8, 926337);
  Ref<PlayerAwakeningUI> tab = PlayerAwakeningUI::main;
  if (!tab) return;
  // Without a card change there is no animation, but the tab still starts afresh.
  if (change) EffectPlayerAwakening::Open(change.prevPlayer, change.curPlayer);
  tab->Init();
}
