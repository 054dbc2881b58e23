#include "economy/gacha/Openings.h"

#include "ui/screens/MainUI.h"

namespace Openings {

static std::deque<Callback<>> waiting;

void WhenFree(Callback<> opening) {
  constexpr std::array kScreens{UI::CardDraft, UI::CardDraft_SE, UI::ItemOpen};
  bool isWatched = std::ranges::any_of(kScreens, &MainUI::IsActiveUI);
  if (isWatched) return waiting.push_back(std::move(opening));
  Forget();  // Their screen went away unclosed, as in a new login.
  opening();
}

void ShowNext() {
  if (waiting.empty()) return;
  Callback<> next = std::move(waiting.front());
  waiting.pop_front();
  next();
}

void Forget() { waiting.clear(); }

}  // namespace Openings
