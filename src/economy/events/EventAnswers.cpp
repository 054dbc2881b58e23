#include "economy/events/EventMessages.h"
#include "economy/events/EventPopupData.h"
#include "economy/events/EventPopupUI.h"
#include "net/Request.h"
#include "net/SceneAnswer.h"
#include "platform/publisher/VaspManager.h"

using namespace Net;

ANSWER_ANYWHERE(A_EVENT_POPUP_INFO) {
  Answered(PROTOCOL_TYPE::R_EVENT_POPUP_INFO);
  EventPopupList list;
  list.isupcomming = in.ReadByte();
  for (int left = in.ReadCount(); left > 0; --left) {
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

/// The name under which analytics count what the user has just done, such as their first match in turn versus; empty
/// for an unknown code.
static std::string_view AdjustEventName(uint8_t type) {
  static constexpr std::array<std::string_view, 7> kNames{"",
                                                          "Live Season First Creation",
                                                          "Live Season First Play",
                                                          "Live Season RS Completion",
                                                          "First Turn Battle",
                                                          "First Live Battle_Simulation",
                                                          "First Live Battle_Action"};
  return AtOrEmpty(kNames, type);
}

ANSWER_ANYWHERE(E_ADJUST_FUNNEL_UPDATE) {
  std::vector<uint8_t> codes;
  GProtocol::OnRecv_E_ADJUST_FUNNEL_UPDATE(in, codes);
  for (uint8_t code : codes) {
    if (std::string_view name = AdjustEventName(code); !name.empty()) VaspManager::SendAnalyticsEvent(name);
  }
}
