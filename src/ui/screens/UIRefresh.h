#pragma once

/// Keeps callbacks, each under the key of its owner, and calls those for one kind of change.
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
