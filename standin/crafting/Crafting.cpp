/*
 * Derives the state of a card in the making from its flags and its end time, and keeps the menu's
 * marks up to date. No step stores that a card is finished: `state` compares with the clock
 * whenever it is asked, and `WatchCrafting` sets timers so that the client hears of it.
 */
#include "standin/crafting/Crafting.h"

#include "standin/Peers.h"
#include "standin/keeping/KeptAsJson.h"
#include "standin/menu/Marks.h"
#include "ui/notice/NoticeMarkManager.h"

USER_KEEPS(Crafting)

namespace StandIn {

Legend::CardState Crafting::Legend::state() const {
  using enum ::Legend::CardState;
  // Checked first, because a top card that was made is no longer marked as started.
  if (isOver) return FinalComplete;
  if (!isStarted) return None;
  return timeLeft() > TimeSpan() ? Manufacture : Complete;
}

std::map<int, int> CraftingMarks(const User& user) {
  std::map<int, int> marks;
  for (auto [type, mark] :
       {std::pair{::Legend::CType::Legend, NoticeType::Legend}, {::Legend::CType::NewCard, NoticeType::TopCard}}) {
    marks[ToInt(mark)] = std::ranges::count_if(At(user.Of<Crafting>().legends, type), [](const auto& entry) {
      return entry.second.state() == ::Legend::CardState::Complete;
    });
  }
  return marks;
}

void WatchCrafting(Peers& peers, int userKey) {
  for (const auto& works : peers.users.all().at(userKey).Of<Crafting>().legends) {
    for (const auto& [legendUID, work] : works) {
      if (work.state() != ::Legend::CardState::Manufacture) continue;
      // The session is looked up when the timer fires, as the user may have left by then. The
      // marks are counted afresh, so a timer left over from before a speed-up does no more than
      // send the current count.
      peers.After(work.timeLeft(), [&peers, userKey] {
        if (Session* session = peers.game.SessionOf(userKey)) SendMarks(*session, CraftingMarks(session->user()));
      });
    }
  }
}

}  // namespace StandIn
