#pragma once

#include "engine/base/Date.h"

/// What members have written: the notices by their places, or the chat with the newest line first.
struct Board {
  struct Line {
    /// "12/27 18:05".
    std::string GetChattingDate() const;

    int idx = -1;
    std::string writer;
    /// Without the banned words.
    std::string desc;
    DateTime regDate = DateTime::Now();
  };

  bool isValid() const { return !lstDesc.empty(); }
  /// Null when there is none.
  Line* Find(int idx);
  void Add(Line line) { lstDesc.push_back(std::move(line)); }
  /// Of a chat: its oldest line.
  void RemoveFirst() { lstDesc.pop_back(); }
  /// As a chat is shown.
  void SortByIndex();
  /// As notices are shown.
  void SortNotice();

  std::vector<Line> lstDesc;
};
