#pragma once

#include "engine/base/Date.h"

/// Lines that a club's members have written: either its notices, where `idx` is the slot of each, or its chat, with the
/// newest line first.
struct Board {
  struct Line {
    /// "12/27 18:05".
    std::string GetChattingDate() const;

    int idx = -1;
    std::string writer;
    /// The text, with banned words replaced.
    std::string desc;
    DateTime regDate = DateTime::Now();
  };

  bool isValid() const { return !lstDesc.empty(); }
  /// Null when there is none.
  Line* Find(int idx);
  void Add(Line line) { lstDesc.push_back(std::move(line)); }
  /// Despite its name, removes the last line, which in a chat is the oldest.
  void RemoveFirst() { lstDesc.pop_back(); }
  /// Sorts a chat: the newest line comes first.
  void SortByIndex();
  /// Sorts notices by their slots.
  void SortNotice();

  std::vector<Line> lstDesc;
};
