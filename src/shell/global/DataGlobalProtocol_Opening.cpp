/*
 * Shows what comes out of opened packs, boxes and agent drafts. Each handler lets `GProtocol` read
 * the answer into a local structure and opens the matching effect from it; when the result is not
 * OK no effect opens. Packages and money packs share `OnOpen_RandomItemOpenInfo`, which brings
 * balances and notice marks up to date around the effect. The three agent answers all lead to
 * `MegaCardDraft` and differ in their refusals and in the last argument.
 */
#include "app/frame/AppScene.h"
#include "economy/gacha/EffectCardDraft.h"
#include "economy/gacha/EffectCardDraft_SE.h"
#include "economy/gacha/OpeningMessages.h"
#include "economy/gacha/agent/AgentMessages.h"
#include "economy/gacha/agent/MegaCardDraft.h"
#include "economy/items/EffectItemOpen.h"
#include "economy/items/NoticeUtility.h"
#include "economy/items/inventory/InventoryGroupScene.h"
#include "net/Refuse.h"
#include "net/SceneAnswer.h"
#include "shell/bars/MainTopUI.h"
#include "shell/global/DataGlobalProtocol.h"
#include "social/mail/scene/MailBoxScene.h"
#include "user/results/Balances.h"

using namespace Net;

void DataGlobalProtocol::OnRecv_E_CARD_OPEN(PacketRead& in) {
  CardOpenInfo info;
  if (GProtocol::OnRecv_E_CARD_OPEN(in, info).isOK()) EffectCardDraft::Open(info.obtainCards, info.openItemID);
}

void DataGlobalProtocol::OnRecv_E_STAFF_OPEN(PacketRead& in) {
  StaffCardOpenInfo info;
  if (GProtocol::OnRecv_E_STAFF_OPEN(in, info).isOK()) EffectCardDraft::Open(info.obtainCards, info.openItemID);
}

void DataGlobalProtocol::OnRecv_E_CARD_SELECT(PacketRead& in) {
  DraftSelectInfo info;
  Ptr<PlayerBase> selCard;
  // Besides the draft, this effect needs the chosen card, which the reader hands back separately.
  if (GProtocol::OnRecv_E_CARD_SELECT(in, info, selCard).isOK()) EffectCardDraft_SE::Open(info, selCard);
}

void DataGlobalProtocol::OnRecv_E_PACKAGE_OPEN(PacketRead& in) {
  ItemOpenInfo info;
  // Balances, marks and the effect are all handled there, so nothing may be applied here as well.
  if (GProtocol::OnRecv_E_PACKAGE_OPEN(in, info).isOK()) OnOpen_RandomItemOpenInfo(info);
}

void DataGlobalProtocol::OnRecv_E_MONEYPACK_OPEN(PacketRead& in) {
  ItemOpenInfo info;
  if (GProtocol::OnRecv_E_MONEYPACK_OPEN(in, info).isOK()) OnOpen_RandomItemOpenInfo(info);
}

ANSWER_ANYWHERE(E_PIECEBOX_OPEN) {
  ItemOpenInfo info;
  if (!GProtocol::OnRecv_E_PIECEBOX_OPEN(in, info).isOK()) return;
  // A total of 0 is taken as not sent, so the points stay as they are; the bar is redrawn in both
  // cases.
  if (info.remainPoint > 0) ApplyBalance(E_GAME_MONEY::eGM_POINT, info.remainPoint);
  MainTopUI::RefreshMyMoney();
  EffectItemOpen::Open(info.openItemID, info.obtainItems);
}

// Order matters little to the user but much to the data: totals first, then the inventory or its
// mark, then the effect. It returns true on every path, even when nothing was obtained.
bool DataGlobalProtocol::OnOpen_RandomItemOpenInfo(const ItemOpenInfo& openInfo) {
  // Here 0 means unchanged too.
  auto total = [](auto remain) { return remain > 0 ? remain : -1; };
  // `RefreshMoney` would take 0 as an empty balance, so it is turned into -1 first: cash 0 and
  // points 300 become -1 and 300, and only the points change.
  RefreshMoney(total(openInfo.remainCash), total(openInfo.remainPoint), total(openInfo.remainMileage),
               total(openInfo.remainTrainingPoint));

  auto* mailbox = dynamic_cast<MailBoxScene*>(AppScene::scene());
  // The inventory is a page inside the mailbox scene, so it is looked for there; the pointer is
  // null in any other scene, or when the mailbox shows another page.
  Ptr<InventoryGroupScene> inventory = mailbox ? mailbox->Shown<InventoryGroupScene>() : nullptr;
  bool hasNews = std::ranges::any_of(openInfo.obtainItems.items, [](const ItemUnitEx& unit) {
    // Validity is tested first because `itemData` is dereferenced right after. One item that
    // passes both tests is enough, and an empty list gives no news.
    return unit.isValid() && !GProtocol::IsCancelInvenNotice(*unit.itemData);
  });
  // A visible inventory is refreshed directly; otherwise the user is pointed to it by the notice
  // mark.
  if (hasNews) inventory ? inventory->RefreshInven() : Manage::Utility::CheckNoticeMark_Inventory(true);
  EffectItemOpen::Open(openInfo.openItemID, openInfo.obtainItems);
  Manage::Utility::CheckNoticeMark_ItemExchange();
  return true;
}

void DataGlobalProtocol::OnSend_R_AGENT_INFO(int goodsID) { GProtocol::OnSend_R_AGENT_INFO(goodsID); }
void DataGlobalProtocol::OnSend_R_AGENT_START(int goodsID) { GProtocol::OnSend_R_AGENT_START(goodsID); }
void DataGlobalProtocol::OnSend_R_AGENT_UPDATE(int goodsID, const std::vector<Ptr<PlayerBase>>& list) {
  GProtocol::OnSend_R_AGENT_UPDATE(goodsID, list);
}

// Shared by the agent answers below. The same code can mean different things in them, so each has
// its own list.
constexpr StringId kOfferEnded{936553}, kOfferRunning{936556};

void DataGlobalProtocol::OnRecv_A_AGENT_INFO(PacketRead& in) {
  DraftAgentInfo info;
  Ptr<GoodsData> goods;
  Result result = GProtocol::OnRecv_A_AGENT_INFO(in, info, goods);
  if (!result.isOK()) return Refuse(result, {{1, kOfferEnded}});
  // False marks a draft that is only being looked at; the answers to a start and to an update pass
  // true.
  MegaCardDraft::Open(info, goods, false);
}

void DataGlobalProtocol::OnRecv_A_AGENT_START(PacketRead& in) {
  DraftAgentInfo info;
  Ptr<GoodsData> goods;
  Result result = GProtocol::OnRecv_A_AGENT_START(in, info, goods);
  // Code 1 means a running offer here, whereas in the answer to an info request it means an ended
  // one, which is code 2 here.
  if (!result.isOK()) return Refuse(result, {{1, kOfferRunning}, {2, kOfferEnded}});
  MegaCardDraft::Open(info, goods, true);
}

void DataGlobalProtocol::OnRecv_A_AGENT_UPDATE(PacketRead& in) {
  DraftAgentInfo info;
  Ptr<GoodsData> goods;
  Result result = GProtocol::OnRecv_A_AGENT_UPDATE(in, info, goods);
  if (!result.isOK()) {
    constexpr StringId kNoRedraws{936554}, kTooManyProtected{936555}, kNotPaid{970803};
    // Codes without a row, 1 and 4 among them, are reported as an ended offer.
    return Refuse(result, {{2, kNoRedraws}, {3, kTooManyProtected}, {5, kNotPaid}, {kAnyOther, kOfferEnded}});
  }
  // Reached only after success, so a refused redraw leaves the bar untouched.
  MainTopUI::RefreshMyMoney();
  MegaCardDraft::Open(info, goods, true);
}
