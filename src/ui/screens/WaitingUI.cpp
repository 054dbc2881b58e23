#include "ui/screens/WaitingUI.h"

#include "engine/ui/Label.h"

TEMPLATE("Common/WaitingUI", WaitingUI)

void WaitingUI::Active(bool value, const Text& text) {
  if (!main) return;
  main->SetText(text);
  main->SetActive(value, false);
}

void WaitingUI::Await(int request, const Text& text) {
  if (main) main->awaited_.insert(request);
  Active(true, text);
}

void WaitingUI::Answered(int request) {
  // Waits that began with `Await` have their request in `awaited_`; those that began with `Active` are only counted. So
  // an answer to a request that is not in `awaited_` ends one of the counted waits.
  if (main && (main->awaited_.extract(request) || main->activeCount > Count(main->awaited_))) Active(false);
}

void WaitingUI::Break() {
  if (main) main->SetActive(false, true);
}

void WaitingUI::HoldBack(bool value) {
  if (!main) return;
  main->isHeldBack_ = value;
  main->SetActive(main->activeCount > 0 && !value);
}

void WaitingUI::Describe(Fields& f) { FIELD(uiText); }

void WaitingUI::SetText(const Text& text) {
  if (uiText) uiText->SetText(text);
}

void WaitingUI::SetActive(bool value, bool force) {
  activeCount = force ? 0 : std::max(0, activeCount + (value ? 1 : -1));
  if (activeCount == 0) awaited_.clear();
  SetActive((value || activeCount > 0) && !isHeldBack_);
}
