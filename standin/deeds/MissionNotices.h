#pragma once

// Each kind of mission tells its user what he has just completed, in its own folder:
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

/// What one answer has completed. It follows that answer, and closes with the message that lets the client show it.
class MissionNotices {
 public:
  using Function = void (*)(MissionNotices& notices);
  struct Kind {
    explicit Kind(Function function) : function(function), next(std::exchange(first, this)) {}

    Function function;
    const Kind* next;
    static inline const Kind* first = nullptr;
  };

  /// For every user whom the transaction under way has changed. Who is not connected finds out when he looks.
  static void SendAll(Peers& peers);

  Session& session() const { return session_; }
  User& user() const { return session_.user(); }
  /// Whether it was the latest deeds that have brought this count to its goal.
  bool HasReached(Deed deed, int count, int goal) const;
  template <class... Values>
  void Send(MessageId id, const Values&... fields) {
    session_.Send(id, fields...);
    ++sent_[id.value];
  }

 private:
  MissionNotices(Session& session, Deeds::Counts latest) : session_(session), latest_(std::move(latest)) {}

  /// The client shows one notice of each kind for every such message, so the others get their own a little later.
  void SendClosing();

  Session& session_;
  Deeds::Counts latest_;
  /// By message id.
  std::map<int, int> sent_;
};

}  // namespace StandIn

#define ON_DEEDS(notices) ON_DEEDS_NUMBERED(notices, __COUNTER__)
#define ON_DEEDS_NUMBERED(notices, number) ON_DEEDS_NAMED(notices, number)
#define ON_DEEDS_NAMED(notices, number)                                         \
  static void OnDeeds##number(StandIn::MissionNotices& notices);                \
  static const StandIn::MissionNotices::Kind onDeeds##number{&OnDeeds##number}; \
  static void OnDeeds##number(StandIn::MissionNotices& notices)
