/*
 * Handles the server's answers about trading in player and staff cards. `OnRecvTrade` picks the
 * handler by message id, and the handler lets the `Net::GProtocol` function of the same name read
 * the packet. New offers are then moved into the open `TradeScene`, while failures end in a box, a
 * toast or the log. An answer may arrive when another sub scene is current, so handlers look the
 * trade scene up each time and do not rely on finding it.
 */
#include "economy/trade/TradeMessages.h"
#include "economy/trade/TradeScene.h"
#include "shell/bars/MainTopUI.h"
#include "team/scene/TeamManageScene.h"
#include "team/staff/trade/StaffTradeMessages.h"
#include "ui/boxes/MessageBoxUI.h"
#include "ui/boxes/MessageUI.h"

namespace GProtocol = Net::GProtocol;

namespace {

// 1 and 2 have these meanings in the answers to a selection. In the other answers the same numbers
// are places in a list of texts. 98 and 99 are looked for in staff answers.
constexpr int kNoSuchOffer = 1, kNothingPending = 2, kSystemError = 98, kDatabaseError = 99;

/// Of texts for the codes from 1 on; 0 for a code without one.
int TextOf(Net::Result result, std::vector<int> texts) { return AtOrEmpty(texts, result.server() - 1); }

void Refuse(int stringID) { MessageBoxUI::Open({.title = StringId{925001}, .msg = StringId{stringID}}); }

void ShortToast(int stringID, bool blocks = true) {
  MessageUI::Active(StringId{stringID}, {.activeTime = kBriefly, .isActiveBlock = blocks});
}

void LogError(PROTOCOL_TYPE answer, Net::Result result) {
  Log::Error("OnRecv_{0} Error : {1}", NameOf(answer), result.ToString());
}

/// True for a fault of the server itself, of which the user is not told.
bool LogStaffError(PROTOCOL_TYPE answer, Net::Result result) {
  // Both faults are logged under a name of their own; any other code is logged under the name of
  // the answer.
  bool isSystem = result.server() == kSystemError, isFault = isSystem || result.server() == kDatabaseError;
  isFault ? Log::Error("{0} : {1}", isSystem ? "E_SYSTEM_ERROR" : "E_DB_ERROR", result.ToString())
          : LogError(answer, result);
  return isFault;
}

}  // namespace

// An answer is matched with its handler here, so a new kind of trade answer needs both a method
// and an entry in this list.
bool TeamManageSceneProtocol::OnRecvTrade(PROTOCOL_TYPE id, PacketRead& in) {
  using enum PROTOCOL_TYPE;
  using Self = TeamManageSceneProtocol;
  return Dispatch(id, in,
                  {{A_TEAMCARD_TRADE, &Self::OnRecv_A_TEAMCARD_TRADE},
                   {A_TEAMCARD_TRADE_SELECT, &Self::OnRecv_A_TEAMCARD_TRADE_SELECT},
                   {A_TEAMCARD_TRADE_REOFFER, &Self::OnRecv_A_TEAMCARD_TRADE_REOFFER},
                   {A_TEAMCARD_OFFER_CHECK, &Self::OnRecv_A_TEAMCARD_OFFER_CHECK},
                   {A_TEAMSTAFF_TRADE, &Self::OnRecv_A_TEAMSTAFF_TRADE},
                   {A_TEAMSTAFF_TRADE_SELECT, &Self::OnRecv_A_TEAMSTAFF_TRADE_SELECT},
                   {A_TEAMSTAFF_TRADE_REOFFER, &Self::OnRecv_A_TEAMSTAFF_TRADE_REOFFER},
                   {A_TEAMSTAFF_TRADE_CHECK, &Self::OnRecv_A_TEAMSTAFF_TRADE_CHECK}});
}

// Empty while the current sub scene is of another type, so callers must test it before use.
Ptr<TradeScene> TeamManageSceneProtocol::tradeScene() const {
  return scene->sceneMgr.currentSubScene().As<TradeScene>();
}

void TeamManageSceneProtocol::OnRecv_A_TEAMCARD_TRADE(PacketRead& in) {
  PlayerOffers offers;
  Net::Result result = GProtocol::OnRecv_A_TEAMCARD_TRADE(in, offers);
  if (!result.isOK()) {
    // Code 1 takes the first text. Codes 2 and 3 share 925262, while code 6 holds a 0 and code 9
    // lies past the end; both of these give 0 and are logged instead of shown.
    int text = TextOf(result, {925734, 925262, 925262, 925735, 925263, 0, 925264, 925016});
    return text ? Refuse(text) : LogError(PROTOCOL_TYPE::A_TEAMCARD_TRADE, result);
  }
  // The offers are dropped if the scene has been left, but the money is refreshed either way, as
  // the trade itself has gone through.
  if (auto trade = tradeScene()) trade->SetPlayerSuggestList(std::move(offers));
  MainTopUI::RefreshMyMoney();
}

void TeamManageSceneProtocol::OnRecv_A_TEAMCARD_TRADE_SELECT(PacketRead& in) {
  Net::Result result = GProtocol::OnRecv_A_TEAMCARD_TRADE_SELECT(in);
  // The offers stay on show after this refusal, so the user can choose again.
  if (result.server() == kNoSuchOffer) return ShortToast(925746, false);
  // `kNothingPending` is let through: the server holds no offers, so those on show must be cleared
  // just as after a success. Only the toast differs.
  if (!result.isOK() && result.server() != kNothingPending)
    return LogError(PROTOCOL_TYPE::A_TEAMCARD_TRADE_SELECT, result);
  // An empty list leads the scene back to its tabs.
  if (auto trade = tradeScene()) trade->SetPlayerSuggestList({});
  MainTopUI::RefreshMyMoney();
  ShortToast(result.isOK() ? 925745 : 925747, result.isOK());
}

void TeamManageSceneProtocol::OnRecv_A_TEAMCARD_TRADE_REOFFER(PacketRead& in) {
  PlayerOffers offers;
  Net::Result result = GProtocol::OnRecv_A_TEAMCARD_TRADE_REOFFER(in, offers);
  if (!result.isOK()) {
    // With three texts, code 3 shows 925740 and code 4 is only logged. The offers on show stay as
    // they are in both cases.
    int text = TextOf(result, {925739, 925733, 925740});
    if (text) MessageBoxUI::Open({.msg = StringId{text}});
    if (!text) LogError(PROTOCOL_TYPE::A_TEAMCARD_TRADE_REOFFER, result);
    return;
  }
  if (auto trade = tradeScene()) trade->SetPlayerSuggestList(std::move(offers));
  MainTopUI::RefreshMyMoney();
}

void TeamManageSceneProtocol::OnRecv_A_TEAMCARD_OFFER_CHECK(PacketRead& in) {
  PlayerOffers offers;
  Net::Result result = GProtocol::OnRecv_A_TEAMCARD_OFFER_CHECK(in, offers);
  if (!result.isOK()) return LogError(PROTOCOL_TYPE::A_TEAMCARD_OFFER_CHECK, result);
  // Having nothing pending is a normal answer. It must not reach the scene, where an empty list
  // would end the display of offers.
  if (offers.list.empty()) return;
  if (!tradeScene()) return Log::Error("[TEAM_MANAGE] TeamManageTradeScene is find failed!");
  tradeScene()->SetPlayerSuggestList(std::move(offers));
}

void TeamManageSceneProtocol::OnRecv_A_TEAMSTAFF_TRADE(PacketRead& in) {
  StaffOffers offers;
  Net::Result result = GProtocol::OnRecv_A_TEAMSTAFF_TRADE(in, offers);
  if (result.isOK()) {
    MainTopUI::RefreshMyMoney();
    if (auto trade = tradeScene()) trade->SetStaffSuggestList(std::move(offers));
  } else if (int text = TextOf(result, {941128, 941129, 941130, 941033, 941131, 941132, 941133})) {
    // Codes 1 to 7 have a text of their own and never reach the log.
    Refuse(text);
  } else if (!LogStaffError(PROTOCOL_TYPE::A_TEAMSTAFF_TRADE, result)) {
    // Reached by codes that have no text and are not server faults; `LogStaffError` has logged
    // them by then. For 98 and 99 the user sees nothing.
    ShortToast(941125);
  }
}

void TeamManageSceneProtocol::OnRecv_A_TEAMSTAFF_TRADE_SELECT(PacketRead& in) {
  Net::Result result = GProtocol::OnRecv_A_TEAMSTAFF_TRADE_SELECT(in);
  if (result.server() == kNoSuchOffer) return ShortToast(941124);
  if (!result.isOK() && result.server() != kNothingPending) {
    LogError(PROTOCOL_TYPE::A_TEAMSTAFF_TRADE_SELECT, result);
    // Any other failure leaves the offers in place, as nothing was settled.
    return ShortToast(941125);
  }
  if (auto trade = tradeScene()) trade->SetStaffSuggestList({});
  ShortToast(result.isOK() ? 925745 : 941123);
}

void TeamManageSceneProtocol::OnRecv_A_TEAMSTAFF_TRADE_REOFFER(PacketRead& in) {
  StaffOffers offers;
  Net::Result result = GProtocol::OnRecv_A_TEAMSTAFF_TRADE_REOFFER(in, offers);
  if (result.isOK()) {
    MainTopUI::RefreshMyMoney();
    if (auto trade = tradeScene()) trade->SetStaffSuggestList(std::move(offers));
  } else if (int text = TextOf(result, {941126, 941127})) {
    MessageUI::Active(StringId{text});
  } else {
    // The returned flag is not needed, because from code 3 on a failure is only logged, whatever
    // its cause.
    LogStaffError(PROTOCOL_TYPE::A_TEAMSTAFF_TRADE_REOFFER, result);
  }
}

void TeamManageSceneProtocol::OnRecv_A_TEAMSTAFF_TRADE_CHECK(PacketRead& in) {
  StaffOffers offers;
  Net::Result result = GProtocol::OnRecv_A_TEAMSTAFF_TRADE_CHECK(in, offers);
  // Does not return after logging. The next line does nothing as long as the list is empty, which
  // also covers a check that finds no pending offers.
  if (!result.isOK()) LogStaffError(PROTOCOL_TYPE::A_TEAMSTAFF_TRADE_CHECK, result);
  if (!offers.list.empty() && tradeScene()) tradeScene()->SetStaffSuggestList(std::move(offers));
}
