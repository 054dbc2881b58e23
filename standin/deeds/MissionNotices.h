#pragma once

// The folder of each kind of mission has one of these, which tells the user what they have just completed:
//
//   ON_DEEDS(notices) {
//     const Deeds& deeds = notices.user().Of<Deeds>();
//     for (const MissionDailyTBLData& mission : MissionDailyTBL::Rows()) {
//       Deed deed{mission.nMission_Type};
//       if (notices.HasReached(deed, deeds.Today(deed), mission.nMission_Condition))
//         notices.Send(PROTOCOL_TYPE::E_DAILY_MISSION_CHECK, mission.nUID);
//     }
//   }

#include "standin/deeds/Deeds.h"
#include "standin/servers/Session.h"

namespace StandIn {

/// Tells a user which missions they have just completed. The notices follow the answer to the request that completed
/// them, and end with the message that lets the client show them.
class MissionNotices {
 public:
  using Function = void (*)(MissionNotices& notices);
  struct Kind {
    explicit Kind(Function function) : function(function), next(std::exchange(first, this)) {}

    Function function;
    const Kind* next;
    static inline const Kind* first = nullptr;
  };

  /// Sends the notices of all users whom the running transaction has changed. Users who are not connected get none.
  static void SendAll(Peers& peers);

  Session& session() const { return session_; }
  User& user() const { return session_.user(); }
  /// True if the latest deeds have brought this count to its goal.
  bool HasReached(Deed deed, int count, int goal) const;
  template <class... Values>
  void Send(MessageId id, const Values&... fields) {
    session_.Send(id, fields...);
    ++sent_[id.value];
  }

 private:
  MissionNotices(Session& session, Deeds::Counts latest) : session_(session), latest_(std::move(latest)) {}

  /// Sends the message that lets the client show the notices. The client then shows one of each kind, so the message is
  /// repeated a little later for the others.
  void SendClosing();

  Session& session_;
  Deeds::Counts latest_;
  /// How many notices were sent, by message id.
  std::map<int, int> sent_;
};

}  // namespace StandIn

#define ON_DEEDS(notices) ON_DEEDS_NUMBERED(notices, __COUNTER__)
#define ON_DEEDS_NUMBERED(notices, number) ON_DEEDS_NAMED(notices, number)
#define ON_DEEDS_NAMED(notices, number)                                         \
  static void OnDeeds##number(StandIn::MissionNotices& notices);                \
  static const StandIn::MissionNotices::Kind onDeeds##number{&OnDeeds##number}; \
  static void OnDeeds##number(StandIn::MissionNotices& notices)
