/*
 * Takes in the news that the server sends outside the flow of one screen: notice marks, tutorial
 * results, event popups, balances and analytics steps. Most handlers let `GProtocol` store the
 * content and then name the kinds of screen to refresh, so they need not know which screen is
 * open. A few read the packet themselves, and there the order of the reads is the format of the
 * message. The sending methods only pass their arguments on.
 */
#include "economy/items/NoticeUtility.h"
#include "economy/items/exchange/ItemExchangeMessages.h"
#include "menu/tutorial/TutorialManager.h"
#include "menu/tutorial/TutorialMessages.h"
#include "net/Refuse.h"
#include "net/Request.h"
#include "net/SceneAnswer.h"
#include "shell/global/DataGlobalProtocol.h"
#include "shell/login/AccountMessages.h"
#include "shell/publisher/VaspManager.h"
#include "social/events/EventMessages.h"
#include "social/events/EventPopupData.h"
#include "social/events/EventPopupUI.h"
#include "social/ticker/BroadCastMessages.h"
#include "team/ability/TeamAbilityMessages.h"
#include "ui/screens/RefreshUI.h"

using namespace Net;

namespace {

// A kind of mark that this version does not have is skipped, so that the others still show.
void SetMark(int type, int count) {
  // `Max` itself is not a kind, hence the strict comparison; the test comes before the cast so
  // that only known numbers become a `NoticeType`.
  if (type < ToInt(NoticeType::Max)) Manage::Utility::SetNoticeMarkData(NoticeType(type), count);
}

/// Empty for an unknown code.
std::string_view AdjustEventName(uint8_t type) {
  // The code is the index, so 4 gives "First Turn Battle". The empty first entry makes code 0
  // count as unknown, like 7 and above.
  static constexpr std::array<std::string_view, 7> kNames{"",
                                                          "Live Season First Creation",
                                                          "Live Season First Play",
                                                          "Live Season RS Completion",
                                                          "First Turn Battle",
                                                          "First Live Battle_Simulation",
                                                          "First Live Battle_Action"};
  return AtOrEmpty(kNames, type);
}

}  // namespace

void DataGlobalProtocol::OnSend_N_TEAM_POWER_UPDATE(const std::array<int, 4>& teamPower) {
  GProtocol::OnSend_N_TEAM_POWER_UPDATE(teamPower);
}
void DataGlobalProtocol::OnSend_R_SERVER_EVENT_INFO() { GProtocol::OnSend_R_SERVER_EVENT_INFO(); }

void DataGlobalProtocol::OnSend_R_TEAM_ABILITY_ALL_REGIST(const Ptr<Roster>& rosterA, const Ptr<Roster>& rosterB) {
  GProtocol::OnSend_R_TEAM_ABILITY_ALL_REGIST(rosterA, rosterB);
}

void DataGlobalProtocol::OnSend_N_TEAM_ABILITY_FUNCTION_STAT_UPDATE(uint8_t rosterNo, int badgeStatPitcher,
                                                                    int badgeStatBatter) {
  GProtocol::OnSend_N_TEAM_ABILITY_FUNCTION_STAT_UPDATE(rosterNo, badgeStatPitcher, badgeStatBatter);
}

bool DataGlobalProtocol::OnSend_R_GET_TEAMNAME_BY_PID(const std::string& pid) {
  return Request(PROTOCOL_TYPE::R_GET_TEAMNAME_BY_PID, pid).isOK();
}

ANSWER_ANYWHERE(A_TUTORIAL_COMPLETE) {
  Result result = GProtocol::OnRecv_A_TUTORIAL_COMPLETE(in);
  constexpr StringId kNotSaved{992003};
  // A failure is reported but does not stop the handler: the tutorial below ends either way, so
  // the user is not held in it.
  if (!result.isOK()) Refuse(result, {{kAnyOther, kNotSaved}});
  // The reward is told before `End`, while the tutorial is still running.
  if (result.isOK()) TutorialManager::Inst().TellReward();
  if (TutorialManager::Inst().IsTutorial()) TutorialManager::Inst().End();
}

ANSWER_ANYWHERE(E_CONTENTS_NOTIFY) {
  // Read on a line of its own because C++ does not fix the order in which arguments are evaluated;
  // two reads inside the call could swap type and count.
  int type = in.ReadByte();
  SetMark(type, in.ReadByte());
}

ANSWER_ANYWHERE(E_CONTENTS_NOTIFY_EX) {
  // The braces of the pair guarantee that the type is read before the count, which parentheses
  // would not. Unlike in the message above, the count takes 16 bits here. The whole list is read
  // before its first mark is set.
  for (auto [type, count] : in.ReadList([&] { return std::pair{in.ReadByte(), in.ReadInt16()}; })) SetMark(type, count);
}

ANSWER_ANYWHERE(A_TUTORIAL_USER_INFO) { GProtocol::OnRecv_A_TUTORIAL_USER_INFO(in); }
ANSWER_ANYWHERE(A_NOTICE_BOARD) { GProtocol::OnRecv_A_NOTICE_BOARD(in); }
ANSWER_ANYWHERE(E_NOTICE) { GProtocol::OnRecv_E_NOTICE(in); }
ANSWER_ANYWHERE(E_BROADCAST_MESSAGE) { GProtocol::OnRecv_E_BROADCAST_MESSAGE(in); }

ANSWER_ANYWHERE(A_EVENT_POPUP_INFO) {
  Answered(PROTOCOL_TYPE::R_EVENT_POPUP_INFO);
  EventPopupList list;
  // This flag stands once, ahead of the count, and applies to the list as a whole.
  list.isupcomming = in.ReadByte();
  // The count is read a single time, when the loop starts; with 0 the popup is still opened, with
  // an empty list.
  for (int left = in.ReadCount(); left > 0; --left) {
    // Braced initialisers run from top to bottom, so the members are read in the order written.
    // That order must match the packet: leaving one out or changing its width would shift
    // everything after it, in the later entries too.
    list.Add({.eventType = EventLink(in.ReadByte()),
              .expireSecond = in.ReadInt32(),
              .title = in.ReadString(),
              .desc = in.ReadString(),
              .mainLink = in.ReadUInt16(),
              .subLink = in.ReadUInt16(),
              .url = in.ReadStringA()});
  }
  EventPopupUI::Open(list);
}

ANSWER_ANYWHERE(A_USER_CASH_INFO) {
  int64_t realCash = 0, freeCash = 0;
  GProtocol::OnRecv_A_USER_CASH_INFO(in, realCash, freeCash);
  // Comes after the reader, so that screens redraw with the answer already taken in.
  RefreshUI::Action(RefreshType::UserCashInfo);
}

ANSWER_ANYWHERE(A_ITEM_EXCHANGE_INFO) {
  GProtocol::OnRecv_A_ITEM_EXCHANGE_INFO(in);
  RefreshUI::Action(RefreshType::ItemExchange);
  // The mark is checked last, once the exchange data of this answer has been read.
  Manage::Utility::CheckNoticeMark_ItemExchange();
}

ANSWER_ANYWHERE(A_SERVER_EVENT_INFO) {
  GProtocol::OnRecv_A_SERVER_EVENT_INFO(in);
  // One answer serves two places, the club's war event and the web event of the main menu, so both
  // are told.
  RefreshUI::Action(RefreshType::Club_WarEvent);
  RefreshUI::Action(RefreshType::Main_WebEvent);
}

ANSWER_ANYWHERE(E_ADJUST_FUNNEL_UPDATE) {
  std::vector<uint8_t> codes;
  GProtocol::OnRecv_E_ADJUST_FUNNEL_UPDATE(in, codes);
  for (uint8_t code : codes) {
    // Unknown codes are passed over one by one: for 4, 0 and 9 a single event goes out, "First
    // Turn Battle".
    if (std::string_view name = AdjustEventName(code); !name.empty()) VaspManager::SendAnalyticsEvent(name);
  }
}
