#pragma once

/// A list of callbacks. Each is registered under its owner's key and for one type of change; `Action` calls all those
/// of a type.
class UIRefresh {
 public:
  struct UIAction {
    int type = 0;
    Callback<> action;
    bool isOnlyOne = false;
  };

  void Register(int key, UIAction act);
  void Remove(int key);
  /// Removes the entries that have nothing left to call.
  void Remove();
  void Clear();
  /// Entries removed by a callback are skipped; new ones wait for the next time.
  void Action(int type);

 private:
  struct Entry {
    int key;
    Ptr<UIAction> act;
  };
  void RemoveIf(const std::function<bool(const Entry&)>& test);

  std::vector<Entry> list;
};
