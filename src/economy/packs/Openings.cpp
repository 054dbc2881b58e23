#include "economy/packs/Openings.h"

#include "ui/screens/MainUI.h"

namespace Openings {

static std::deque<Callback<>> waiting;
static Callback<> news;

void WhenFree(Callback<> opening) {
  constexpr std::array kScreens{UI::CardDraft, UI::CardDraft_SE, UI::ItemOpen};
  bool isWatched = std::ranges::any_of(kScreens, &MainUI::IsActiveUI);
  if (isWatched) return waiting.push_back(std::move(opening));
  waiting.clear();  // Left over from a screen that was removed without being closed, as by a new login.
  opening();
}

void Afterwards(Callback<> message) { news = std::move(message); }

void ShowNext() {
  if (waiting.empty()) return news.CallOnce();
  Callback<> next = std::move(waiting.front());
  waiting.pop_front();
  next();
}

void Forget() {
  waiting.clear();
  news = {};
}

}  // namespace Openings
