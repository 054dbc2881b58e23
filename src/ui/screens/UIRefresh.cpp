#include "ui/screens/UIRefresh.h"

void UIRefresh::Register(int key, UIAction act) { list.push_back({key, MakePtr<UIAction>(std::move(act))}); }

void UIRefresh::Remove(int key) {
  RemoveIf([&](const Entry& entry) { return entry.key == key; });
}

void UIRefresh::Remove() {
  RemoveIf([](const Entry& entry) { return !entry.act->action; });
}

void UIRefresh::Clear() {
  RemoveIf([](const Entry&) { return true; });
}

void UIRefresh::RemoveIf(const std::function<bool(const Entry&)>& test) {
  std::erase_if(list, [&](const Entry& entry) {
    bool goes = test(entry);
    if (goes) entry.act->action = nullptr;
    return goes;
  });
}

void UIRefresh::Action(int type) {
  for (auto entries = list; const auto& [key, act] : entries) {
    if (act->type == type) act->isOnlyOne ? act->action.CallOnce() : act->action();
  }
}
